///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.NotificationSlidingPanel.NotificationSlidingPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.NotificationSlidingPanel;

public class NotificationSlidingPanelLayout
{
	public NotificationSlidingPanelLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Require("TopPanel/Title").Get<global::TeacherDashboardText>()!;
		Body = root.Require("BottomPanel/Text").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Body { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
