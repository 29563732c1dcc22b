///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Admin.AdminLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Admin;

/// <summary>
/// Binds an admin screen with a search box, three header tabs for students, teachers and classes,
/// and a scrolling list. Each tab supplies a button, a line and a text, so the caller can restyle a
/// tab through them. The constructor only gathers references; choosing a tab, filtering and filling
/// the list are done elsewhere.
/// </summary>
public class AdminLayout
{
	public AdminLayout(global::GameEngine.SceneObject root)
	{
		SearchInput = root.Require("SearchBox/Input").Get<global::GameEngine.UiInputField>()!;
		// AccountHeader and ClassHeader are separate nodes, both resolved at once; nothing here
		// decides which one is shown.
		AccountHeader = root.Require("AccountHeader");
		// The only label exposed from the account header, so its wording can be changed without
		// searching the node again.
		AccountHeaderNameTypeText = root.Require("AccountHeader/NameType").Get<global::TeacherDashboardText>()!;
		ClassHeader = root.Require("ClassHeader");
		StudentsButton = root.Require("Header/Students").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Line and Text are children of the tab's button node, so the three lookups share the
		// prefix Header/Students and must be edited together. The other two tabs repeat this
		// shape.
		StudentsButtonLine = root.Require("Header/Students/Line").Get<global::InsideLine>()!;
		StudentsText = root.Require("Header/Students/Text").Get<global::TeacherDashboardText>()!;
		TeachersButton = root.Require("Header/Teachers").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TeachersButtonLine = root.Require("Header/Teachers/Line").Get<global::InsideLine>()!;
		TeachersText = root.Require("Header/Teachers/Text").Get<global::TeacherDashboardText>()!;
		ClassesButton = root.Require("Header/Classes").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ClassesButtonLine = root.Require("Header/Classes/Line").Get<global::InsideLine>()!;
		ClassesText = root.Require("Header/Classes/Text").Get<global::TeacherDashboardText>()!;
		ScrollRect = root.Require("Scroll View").Get<global::GameEngine.UiScrollView>()!;
		// Rows belong under this rect, not under the Scroll View node, because the content group
		// is nested inside the viewport.
		ScrollContentParent = root.Require("Scroll View/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiInputField SearchInput { get; private set; }
	
	public global::GameEngine.SceneObject AccountHeader { get; private set; }
	
	public global::TeacherDashboardText AccountHeaderNameTypeText { get; private set; }
	
	public global::GameEngine.SceneObject ClassHeader { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StudentsButton { get; private set; }
	
	public global::InsideLine StudentsButtonLine { get; private set; }
	
	public global::TeacherDashboardText StudentsText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton TeachersButton { get; private set; }
	
	public global::InsideLine TeachersButtonLine { get; private set; }
	
	public global::TeacherDashboardText TeachersText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ClassesButton { get; private set; }
	
	public global::InsideLine ClassesButtonLine { get; private set; }
	
	public global::TeacherDashboardText ClassesText { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollRect { get; private set; }
	
	public global::GameEngine.UiRect ScrollContentParent { get; private set; }
}
