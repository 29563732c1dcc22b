///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardLibraryPage.ParentDashboardLibraryPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardLibraryPage;

public class ParentDashboardLibraryPageLayout
{
	public ParentDashboardLibraryPageLayout(global::GameEngine.SceneObject root)
	{
		LogoImage = root.Find("Top/Logo")!.Get<global::GameEngine.UiImage>()!;
		StorybookTabsSceneObject = root.Find("Top/StorybookTabs")!;
		StorybookTabsRectTransform = root.Find("Top/StorybookTabs")!.Get<global::GameEngine.UiRect>()!;
		BottomImage = root.Find("Bottom")!.Get<global::GameEngine.UiImage>()!;
		ScrollRect = root.Find("Bottom/Scroll View")!.Get<global::GameEngine.UiScrollView>()!;
		ContentGridLayoutGroup = root.Find("Bottom/Scroll View/Viewport/Content")!.Get<global::GameEngine.UiGrid>()!;
	}
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.SceneObject StorybookTabsSceneObject { get; private set; }
	
	public global::GameEngine.UiRect StorybookTabsRectTransform { get; private set; }
	
	public global::GameEngine.UiImage BottomImage { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollRect { get; private set; }
	
	public global::GameEngine.UiGrid ContentGridLayoutGroup { get; private set; }
}
