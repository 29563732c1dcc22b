///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.DIYLessons_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.TeacherPlatform.DIYLessons_;

public enum Popups
{
	ActivityInfoPopup,
	LessonNamePopup,
	SaveLessonPopup,
	SetAgeGroupPopup,
}
