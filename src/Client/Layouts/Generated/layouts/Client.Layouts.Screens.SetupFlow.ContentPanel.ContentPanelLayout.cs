///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.ContentPanel.ContentPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.ContentPanel;

/// <summary>
/// Binds a panel with a header, a scrolling content area, and back and continue buttons. Single
/// nodes are often read several times, since callers get the node, its rect and its behaviour
/// component as separate properties. The constructor does all the lookups; filling the content,
/// playing animations and wiring buttons happen in the code that holds the instance.
/// </summary>
public class ContentPanelLayout
{
	public ContentPanelLayout(global::GameEngine.SceneObject root)
	{
		// Read from the root, so the object passed in must itself carry the Animator.
		Animator = root.Get<global::GameEngine.Animator>()!;
		HeaderRect = root.Require("Panel/PanelHeader").Get<global::GameEngine.UiRect>()!;
		Header = root.Require("Panel/PanelHeader").Get<global::TeacherDashboardText>()!;
		// This rect, the mask and the scroll view below are three components of one node, whose
		// name contains a space that must be kept in the path.
		ScrollViewRectTransform = root.Require("Panel/Scroll View").Get<global::GameEngine.UiRect>()!;
		ScrollViewMask = root.Require("Panel/Scroll View").Get<global::GameEngine.UiMask>()!;
		ScrollRect = root.Require("Panel/Scroll View").Get<global::GameEngine.UiScrollView>()!;
		// Content sits inside Viewport, two levels below the scroll view; this is the rect to
		// parent scrolled items to.
		Content = root.Require("Panel/Scroll View/Viewport/Content").Get<global::GameEngine.UiRect>()!;
		ButtonSpacerLayoutElement = root.Require("Panel/ButtonSpacer").Get<global::GameEngine.UiLayoutElement>()!;
		// BackButton yields three properties from one node: the node, its rect and its button.
		// ContinueButton below follows the same pattern.
		BackButtonSceneObject = root.Require("BackButton");
		BackButtonRectTransform = root.Require("BackButton").Get<global::GameEngine.UiRect>()!;
		BackButton = root.Require("BackButton").Get<global::GameEngine.UiButton>()!;
		BackButtonLabel = root.Require("BackButton/Label").Get<global::TeacherDashboardText>()!;
		ContinueButtonSceneObject = root.Require("ContinueButton");
		ContinueButtonRectTransform = root.Require("ContinueButton").Get<global::GameEngine.UiRect>()!;
		ContinueButton = root.Require("ContinueButton").Get<global::GameEngine.UiButton>()!;
		ContinueButtonLabel = root.Require("ContinueButton/Label").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.UiRect HeaderRect { get; private set; }
	
	public global::TeacherDashboardText Header { get; private set; }
	
	public global::GameEngine.UiRect ScrollViewRectTransform { get; private set; }
	
	public global::GameEngine.UiMask ScrollViewMask { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollRect { get; private set; }
	
	public global::GameEngine.UiRect Content { get; private set; }
	
	public global::GameEngine.UiLayoutElement ButtonSpacerLayoutElement { get; private set; }
	
	public global::GameEngine.SceneObject BackButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiRect BackButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiButton BackButton { get; private set; }
	
	public global::TeacherDashboardText BackButtonLabel { get; private set; }
	
	public global::GameEngine.SceneObject ContinueButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ContinueButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiButton ContinueButton { get; private set; }
	
	public global::TeacherDashboardText ContinueButtonLabel { get; private set; }
}
