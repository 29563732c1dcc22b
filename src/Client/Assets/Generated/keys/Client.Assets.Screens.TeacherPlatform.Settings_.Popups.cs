///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Settings_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.Settings_;

public enum Popups
{
	ChangeLanguagePopup,
	ChangePasswordPopup,
}
