///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.DIYLessons_.Popups.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform.DIYLessons_;

public enum Popups
{
	/// <summary>
	/// Keys the popups of the DIYLessons group; importing this namespace beside another that has a
	/// Popups enum makes the short name ambiguous.
	/// </summary>
	ActivityInfoPopup,
	LessonNamePopup,
	SaveLessonPopup,
	SetAgeGroupPopup,
}
