///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Admin_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.Admin_;

public enum Popups
{
	ChangePasswordSmallPopup,
	ConfirmPopup,
	EditClassPopup,
	EditStudentPopup,
	EditTeacherPopup,
}
