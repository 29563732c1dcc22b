///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.InfoSlidingPanel.InfoSlidingPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.InfoSlidingPanel;

public class InfoSlidingPanelLayout
{
	public InfoSlidingPanelLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MiscButton = root.Require("MiscButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Text { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton MiscButton { get; private set; }
}
