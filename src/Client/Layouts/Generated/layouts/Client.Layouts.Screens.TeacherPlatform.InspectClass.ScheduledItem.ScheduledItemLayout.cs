///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduledItem.ScheduledItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduledItem;

/// <summary>
/// Wraps one scheduled lesson entry with its four texts and its view and start buttons. The
/// constructor reads them from direct children of that entry's root, so a list needs a separate
/// layout for every entry it shows.
/// </summary>
public class ScheduledItemLayout
{
	public ScheduledItemLayout(global::GameEngine.SceneObject root)
	{
		Unit = root.Require("Unit").Get<global::TeacherDashboardText>()!;
		// The child is named LessonName although the property is Lesson; the string is what must
		// match the scene.
		Lesson = root.Require("LessonName").Get<global::TeacherDashboardText>()!;
		Duration = root.Require("Duration").Get<global::TeacherDashboardText>()!;
		Status = root.Require("Status").Get<global::TeacherDashboardText>()!;
		// Both buttons are fetched regardless of the entry's status, so a caller that wants one of
		// them hidden has to do so itself.
		ViewButton = root.Require("ViewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartButton = root.Require("StartButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Unit { get; private set; }
	
	public global::TeacherDashboardText Lesson { get; private set; }
	
	public global::TeacherDashboardText Duration { get; private set; }
	
	public global::TeacherDashboardText Status { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ViewButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartButton { get; private set; }
}
