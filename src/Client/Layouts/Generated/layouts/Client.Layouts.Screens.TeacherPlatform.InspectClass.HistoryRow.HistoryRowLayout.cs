///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.HistoryRow.HistoryRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.HistoryRow;

/// <summary>
/// Wraps one row of the class history list, with its texts and the button that makes the row
/// clickable. A layout belongs to a single row instance, so code that fills a list builds one for
/// each row from that row's root.
/// </summary>
public class HistoryRowLayout
{
	public HistoryRowLayout(global::GameEngine.SceneObject root)
	{
		// The button comes from the root object, so the whole row is the click target, and the
		// root must carry that component. The five texts below are direct children looked up by
		// name.
		HistoryRowButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		UnitText = root.Require("Unit").Get<global::TeacherDashboardText>()!;
		LessonText = root.Require("Lesson").Get<global::TeacherDashboardText>()!;
		DateText = root.Require("Date").Get<global::TeacherDashboardText>()!;
		TimeSpentText = root.Require("TimeSpent").Get<global::TeacherDashboardText>()!;
		TeacherText = root.Require("Teacher").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton HistoryRowButton { get; private set; }
	
	public global::TeacherDashboardText UnitText { get; private set; }
	
	public global::TeacherDashboardText LessonText { get; private set; }
	
	public global::TeacherDashboardText DateText { get; private set; }
	
	public global::TeacherDashboardText TimeSpentText { get; private set; }
	
	public global::TeacherDashboardText TeacherText { get; private set; }
}
