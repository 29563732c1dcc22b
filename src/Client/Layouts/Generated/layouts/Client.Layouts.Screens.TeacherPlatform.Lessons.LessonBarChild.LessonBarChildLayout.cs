///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.LessonBarChild.LessonBarChildLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.LessonBarChild;

/// <summary>
/// Exposes the text component of a lesson bar entry, found at the child named Text when the layout
/// is constructed.
/// </summary>
public class LessonBarChildLayout
{
	public LessonBarChildLayout(global::GameEngine.SceneObject root)
	{
		// This label is a GameEngine UiText, not the TeacherDashboardText used by the sibling
		// layouts.
		TitleText = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiText TitleText { get; private set; }
}
