///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.DunmarrowLessons.DunmarrowLessonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.DunmarrowLessons;

/// <summary>
/// Maps the lessons screen's scene tree to typed properties, so that screen code can reach its
/// parts without knowing where they sit. The constructor does the whole job: it walks fixed paths
/// from the given root, takes either the object itself or one component on it, and stores the
/// result. Two branches matter: Scroll View holds the unit details and the icon container, while
/// Header holds the title and the age, duration and filter buttons. The setters are private and
/// used only during construction, so the references stay the same for the life of the instance.
/// </summary>
public class DunmarrowLessonsLayout
{
	public DunmarrowLessonsLayout(global::GameEngine.SceneObject root)
	{
		// The path contains a space and must match the node name exactly; the longer paths below
		// start with the same segment, so renaming this node affects them too.
		ScrollView = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ScrollAreaRectTransform = root.Require("Scroll View/Viewport/ScrollArea").Get<global::GameEngine.UiRect>()!;
		// Kept as the scene object rather than a component, which gives callers a handle on the
		// whole title block, including the icon and texts bound next.
		TitleWrenfoldSceneObject = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold");
		UnitIcon = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitImage").Get<global::GameEngine.UiImage>()!;
		UnitDescription = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitDescription").Get<global::TeacherDashboardText>()!;
		// The title is nested under the description node, not beside it, so moving or removing
		// UnitDescription in the scene also breaks this path.
		UnitTitle = root.Require("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitDescription/UnitTitle").Get<global::TeacherDashboardText>()!;
		UnitOutcomeSceneObject = root.Require("Scroll View/Viewport/ScrollArea/UnitOutcome");
		BodyText = root.Require("Scroll View/Viewport/ScrollArea/UnitOutcome/Body").Get<global::TeacherDashboardText>()!;
		// Bound as a plain object with no component lookup; the name marks it as the parent for
		// lesson icons, and nothing here fills it.
		DunmarrowLessonsIconParent = root.Require("Scroll View/Viewport/ScrollArea/IconGroup");
		TitleMyLessonsSceneObject = root.Require("Header/TitleMyLessons");
		// A C# identifier cannot start with a digit, so the node 3To4Button becomes N3To4Button;
		// the path string keeps the real node name without the N.
		N3To4Button = root.Require("Header/AgeGroupButtons/3To4Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N3To4Text = root.Require("Header/AgeGroupButtons/3To4Button/Text").Get<global::TeacherDashboardText>()!;
		N4To5Button = root.Require("Header/AgeGroupButtons/4To5Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N4To5Text = root.Require("Header/AgeGroupButtons/4To5Button/Text").Get<global::TeacherDashboardText>()!;
		N5To6Button = root.Require("Header/AgeGroupButtons/5To6Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N5To6Text = root.Require("Header/AgeGroupButtons/5To6Button/Text").Get<global::TeacherDashboardText>()!;
		// The duration buttons follow the same pattern as the age buttons but live under
		// DurationButtons, with each label being a child named Text of its button.
		N30MinButton = root.Require("Header/DurationButtons/30MinButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N30MinText = root.Require("Header/DurationButtons/30MinButton/Text").Get<global::TeacherDashboardText>()!;
		N45MinButton = root.Require("Header/DurationButtons/45MinButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N45MinText = root.Require("Header/DurationButtons/45MinButton/Text").Get<global::TeacherDashboardText>()!;
		FilterButton = root.Require("Header/FilterButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.UiRect ScrollAreaRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject TitleWrenfoldSceneObject { get; private set; }
	
	public global::GameEngine.UiImage UnitIcon { get; private set; }
	
	public global::TeacherDashboardText UnitDescription { get; private set; }
	
	public global::TeacherDashboardText UnitTitle { get; private set; }
	
	public global::GameEngine.SceneObject UnitOutcomeSceneObject { get; private set; }
	
	public global::TeacherDashboardText BodyText { get; private set; }
	
	public global::GameEngine.SceneObject DunmarrowLessonsIconParent { get; private set; }
	
	public global::GameEngine.SceneObject TitleMyLessonsSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton N3To4Button { get; private set; }
	
	public global::TeacherDashboardText N3To4Text { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton N4To5Button { get; private set; }
	
	public global::TeacherDashboardText N4To5Text { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton N5To6Button { get; private set; }
	
	public global::TeacherDashboardText N5To6Text { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton N30MinButton { get; private set; }
	
	public global::TeacherDashboardText N30MinText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton N45MinButton { get; private set; }
	
	public global::TeacherDashboardText N45MinText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton FilterButton { get; private set; }
}
