///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Tab.TabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Tab;

public class TabLayout
{
	public TabLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Text = root.Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
