///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.InspectClass_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.InspectClass_;

public enum Popups
{
	/// <summary>
	/// Keys the popups of the InspectClass group; its values restart at 0 and overlap numerically
	/// with the other Popups enums.
	/// </summary>
	ClassHistoryPopup,
	ConnectPopup,
	PickStudentPopup,
}
