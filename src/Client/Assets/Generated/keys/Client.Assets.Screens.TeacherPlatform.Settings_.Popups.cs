///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Settings_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Settings_;

public enum Popups
{
	/// <summary>
	/// Keys the popups of the Settings_ group; ChangePasswordPopup is a different key from
	/// ChangePasswordSmallPopup in the Admin_ popups.
	/// </summary>
	ChangeLanguagePopup,
	ChangePasswordPopup,
}
