///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.Checklist.ChecklistLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.Checklist;

/// <summary>
/// Gives callers typed access to a checklist's root object and its two text lists, looked up once
/// in the constructor so that later reads need no search of the scene tree.
/// </summary>
public class ChecklistLayout
{
	public ChecklistLayout(global::GameEngine.SceneObject root)
	{
		ChecklistSceneObject = root;
		// Paths are relative to the root passed in, so renaming LayoutGroup or a list node in the
		// scene means changing the matching string here.
		TextListOneTeacherDashboardText = root.Require("LayoutGroup/TextListOne").Get<global::TeacherDashboardText>()!;
		TextListTwoTeacherDashboardText = root.Require("LayoutGroup/TextListTwo").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject ChecklistSceneObject { get; private set; }
	
	public global::TeacherDashboardText TextListOneTeacherDashboardText { get; private set; }
	
	public global::TeacherDashboardText TextListTwoTeacherDashboardText { get; private set; }
}
