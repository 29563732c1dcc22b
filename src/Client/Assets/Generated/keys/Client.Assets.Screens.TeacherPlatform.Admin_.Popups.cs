///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Admin_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Admin_;

public enum Popups
{
	/// <summary>
	/// Keys the popups of the Admin group; the namespace ends in an underscore so it cannot collide
	/// with the Admin enum.
	/// </summary>
	ChangePasswordSmallPopup,
	ConfirmPopup,
	EditClassPopup,
	EditStudentPopup,
	EditTeacherPopup,
}
