///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.PlayLesson.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum PlayLesson
{
	/// <summary>
	/// Keys assets of the PlayLesson group; its instructions popup is declared here directly rather
	/// than in a separate Popups enum.
	/// </summary>
	PlayLesson,
	ActivityInstructionsPopup,
	PlayLessonButton,
}
