///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.AdminClassRow.AdminClassRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.AdminClassRow;

/// <summary>
/// Collects the three texts and the edit button of a class row from the given root, so the code
/// filling the row needs no name lookups. It only holds references; it writes no values and
/// attaches no handlers.
/// </summary>
public class AdminClassRowLayout
{
	public AdminClassRowLayout(global::GameEngine.SceneObject root)
	{
		Name = root.Require("Name").Get<global::TeacherDashboardText>()!;
		// The child is called Students while the property is StudentsCount, so a search for the
		// property name will not find the scene object. TeachersCount follows the same pattern.
		StudentsCount = root.Require("Students").Get<global::TeacherDashboardText>()!;
		TeachersCount = root.Require("Teachers").Get<global::TeacherDashboardText>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Name { get; private set; }
	
	public global::TeacherDashboardText StudentsCount { get; private set; }
	
	public global::TeacherDashboardText TeachersCount { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
}
