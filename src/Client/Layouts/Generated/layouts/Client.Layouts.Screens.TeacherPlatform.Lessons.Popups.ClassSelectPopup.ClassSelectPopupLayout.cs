///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.Popups.ClassSelectPopup.ClassSelectPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.Popups.ClassSelectPopup;

/// <summary>
/// Binds the class selection popup: a scrolling area with two class grids, a toggle button with its
/// two images, a skip button, and a close button. The constructor only looks these up; filling the
/// grids and switching between the images is left to the calling code.
/// </summary>
public class ClassSelectPopupLayout
{
	public ClassSelectPopupLayout(global::GameEngine.SceneObject root)
	{
		// This is the engine's own UiScrollView, not the ScrollRectImproved used by several other
		// screens here, so the two are not interchangeable in shared code.
		ScrollView = root.Require("Scroll View").Get<global::GameEngine.UiScrollView>()!;
		MyClassesGridLayout = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/MyClassesGridLayout").Get<global::LayoutGroupElement>()!;
		ShowOtherClassesButton = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/ShowOtherClassesButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Both toggle images hang under the button's Text node and are kept as objects, so callers
		// can treat each one separately from the button.
		CloseImageSceneObject = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/ShowOtherClassesButton/Text/CloseImage");
		OpenImageSceneObject = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/ShowOtherClassesButton/Text/OpenImage");
		OtherClassesGridLayout = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/OtherClassesGridLayout").Get<global::LayoutGroupElement>()!;
		SkipButton = root.Require("Scroll View/ClassesLayoutViewport/Content/ClassesSection/SkipButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The close button is a direct child of the root, outside the scrolling content that holds
		// the skip button.
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiScrollView ScrollView { get; private set; }
	
	public global::LayoutGroupElement MyClassesGridLayout { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ShowOtherClassesButton { get; private set; }
	
	public global::GameEngine.SceneObject CloseImageSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject OpenImageSceneObject { get; private set; }
	
	public global::LayoutGroupElement OtherClassesGridLayout { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SkipButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
