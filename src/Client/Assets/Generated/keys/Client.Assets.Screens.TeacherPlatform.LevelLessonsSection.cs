///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.LevelLessonsSection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum LevelLessonsSection
{
	/// <summary>
	/// Keys two assets of the LevelLessonsSection group; LevelLessons is 0 and LevelIcon is 1,
	/// purely from their order.
	/// </summary>
	LevelLessons,
	LevelIcon,
}
