///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Common.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum Common
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.Common; values follow declaration order, so
	/// inserting a member renumbers those after it, from Notification at 0.
	/// </summary>
	Notification,
	LogoWhite,
	Placeholder,
	PlatformWnfd,
	WrenfoldHorizontalPurpleStd,
	WrenfoldLogoHorizontal,
}
