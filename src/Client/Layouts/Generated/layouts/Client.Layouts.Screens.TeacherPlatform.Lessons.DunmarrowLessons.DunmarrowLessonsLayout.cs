///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.DunmarrowLessons.DunmarrowLessonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.DunmarrowLessons;

public class DunmarrowLessonsLayout
{
	public DunmarrowLessonsLayout(global::GameEngine.SceneObject root)
	{
		ScrollView = root.Find("Scroll View")!.Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ScrollAreaRectTransform = root.Find("Scroll View/Viewport/ScrollArea")!.Get<global::GameEngine.UiRect>()!;
		TitleWrenfoldSceneObject = root.Find("Scroll View/Viewport/ScrollArea/TitleWrenfold")!;
		UnitIcon = root.Find("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitImage")!.Get<global::GameEngine.UiImage>()!;
		UnitDescription = root.Find("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitDescription")!.Get<global::TeacherDashboardText>()!;
		UnitTitle = root.Find("Scroll View/Viewport/ScrollArea/TitleWrenfold/Layout/UnitDescription/UnitTitle")!.Get<global::TeacherDashboardText>()!;
		UnitOutcomeSceneObject = root.Find("Scroll View/Viewport/ScrollArea/UnitOutcome")!;
		BodyText = root.Find("Scroll View/Viewport/ScrollArea/UnitOutcome/Body")!.Get<global::TeacherDashboardText>()!;
		DunmarrowLessonsIconParent = root.Find("Scroll View/Viewport/ScrollArea/IconGroup")!;
		TitleMyLessonsSceneObject = root.Find("Header/TitleMyLessons")!;
		N3To4Button = root.Find("Header/AgeGroupButtons/3To4Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N3To4Text = root.Find("Header/AgeGroupButtons/3To4Button/Text")!.Get<global::TeacherDashboardText>()!;
		N4To5Button = root.Find("Header/AgeGroupButtons/4To5Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N4To5Text = root.Find("Header/AgeGroupButtons/4To5Button/Text")!.Get<global::TeacherDashboardText>()!;
		N5To6Button = root.Find("Header/AgeGroupButtons/5To6Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N5To6Text = root.Find("Header/AgeGroupButtons/5To6Button/Text")!.Get<global::TeacherDashboardText>()!;
		N30MinButton = root.Find("Header/DurationButtons/30MinButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N30MinText = root.Find("Header/DurationButtons/30MinButton/Text")!.Get<global::TeacherDashboardText>()!;
		N45MinButton = root.Find("Header/DurationButtons/45MinButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		N45MinText = root.Find("Header/DurationButtons/45MinButton/Text")!.Get<global::TeacherDashboardText>()!;
		FilterButton = root.Find("Header/FilterButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
