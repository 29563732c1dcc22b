///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.ParentDashboardLearningProgressPage.ParentDashboardLearningProgressPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.ParentDashboardLearningProgressPage;

/// <summary>
/// Resolves the parts of the learning progress page: the child's name, the list of levels, the
/// progress bar of the selected level, and the tabs and listings of learning elements. Everything
/// sits inside one main scroll view, so all paths start there and most continue through
/// SectionListing. The level, tab and listing containers are exposed as plain objects; this class
/// neither fills them nor reads what they hold.
/// </summary>
public class ParentDashboardLearningProgressPageLayout
{
	public ParentDashboardLearningProgressPageLayout(global::GameEngine.SceneObject root)
	{
		// The rectangle and the scroll component share the MainScrollView object; SectionListing
		// further down is the content inside its viewport.
		ScrollViewRectTransform = root.Require("MainScrollView").Get<global::GameEngine.UiRect>()!;
		MainScrollRect = root.Require("MainScrollView").Get<global::GameEngine.UiScrollView>()!;
		SectionListingRectTransform = root.Require("MainScrollView/Viewport/SectionListing").Get<global::GameEngine.UiRect>()!;
		ChildNameText = root.Require("MainScrollView/Viewport/SectionListing/ChildInfo/Child Name").Get<global::TeacherDashboardText>()!;
		// The levels have a scroll view of their own nested in the main one, so this path passes
		// through two different Viewport objects.
		LevelsContentSceneObject = root.Require("MainScrollView/Viewport/SectionListing/Levels/Scroll View/Viewport/LevelsContent");
		SelectedProgressionText = root.Require("MainScrollView/Viewport/SectionListing/SelectedLevelProgression/SelectedProgressionText").Get<global::TeacherDashboardText>()!;
		// The bar has the same mask-and-indicator nesting as in LearningElementRowLayout, but here
		// its outer object is SelectedLevelProgress.
		ProgressMaskRectTransform = root.Require("MainScrollView/Viewport/SectionListing/SelectedLevelProgression/SelectedLevelProgress/ProgressMask").Get<global::GameEngine.UiRect>()!;
		ProgressMaskImage = root.Require("MainScrollView/Viewport/SectionListing/SelectedLevelProgression/SelectedLevelProgress/ProgressMask").Get<global::GameEngine.UiImage>()!;
		// The indicator is a child of the mask, so moving the mask object carries the indicator
		// with it.
		ProgressIndicatorSceneObject = root.Require("MainScrollView/Viewport/SectionListing/SelectedLevelProgression/SelectedLevelProgress/ProgressMask/ProgressIndicator");
		ProgressIndicatorRectTransform = root.Require("MainScrollView/Viewport/SectionListing/SelectedLevelProgression/SelectedLevelProgress/ProgressMask/ProgressIndicator").Get<global::GameEngine.UiRect>()!;
		// Tabs and listings are siblings under LearningElements, so replacing the contents of one
		// leaves the other in place.
		LearningElementTypeTabs = root.Require("MainScrollView/Viewport/SectionListing/LearningElements/LearningElementTypeTabs");
		LearningElementListings = root.Require("MainScrollView/Viewport/SectionListing/LearningElements/LearningElementListings");
	}
	
	public global::GameEngine.UiRect ScrollViewRectTransform { get; private set; }
	
	public global::GameEngine.UiScrollView MainScrollRect { get; private set; }
	
	public global::GameEngine.UiRect SectionListingRectTransform { get; private set; }
	
	public global::TeacherDashboardText ChildNameText { get; private set; }
	
	public global::GameEngine.SceneObject LevelsContentSceneObject { get; private set; }
	
	public global::TeacherDashboardText SelectedProgressionText { get; private set; }
	
	public global::GameEngine.UiRect ProgressMaskRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ProgressMaskImage { get; private set; }
	
	public global::GameEngine.SceneObject ProgressIndicatorSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ProgressIndicatorRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject LearningElementTypeTabs { get; private set; }
	
	public global::GameEngine.SceneObject LearningElementListings { get; private set; }
}
