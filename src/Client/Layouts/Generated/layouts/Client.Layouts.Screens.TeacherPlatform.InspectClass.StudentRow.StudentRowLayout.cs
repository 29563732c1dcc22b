///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.StudentRow.StudentRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.StudentRow;

/// <summary>
/// Wraps one student row with its name and homework texts and its connect and edit buttons. The
/// references belong to the row whose root was passed in, so click handlers attached through them
/// act for that row alone, and the caller must remember which student it stands for.
/// </summary>
public class StudentRowLayout
{
	public StudentRowLayout(global::GameEngine.SceneObject root)
	{
		NameText = root.Require("Name").Get<global::TeacherDashboardText>()!;
		HomeworkText = root.Require("Homework").Get<global::TeacherDashboardText>()!;
		ConnectButton = root.Require("ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText NameText { get; private set; }
	
	public global::TeacherDashboardText HomeworkText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
}
