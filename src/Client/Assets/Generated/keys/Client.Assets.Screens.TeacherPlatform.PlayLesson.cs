///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.PlayLesson.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform;

public enum PlayLesson
{
	PlayLesson,
	ActivityInstructionsPopup,
	PlayLessonButton,
}
