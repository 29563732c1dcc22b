///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum Common
{
	Notification,
	LogoWhite,
	Placeholder,
	PlatformWnfd,
	WrenfoldHorizontalPurpleStd,
	WrenfoldLogoHorizontal,
}
