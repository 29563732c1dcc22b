///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardScreen.ParentDashboardScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardScreen;

/// <summary>
/// Exposes the rectangles of the dashboard's two main areas, the header and the pages, both direct
/// children of the root.
/// </summary>
public class ParentDashboardScreenLayout
{
	public ParentDashboardScreenLayout(global::GameEngine.SceneObject root)
	{
		HeaderRectTransform = root.Require("Header").Get<global::GameEngine.UiRect>()!;
		// Pages is reached as a rectangle alone; the individual pages under it are not looked up
		// here.
		PagesRectTransform = root.Require("Pages").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect HeaderRectTransform { get; private set; }
	
	public global::GameEngine.UiRect PagesRectTransform { get; private set; }
}
