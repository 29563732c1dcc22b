///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.InspectClass_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.InspectClass_;

public enum Popups
{
	ClassHistoryPopup,
	ConnectPopup,
	PickStudentPopup,
}
