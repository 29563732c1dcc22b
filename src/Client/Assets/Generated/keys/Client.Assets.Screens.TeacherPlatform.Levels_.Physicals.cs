///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Levels_.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.Levels_;

public enum Physicals
{
	/// <summary>
	/// Keys two assets grouped under Levels_.Physicals; SeriesIcon is the zero value, so an unset
	/// field reads as that key.
	/// </summary>
	SeriesIcon,
	StorybookLevelIcon,
}
