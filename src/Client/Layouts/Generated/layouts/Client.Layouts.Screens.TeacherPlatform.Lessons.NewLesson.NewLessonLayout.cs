///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.NewLesson.NewLessonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.NewLesson;

/// <summary>
/// Exposes the button of the new lesson entry, looked up once at construction from a child of the
/// root.
/// </summary>
public class NewLessonLayout
{
	public NewLessonLayout(global::GameEngine.SceneObject root)
	{
		// The component is on the child named Button, not on the root as in LevelIconLayout.
		Button = root.Require("Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
}
