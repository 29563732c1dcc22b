///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Lessons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum Lessons
{
	DunmarrowLessons,
	LessonIcon,
	NewLesson,
	LessonPreview,
	ActivityPreview,
	Checklist,
	ClassSelectButton,
}
