///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.ClassDetail.InspectClass.InspectClassLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.ClassDetail.InspectClass;

public class InspectClassLayout
{
	public InspectClassLayout(global::GameEngine.SceneObject root)
	{
		ClassNameText = root.Find("Header/ClassName")!.Get<global::TeacherDashboardText>()!;
		AgeGroupText = root.Find("Header/AgeGroup")!.Get<global::TeacherDashboardText>()!;
		StudentCountText = root.Find("Header/StudentCount")!.Get<global::TeacherDashboardText>()!;
		TabsHolder = root.Find("Tabs")!;
		TabUnderline = root.Find("UnderLine")!.Get<global::GameEngine.UiRect>()!;
		ReportsView = root.Find("ReportsView")!;
		ViewReportButton = root.Find("ReportsView/Bottom/Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LessonsView = root.Find("LessonsView")!;
		NoContentSceneObject = root.Find("LessonsView/Scroll View/Viewport/NoContent")!;
		LessonsVerticalLayoutRect = root.Find("LessonsView/Scroll View/Viewport/Content")!.Get<global::GameEngine.UiRect>()!;
		CourseSelectionDropdown = root.Find("LessonsView/Scroll View/Viewport/Content/CourseSelectionDropdown")!.Get<global::GameEngine.UiDropdown>()!;
		LessonsNextUpSection = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection")!;
		NextUpUnitText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/Unit")!.Get<global::TeacherDashboardText>()!;
		NextUpLessonText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/LessonName")!.Get<global::TeacherDashboardText>()!;
		NextUpDurationText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/Duration")!.Get<global::TeacherDashboardText>()!;
		NextUpStatusText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/HasBeenStartedText")!.Get<global::TeacherDashboardText>()!;
		ViewNextUpButton = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/ViewButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartNextUpButton = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/StartButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		NoOfLessonsCompletedText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NoOfLessonsCompleted")!.Get<global::TeacherDashboardText>()!;
		NoOfRemainingLessonsText = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/NoOfRemainingLessons")!.Get<global::TeacherDashboardText>()!;
		ProgressBarSceneObject = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/ProgressBar")!;
		ProgressBarCurrentLesson = root.Find("LessonsView/Scroll View/Viewport/Content/TopSection/ProgressBar/Bar")!.Get<global::GameEngine.UiImage>()!;
		LessonsScheduledLessonsSection = root.Find("LessonsView/Scroll View/Viewport/Content/ScheduledLessons")!;
		ScheduleWarning = root.Find("LessonsView/Scroll View/Viewport/Content/ScheduledLessons/ScheduledLessonsText/ScheduleWarning")!;
		ScheduledItemsHolder = root.Find("LessonsView/Scroll View/Viewport/Content/ScheduledLessons/ScheduledItemsHolder")!;
		LessonsMyLessonsSection = root.Find("LessonsView/Scroll View/Viewport/Content/MyLessons")!;
		ScheduledCustomLessonHolder = root.Find("LessonsView/Scroll View/Viewport/Content/MyLessons/ScheduledCustomLessonHolder")!;
		PlanLessonButton = root.Find("LessonsView/Scroll View/Viewport/Content/MyLessons/PlanLessonButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsView = root.Find("StudentsView")!;
		StudentHeader = root.Find("StudentsView/StudentHeader")!;
		ConnectButton = root.Find("StudentsView/StudentHeader/ConnectButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentHolder = root.Find("StudentsView/Scroll View/Viewport/ScrollContentGroup")!;
		StudentsButton = root.Find("StudentsView/Scroll View/Viewport/ScrollContentGroup/AddStudents")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryView = root.Find("HistoryView")!;
		HistoryHolder = root.Find("HistoryView/HistoryScrollView/Viewport/ScrollContentGroup")!;
		NoLessonsTaughtSceneObject = root.Find("HistoryView/NoLessonsTaught")!;
		TeachersView = root.Find("TeachersView")!;
	}
	
	public global::TeacherDashboardText ClassNameText { get; private set; }
	
	public global::TeacherDashboardText AgeGroupText { get; private set; }
	
	public global::TeacherDashboardText StudentCountText { get; private set; }
	
	public global::GameEngine.SceneObject TabsHolder { get; private set; }
	
	public global::GameEngine.UiRect TabUnderline { get; private set; }
	
	public global::GameEngine.SceneObject ReportsView { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ViewReportButton { get; private set; }
	
	public global::GameEngine.SceneObject LessonsView { get; private set; }
	
	public global::GameEngine.SceneObject NoContentSceneObject { get; private set; }
	
	public global::GameEngine.UiRect LessonsVerticalLayoutRect { get; private set; }
	
	public global::GameEngine.UiDropdown CourseSelectionDropdown { get; private set; }
	
	public global::GameEngine.SceneObject LessonsNextUpSection { get; private set; }
	
	public global::TeacherDashboardText NextUpUnitText { get; private set; }
	
	public global::TeacherDashboardText NextUpLessonText { get; private set; }
	
	public global::TeacherDashboardText NextUpDurationText { get; private set; }
	
	public global::TeacherDashboardText NextUpStatusText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ViewNextUpButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartNextUpButton { get; private set; }
	
	public global::TeacherDashboardText NoOfLessonsCompletedText { get; private set; }
	
	public global::TeacherDashboardText NoOfRemainingLessonsText { get; private set; }
	
	public global::GameEngine.SceneObject ProgressBarSceneObject { get; private set; }
	
	public global::GameEngine.UiImage ProgressBarCurrentLesson { get; private set; }
	
	public global::GameEngine.SceneObject LessonsScheduledLessonsSection { get; private set; }
	
	public global::GameEngine.SceneObject ScheduleWarning { get; private set; }
	
	public global::GameEngine.SceneObject ScheduledItemsHolder { get; private set; }
	
	public global::GameEngine.SceneObject LessonsMyLessonsSection { get; private set; }
	
	public global::GameEngine.SceneObject ScheduledCustomLessonHolder { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PlanLessonButton { get; private set; }
	
	public global::GameEngine.SceneObject StudentsView { get; private set; }
	
	public global::GameEngine.SceneObject StudentHeader { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
	
	public global::GameEngine.SceneObject StudentHolder { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StudentsButton { get; private set; }
	
	public global::GameEngine.SceneObject HistoryView { get; private set; }
	
	public global::GameEngine.SceneObject HistoryHolder { get; private set; }
	
	public global::GameEngine.SceneObject NoLessonsTaughtSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TeachersView { get; private set; }
}
