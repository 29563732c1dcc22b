///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyClasses.ClassButton.ClassButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyClasses.ClassButton;

public class ClassButtonLayout
{
	public ClassButtonLayout(global::GameEngine.SceneObject root)
	{
		NameText = root.Find("Name")!.Get<global::TeacherDashboardText>()!;
		AgeText = root.Find("Age")!.Get<global::TeacherDashboardText>()!;
		StudentCountText = root.Find("StudentCount")!.Get<global::TeacherDashboardText>()!;
		HistoryCountText = root.Find("HistoryCount")!.Get<global::TeacherDashboardText>()!;
		LastLessonText = root.Find("LastLesson")!.Get<global::TeacherDashboardText>()!;
		LessonScheduledText = root.Find("LessonScheduled")!.Get<global::TeacherDashboardText>()!;
		ViewButton = root.Find("ViewButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Find("EditButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText NameText { get; private set; }
	
	public global::TeacherDashboardText AgeText { get; private set; }
	
	public global::TeacherDashboardText StudentCountText { get; private set; }
	
	public global::TeacherDashboardText HistoryCountText { get; private set; }
	
	public global::TeacherDashboardText LastLessonText { get; private set; }
	
	public global::TeacherDashboardText LessonScheduledText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ViewButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
}
