///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ResourceLinks.ResourceLinksLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ResourceLinks;

public class ResourceLinksLayout
{
	public ResourceLinksLayout(global::GameEngine.SceneObject root)
	{
		PanelSceneObject = root;
		PanelRect = root.Get<global::GameEngine.UiRect>()!;
		UnitButton = root.Require("UnitLink").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ActivityButton = root.Require("ActivityLink").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject PanelSceneObject { get; private set; }
	
	public global::GameEngine.UiRect PanelRect { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton UnitButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ActivityButton { get; private set; }
}
