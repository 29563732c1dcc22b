///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI.AlphabetSelectionUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.UIs.AlphabetSelectionUI;

/// <summary>
/// Binds the title, the button and the overview area of the alphabet selection dialog when
/// constructed. The parts all lie below the child Modal, whose name therefore occurs in each path.
/// </summary>
public class AlphabetSelectionUILayout
{
	public AlphabetSelectionUILayout(global::GameEngine.SceneObject root)
	{
		TitleTeacherDashboardText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		ButtonTeacherDashboardButton = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Overview is looked up twice because it must carry two components: the rectangle and the
		// toggle group. The object handed in as root needs both on that same child.
		OverviewRectTransform = root.Require("Modal/Overview").Get<global::GameEngine.UiRect>()!;
		OverviewToggleGroup = root.Require("Modal/Overview").Get<global::GameEngine.UiToggleGroup>()!;
	}
	
	public global::TeacherDashboardText TitleTeacherDashboardText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ButtonTeacherDashboardButton { get; private set; }
	
	public global::GameEngine.UiRect OverviewRectTransform { get; private set; }
	
	public global::GameEngine.UiToggleGroup OverviewToggleGroup { get; private set; }
}
