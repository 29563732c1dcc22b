///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyUI.LearningJourneyUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyUI;

public class LearningJourneyUILayout
{
	public LearningJourneyUILayout(global::GameEngine.SceneObject root)
	{
		BackgroundImageScroller = root.Find("Background")!.Get<global::EngineWidgets.UIImageScroller>()!;
		LearningJourneyText = root.Find("TopFrame/LearningJourneyText")!.Get<global::TeacherDashboardText>()!;
		QuitButton = root.Find("QuitButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CurveCreator = root.Find("ProgressionLine/Curve")!.Get<global::CurveCreator>()!;
		CurveLineRenderer = root.Find("ProgressionLine/Curve")!.Get<global::GameEngine.LineRenderer>()!;
		CurveContentParent = root.Find("ProgressionLine/Curve/Content")!.Get<global::GameEngine.UiRect>()!;
		InfoDot = root.Find("ProgressionLine/Curve/Content/i-dot")!;
		CastleDotParent = root.Find("ProgressionLine/Curve/Content/LearningJourneyCastleDot")!;
		CastleDotUnlockedRenderer = root.Find("ProgressionLine/Curve/Content/LearningJourneyCastleDot/Unlocked")!.Get<global::GameEngine.UiTint>()!;
		ScrollRectSnap = root.Find("BodyContainer/Scroll View")!.Get<global::ScrollRectSnap>()!;
		ScrollRect = root.Find("BodyContainer/Scroll View")!.Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ViewportParent = root.Find("BodyContainer/Scroll View/Viewport")!;
		ViewportRectTransform = root.Find("BodyContainer/Scroll View/Viewport")!.Get<global::GameEngine.UiRect>()!;
		ActivityParent = root.Find("BodyContainer/Scroll View/Viewport/Content")!;
		ArrowLeftSceneObject = root.Find("BodyContainer/ArrowLeft")!;
		ArrowLeftButton = root.Find("BodyContainer/ArrowLeft")!.Get<global::GameEngine.UiButton>()!;
		ArrowRightSceneObject = root.Find("BodyContainer/ArrowRight")!;
		ArrowRightButton = root.Find("BodyContainer/ArrowRight")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::EngineWidgets.UIImageScroller BackgroundImageScroller { get; private set; }
	
	public global::TeacherDashboardText LearningJourneyText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton QuitButton { get; private set; }
	
	public global::CurveCreator CurveCreator { get; private set; }
	
	public global::GameEngine.LineRenderer CurveLineRenderer { get; private set; }
	
	public global::GameEngine.UiRect CurveContentParent { get; private set; }
	
	public global::GameEngine.SceneObject InfoDot { get; private set; }
	
	public global::GameEngine.SceneObject CastleDotParent { get; private set; }
	
	public global::GameEngine.UiTint CastleDotUnlockedRenderer { get; private set; }
	
	public global::ScrollRectSnap ScrollRectSnap { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollRect { get; private set; }
	
	public global::GameEngine.SceneObject ViewportParent { get; private set; }
	
	public global::GameEngine.UiRect ViewportRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject ActivityParent { get; private set; }
	
	public global::GameEngine.SceneObject ArrowLeftSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ArrowLeftButton { get; private set; }
	
	public global::GameEngine.SceneObject ArrowRightSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ArrowRightButton { get; private set; }
}
