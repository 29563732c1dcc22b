///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.ClassDetail.InspectClass.InspectClassLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.ClassDetail.InspectClass;

/// <summary>
/// Gives typed access to the class detail screen: a header, a tab strip with an underline, and five
/// views for reports, lessons, students, history and teachers. The constructor resolves all of them
/// from root at once, including views that are not on display, so the whole hierarchy must be
/// present when this object is created. Showing a tab means toggling the view objects and moving
/// the underline, which is left to the code holding this layout. The lessons view is the deepest,
/// with its next-up, scheduled and own-lesson sections inside one scrolled content object.
/// </summary>
public class InspectClassLayout
{
	public InspectClassLayout(global::GameEngine.SceneObject root)
	{
		ClassNameText = root.Require("Header/ClassName").Get<global::TeacherDashboardText>()!;
		AgeGroupText = root.Require("Header/AgeGroup").Get<global::TeacherDashboardText>()!;
		StudentCountText = root.Require("Header/StudentCount").Get<global::TeacherDashboardText>()!;
		// Held as the parent object only; the individual tabs are not bound, so calling code has
		// to reach them through its children.
		TabsHolder = root.Require("Tabs");
		// The underline is a sibling of Tabs, not a child, so its UiRect must be positioned
		// relative to root's space rather than that of a tab.
		TabUnderline = root.Require("UnderLine").Get<global::GameEngine.UiRect>()!;
		ReportsView = root.Require("ReportsView");
		ViewReportButton = root.Require("ReportsView/Bottom/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LessonsView = root.Require("LessonsView");
		// NoContent sits beside Content in the viewport, so showing it does not hide the lesson
		// sections; the two have to be switched separately.
		NoContentSceneObject = root.Require("LessonsView/Scroll View/Viewport/NoContent");
		// Shared parent of the course dropdown and the three lesson sections. Exposing its UiRect
		// lets calling code work on the layout of the whole column after a section is shown,
		// hidden or resized.
		LessonsVerticalLayoutRect = root.Require("LessonsView/Scroll View/Viewport/Content").Get<global::GameEngine.UiRect>()!;
		CourseSelectionDropdown = root.Require("LessonsView/Scroll View/Viewport/Content/CourseSelectionDropdown").Get<global::GameEngine.UiDropdown>()!;
		// The next-up texts and buttons, the lesson counts and the progress bar all live under
		// TopSection, so deactivating this one object hides them together.
		LessonsNextUpSection = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection");
		NextUpUnitText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/Unit").Get<global::TeacherDashboardText>()!;
		NextUpLessonText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/LessonName").Get<global::TeacherDashboardText>()!;
		NextUpDurationText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/Duration").Get<global::TeacherDashboardText>()!;
		// The property speaks of status, but the scene object is HasBeenStartedText; use that name
		// when searching the hierarchy.
		NextUpStatusText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/Info/HasBeenStartedText").Get<global::TeacherDashboardText>()!;
		ViewNextUpButton = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/ViewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartNextUpButton = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NextLessonBox/StartButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		NoOfLessonsCompletedText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NoOfLessonsCompleted").Get<global::TeacherDashboardText>()!;
		NoOfRemainingLessonsText = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/NoOfRemainingLessons").Get<global::TeacherDashboardText>()!;
		// The bar is bound in two parts: this outer object for showing or hiding the whole, and
		// the inner Bar image below for its visible part.
		ProgressBarSceneObject = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/ProgressBar");
		ProgressBarCurrentLesson = root.Require("LessonsView/Scroll View/Viewport/Content/TopSection/ProgressBar/Bar").Get<global::GameEngine.UiImage>()!;
		LessonsScheduledLessonsSection = root.Require("LessonsView/Scroll View/Viewport/Content/ScheduledLessons");
		// The warning is nested under the section's heading text, so it can only be visible while
		// both the heading and the section are active.
		ScheduleWarning = root.Require("LessonsView/Scroll View/Viewport/Content/ScheduledLessons/ScheduledLessonsText/ScheduleWarning");
		// Parent for scheduled entries. It is separate from the section object, so entries can be
		// cleared without touching the heading or its warning.
		ScheduledItemsHolder = root.Require("LessonsView/Scroll View/Viewport/Content/ScheduledLessons/ScheduledItemsHolder");
		LessonsMyLessonsSection = root.Require("LessonsView/Scroll View/Viewport/Content/MyLessons");
		// Despite the similar name, this holder belongs to the MyLessons section, not to
		// ScheduledLessons above. Entries placed here hide and show with MyLessons.
		ScheduledCustomLessonHolder = root.Require("LessonsView/Scroll View/Viewport/Content/MyLessons/ScheduledCustomLessonHolder");
		PlanLessonButton = root.Require("LessonsView/Scroll View/Viewport/Content/MyLessons/PlanLessonButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsView = root.Require("StudentsView");
		StudentHeader = root.Require("StudentsView/StudentHeader");
		// Lives in the fixed header above the scroll view, so it does not scroll with the student
		// rows.
		ConnectButton = root.Require("StudentsView/StudentHeader/ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Student rows share this parent with the AddStudents button bound next. Code that empties
		// the list must leave that button in place, or StudentsButton will refer to a destroyed
		// object.
		StudentHolder = root.Require("StudentsView/Scroll View/Viewport/ScrollContentGroup");
		StudentsButton = root.Require("StudentsView/Scroll View/Viewport/ScrollContentGroup/AddStudents").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryView = root.Require("HistoryView");
		HistoryHolder = root.Require("HistoryView/HistoryScrollView/Viewport/ScrollContentGroup");
		// The empty-state object is a sibling of the history scroll view, so it can be shown while
		// the list itself is hidden.
		NoLessonsTaughtSceneObject = root.Require("HistoryView/NoLessonsTaught");
		// Only the container is bound for this tab; its contents are not exposed here.
		TeachersView = root.Require("TeachersView");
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
