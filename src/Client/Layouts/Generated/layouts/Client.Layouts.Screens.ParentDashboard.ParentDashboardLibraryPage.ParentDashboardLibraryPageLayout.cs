///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardLibraryPage.ParentDashboardLibraryPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardLibraryPage;

/// <summary>
/// Binds the library page, which is split into a top part with the logo and storybook tabs and a
/// bottom part with a scrolling grid. The constructor resolves both from the root; creating tabs
/// and grid items is up to callers.
/// </summary>
public class ParentDashboardLibraryPageLayout
{
	public ParentDashboardLibraryPageLayout(global::GameEngine.SceneObject root)
	{
		LogoImage = root.Require("Top/Logo").Get<global::GameEngine.UiImage>()!;
		// The tab container is exposed both as an object and as its rectangle, from the same path.
		StorybookTabsSceneObject = root.Require("Top/StorybookTabs");
		StorybookTabsRectTransform = root.Require("Top/StorybookTabs").Get<global::GameEngine.UiRect>()!;
		BottomImage = root.Require("Bottom").Get<global::GameEngine.UiImage>()!;
		ScrollRect = root.Require("Bottom/Scroll View").Get<global::GameEngine.UiScrollView>()!;
		// The grid component sits on the scroll view's Content object, so items meant for the grid
		// belong under that object.
		ContentGridLayoutGroup = root.Require("Bottom/Scroll View/Viewport/Content").Get<global::GameEngine.UiGrid>()!;
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.SceneObject StorybookTabsSceneObject { get; private set; }
	
	public global::GameEngine.UiRect StorybookTabsRectTransform { get; private set; }
	
	public global::GameEngine.UiImage BottomImage { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollRect { get; private set; }
	
	public global::GameEngine.UiGrid ContentGridLayoutGroup { get; private set; }
}
