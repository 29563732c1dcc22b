///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Lessons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum Lessons
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.Lessons; no member repeats the enum's name, and
	/// the default value is DunmarrowLessons because it comes first.
	/// </summary>
	DunmarrowLessons,
	LessonIcon,
	NewLesson,
	LessonPreview,
	ActivityPreview,
	Checklist,
	ClassSelectButton,
}
