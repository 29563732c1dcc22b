///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyClasses.ClassButton.ClassButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyClasses.ClassButton;

/// <summary>
/// Binds one row of the class list to typed properties: six text fields describing the class and
/// the buttons to view and edit it. The constructor finds each of them as a direct child of the
/// root by name. It fills in no text and attaches no click handlers, so the code that creates the
/// row must do both.
/// </summary>
public class ClassButtonLayout
{
	public ClassButtonLayout(global::GameEngine.SceneObject root)
	{
		// Property names add the component kind to the child name, so "Name" becomes NameText and
		// "ViewButton" stays as it is.
		NameText = root.Require("Name").Get<global::TeacherDashboardText>()!;
		AgeText = root.Require("Age").Get<global::TeacherDashboardText>()!;
		StudentCountText = root.Require("StudentCount").Get<global::TeacherDashboardText>()!;
		HistoryCountText = root.Require("HistoryCount").Get<global::TeacherDashboardText>()!;
		LastLessonText = root.Require("LastLesson").Get<global::TeacherDashboardText>()!;
		LessonScheduledText = root.Require("LessonScheduled").Get<global::TeacherDashboardText>()!;
		// View and edit are separate child buttons; no button is read from the row's root.
		ViewButton = root.Require("ViewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
