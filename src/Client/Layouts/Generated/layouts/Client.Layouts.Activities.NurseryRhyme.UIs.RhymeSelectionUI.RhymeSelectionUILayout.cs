///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.NurseryRhyme.UIs.RhymeSelectionUI.RhymeSelectionUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.NurseryRhyme.UIs.RhymeSelectionUI;

/// <summary>
/// Gives typed access to the parts of a rhyme selection dialog: title, button, scroll view and the
/// content area inside it. The constructor resolves them by path under Modal, and nothing here
/// creates entries or reacts to input.
/// </summary>
public class RhymeSelectionUILayout
{
	public RhymeSelectionUILayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		Button = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ScrollViewScrollRect = root.Require("Modal/Scroll View").Get<global::GameEngine.UiScrollView>()!;
		// Content is two levels below the scroll view, and the space in Scroll View is part of the
		// name.
		ContentRectTransform = root.Require("Modal/Scroll View/Viewport/Content").Get<global::GameEngine.UiRect>()!;
		// The toggle group shares its object with the content rect.
		ContentToggleGroup = root.Require("Modal/Scroll View/Viewport/Content").Get<global::GameEngine.UiToggleGroup>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollViewScrollRect { get; private set; }
	
	public global::GameEngine.UiRect ContentRectTransform { get; private set; }
	
	public global::GameEngine.UiToggleGroup ContentToggleGroup { get; private set; }
}
