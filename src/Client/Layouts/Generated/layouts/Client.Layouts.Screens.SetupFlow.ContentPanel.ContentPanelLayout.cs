///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.ContentPanel.ContentPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.ContentPanel;

public class ContentPanelLayout
{
	public ContentPanelLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		HeaderRect = root.Find("Panel/PanelHeader")!.Get<global::GameEngine.UiRect>()!;
		Header = root.Find("Panel/PanelHeader")!.Get<global::TeacherDashboardText>()!;
		ScrollViewRectTransform = root.Find("Panel/Scroll View")!.Get<global::GameEngine.UiRect>()!;
		ScrollViewMask = root.Find("Panel/Scroll View")!.Get<global::GameEngine.UiMask>()!;
		ScrollRect = root.Find("Panel/Scroll View")!.Get<global::GameEngine.UiScrollView>()!;
		Content = root.Find("Panel/Scroll View/Viewport/Content")!.Get<global::GameEngine.UiRect>()!;
		ButtonSpacerLayoutElement = root.Find("Panel/ButtonSpacer")!.Get<global::GameEngine.UiLayoutElement>()!;
		BackButtonSceneObject = root.Find("BackButton")!;
		BackButtonRectTransform = root.Find("BackButton")!.Get<global::GameEngine.UiRect>()!;
		BackButton = root.Find("BackButton")!.Get<global::GameEngine.UiButton>()!;
		BackButtonLabel = root.Find("BackButton/Label")!.Get<global::TeacherDashboardText>()!;
		ContinueButtonSceneObject = root.Find("ContinueButton")!;
		ContinueButtonRectTransform = root.Find("ContinueButton")!.Get<global::GameEngine.UiRect>()!;
		ContinueButton = root.Find("ContinueButton")!.Get<global::GameEngine.UiButton>()!;
		ContinueButtonLabel = root.Find("ContinueButton/Label")!.Get<global::TeacherDashboardText>()!;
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
