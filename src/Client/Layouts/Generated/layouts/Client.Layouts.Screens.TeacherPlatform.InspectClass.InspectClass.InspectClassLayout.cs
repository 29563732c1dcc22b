///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.InspectClass.InspectClassLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.InspectClass;

public class InspectClassLayout
{
	public InspectClassLayout(global::GameEngine.SceneObject root)
	{
		ClassNameText = root.Find("ClassName")!.Get<global::TeacherDashboardText>()!;
		StudentHeader = root.Find("StudentHeader")!;
		ConnectButton = root.Find("StudentHeader/ConnectButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryHeader = root.Find("HistoryHeader")!;
		ReportsView = root.Find("ReportsView")!;
		ButtonTeacherDashboardButton = root.Find("ReportsView/Bottom/Button")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsButton = root.Find("Header/Students")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsButtonLine = root.Find("Header/Students/Line")!.Get<global::InsideLine>()!;
		StudentsText = root.Find("Header/Students/Text")!.Get<global::TeacherDashboardText>()!;
		HistoryButton = root.Find("Header/History")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HistoryButtonLine = root.Find("Header/History/Line")!.Get<global::InsideLine>()!;
		HistoryText = root.Find("Header/History/Text")!.Get<global::TeacherDashboardText>()!;
		ReportsButton = root.Find("Header/Reports")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ReportsButtonLine = root.Find("Header/Reports/Line")!.Get<global::InsideLine>()!;
		ReportsText = root.Find("Header/Reports/Text")!.Get<global::TeacherDashboardText>()!;
		BackButton = root.Find("BackButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ScrollView = root.Find("Scroll View")!;
		ScrollRect = root.Find("Scroll View")!.Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ScrollContents = root.Find("Scroll View/Viewport/ScrollContentGroup")!.Get<global::GameEngine.UiRect>()!;
		AddStudentsButton = root.Find("AddStudents")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
