///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.InspectClass.InspectClassLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.InspectClass;

/// <summary>
/// Collects the parts of the class inspection screen: three header tabs, the column headers and
/// views that go with them, and a scroll list. The constructor resolves them by path under the
/// screen's root and does nothing further. Which view is visible and which tab is marked is not
/// tracked here, so the code that switches tabs must keep those objects in step.
/// </summary>
public class InspectClassLayout
{
	public InspectClassLayout(global::GameEngine.SceneObject root)
	{
		ClassNameText = root.Require("ClassName").Get<global::TeacherDashboardText>()!;
		// StudentHeader, HistoryHeader and ReportsView are stored as whole objects, so a caller
		// can show or hide each together with its children.
		StudentHeader = root.Require("StudentHeader");
		// The button lies inside StudentHeader, so it disappears along with that header when the
		// header is hidden.
		ConnectButton = root.Require("StudentHeader/ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryHeader = root.Require("HistoryHeader");
		ReportsView = root.Require("ReportsView");
		// The scene object is simply called Button, and the property name joins that to the
		// component type. It sits at the bottom of ReportsView and so depends on that view being
		// active.
		ButtonTeacherDashboardButton = root.Require("ReportsView/Bottom/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Each tab yields three references: the button, its Line child and its Text child. The set
		// repeats for Students, History and Reports, so a new tab needs the same three lookups.
		StudentsButton = root.Require("Header/Students").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsButtonLine = root.Require("Header/Students/Line").Get<global::InsideLine>()!;
		StudentsText = root.Require("Header/Students/Text").Get<global::TeacherDashboardText>()!;
		HistoryButton = root.Require("Header/History").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryButtonLine = root.Require("Header/History/Line").Get<global::InsideLine>()!;
		HistoryText = root.Require("Header/History/Text").Get<global::TeacherDashboardText>()!;
		ReportsButton = root.Require("Header/Reports").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ReportsButtonLine = root.Require("Header/Reports/Line").Get<global::InsideLine>()!;
		ReportsText = root.Require("Header/Reports/Text").Get<global::TeacherDashboardText>()!;
		BackButton = root.Require("BackButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Scroll View is exposed both as an object and, on the next line, as its scroll component,
		// while ScrollContents is the group inside its viewport, where rows belong.
		ScrollView = root.Require("Scroll View");
		ScrollRect = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ScrollContents = root.Require("Scroll View/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		AddStudentsButton = root.Require("AddStudents").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText ClassNameText { get; private set; }
	
	public global::GameEngine.SceneObject StudentHeader { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
	
	public global::GameEngine.SceneObject HistoryHeader { get; private set; }
	
	public global::GameEngine.SceneObject ReportsView { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ButtonTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StudentsButton { get; private set; }
	
	public global::InsideLine StudentsButtonLine { get; private set; }
	
	public global::TeacherDashboardText StudentsText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton HistoryButton { get; private set; }
	
	public global::InsideLine HistoryButtonLine { get; private set; }
	
	public global::TeacherDashboardText HistoryText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ReportsButton { get; private set; }
	
	public global::InsideLine ReportsButtonLine { get; private set; }
	
	public global::TeacherDashboardText ReportsText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton BackButton { get; private set; }
	
	public global::GameEngine.SceneObject ScrollView { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollRect { get; private set; }
	
	public global::GameEngine.UiRect ScrollContents { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton AddStudentsButton { get; private set; }
}
