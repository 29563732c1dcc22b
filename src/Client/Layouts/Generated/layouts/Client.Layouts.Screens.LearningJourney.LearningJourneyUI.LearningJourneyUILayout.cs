///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyUI.LearningJourneyUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyUI;

/// <summary>
/// Collects the nodes of a whole journey screen: a scrolling background, a title, a quit button, a
/// progression line drawn along a curve, and a scrolling body with two arrows. The constructor
/// resolves them all from root, and other code works through the properties. Several nodes are
/// bound twice, once as a node and once as a component, so their paths must be kept in step.
/// </summary>
public class LearningJourneyUILayout
{
	public LearningJourneyUILayout(global::GameEngine.SceneObject root)
	{
		BackgroundImageScroller = root.Require("Background").Get<global::EngineWidgets.UIImageScroller>()!;
		LearningJourneyText = root.Require("TopFrame/LearningJourneyText").Get<global::TeacherDashboardText>()!;
		QuitButton = root.Require("QuitButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The curve creator and the line renderer are two components of one Curve node, and the
		// dots lie below that node's Content child.
		CurveCreator = root.Require("ProgressionLine/Curve").Get<global::CurveCreator>()!;
		CurveLineRenderer = root.Require("ProgressionLine/Curve").Get<global::GameEngine.LineRenderer>()!;
		CurveContentParent = root.Require("ProgressionLine/Curve/Content").Get<global::GameEngine.UiRect>()!;
		InfoDot = root.Require("ProgressionLine/Curve/Content/i-dot");
		CastleDotParent = root.Require("ProgressionLine/Curve/Content/LearningJourneyCastleDot");
		// LearningJourneyCastleDotLayout also binds a UiTint from a child named Unlocked, relative
		// to its own root. If that child is renamed, check both strings.
		CastleDotUnlockedRenderer = root.Require("ProgressionLine/Curve/Content/LearningJourneyCastleDot/Unlocked").Get<global::GameEngine.UiTint>()!;
		// The node name Scroll View contains a space, which is part of the path. The snap and
		// scroll components are both taken from this node.
		ScrollRectSnap = root.Require("BodyContainer/Scroll View").Get<global::ScrollRectSnap>()!;
		ScrollRect = root.Require("BodyContainer/Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ViewportParent = root.Require("BodyContainer/Scroll View/Viewport");
		ViewportRectTransform = root.Require("BodyContainer/Scroll View/Viewport").Get<global::GameEngine.UiRect>()!;
		// This Content is the scroll viewport's child and differs from the Content under Curve,
		// which is bound as CurveContentParent.
		ActivityParent = root.Require("BodyContainer/Scroll View/Viewport/Content");
		// Each arrow is bound as node and button, so its visibility and its clicks can be handled
		// separately. Both arrows are siblings of Scroll View, outside the scrolled content.
		ArrowLeftSceneObject = root.Require("BodyContainer/ArrowLeft");
		ArrowLeftButton = root.Require("BodyContainer/ArrowLeft").Get<global::GameEngine.UiButton>()!;
		ArrowRightSceneObject = root.Require("BodyContainer/ArrowRight");
		ArrowRightButton = root.Require("BodyContainer/ArrowRight").Get<global::GameEngine.UiButton>()!;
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
