///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardHeader.ParentDashboardHeaderLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardHeader;

/// <summary>
/// Exposes the dashboard header: a back button and a group of four menu entries. The back button is
/// resolved to its button component, while the menu entries stay scene objects whose inner parts
/// are left to the caller.
/// </summary>
public class ParentDashboardHeaderLayout
{
	public ParentDashboardHeaderLayout(global::GameEngine.SceneObject root)
	{
		BackButton = root.Require("BackButtonContainer/BackButton").Get<global::GameEngine.UiButton>()!;
		// The rectangle belongs to the group that contains all four menu entries, so changes to it
		// concern the menu as a whole.
		MenuLayoutGroupRectTransform = root.Require("LayoutGroup").Get<global::GameEngine.UiRect>()!;
		// Each entry is kept as a SceneObject, which is what the HeaderMenuButtonLayout
		// constructor takes.
		LearningProgressButtonSceneObject = root.Require("LayoutGroup/LearningProgressButton");
		ReportButtonSceneObject = root.Require("LayoutGroup/ReportButton");
		LibraryButtonSceneObject = root.Require("LayoutGroup/LibraryButton");
		SettingsButtonSceneObject = root.Require("LayoutGroup/SettingsButton");
	}
	
	public global::GameEngine.UiButton BackButton { get; private set; }
	
	public global::GameEngine.UiRect MenuLayoutGroupRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject LearningProgressButtonSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ReportButtonSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject LibraryButtonSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SettingsButtonSceneObject { get; private set; }
}
