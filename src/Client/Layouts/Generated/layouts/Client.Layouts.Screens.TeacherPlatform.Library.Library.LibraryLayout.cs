///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.Library.LibraryLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.Library;

/// <summary>
/// Binds the library screen's scene tree to typed properties, resolved once in the constructor from
/// slash-separated paths under the root. The scroll view, its content area, cover panel and
/// scrollbar come from one branch, while the back button is a direct child of the root.
/// </summary>
public class LibraryLayout
{
	public LibraryLayout(global::GameEngine.SceneObject root)
	{
		ScrollView = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ScrollAreaSceneObject = root.Require("Scroll View/Viewport/ScrollArea");
		// ScrollArea is looked up three times: once for the object, then for its rect and its size
		// fitter.
		ScrollAreaRectTransform = root.Require("Scroll View/Viewport/ScrollArea").Get<global::GameEngine.UiRect>()!;
		ScrollAreaContentSizeFitter = root.Require("Scroll View/Viewport/ScrollArea").Get<global::GameEngine.UiSizeFitter>()!;
		// CoverPanel and Scrollbar are siblings of Viewport, so they are not part of the
		// ScrollArea content.
		CoverPanelImage = root.Require("Scroll View/CoverPanel").Get<global::GameEngine.UiImage>()!;
		Scrollbar = root.Require("Scroll View/Scrollbar").Get<global::GameEngine.UiScrollbar>()!;
		BackButton = root.Require("BackButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.SceneObject ScrollAreaSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ScrollAreaRectTransform { get; private set; }
	
	public global::GameEngine.UiSizeFitter ScrollAreaContentSizeFitter { get; private set; }
	
	public global::GameEngine.UiImage CoverPanelImage { get; private set; }
	
	public global::GameEngine.UiScrollbar Scrollbar { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton BackButton { get; private set; }
}
