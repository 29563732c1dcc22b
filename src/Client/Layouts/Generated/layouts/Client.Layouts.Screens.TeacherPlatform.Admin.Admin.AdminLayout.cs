///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Admin.AdminLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Admin;

public class AdminLayout
{
	public AdminLayout(global::GameEngine.SceneObject root)
	{
		SearchInput = root.Find("SearchBox/Input")!.Get<global::GameEngine.UiInputField>()!;
		AccountHeader = root.Find("AccountHeader")!;
		AccountHeaderNameTypeText = root.Find("AccountHeader/NameType")!.Get<global::TeacherDashboardText>()!;
		ClassHeader = root.Find("ClassHeader")!;
		StudentsButton = root.Find("Header/Students")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StudentsButtonLine = root.Find("Header/Students/Line")!.Get<global::InsideLine>()!;
		StudentsText = root.Find("Header/Students/Text")!.Get<global::TeacherDashboardText>()!;
		TeachersButton = root.Find("Header/Teachers")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TeachersButtonLine = root.Find("Header/Teachers/Line")!.Get<global::InsideLine>()!;
		TeachersText = root.Find("Header/Teachers/Text")!.Get<global::TeacherDashboardText>()!;
		ClassesButton = root.Find("Header/Classes")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ClassesButtonLine = root.Find("Header/Classes/Line")!.Get<global::InsideLine>()!;
		ClassesText = root.Find("Header/Classes/Text")!.Get<global::TeacherDashboardText>()!;
		ScrollRect = root.Find("Scroll View")!.Get<global::GameEngine.UiScrollView>()!;
		ScrollContentParent = root.Find("Scroll View/Viewport/ScrollContentGroup")!.Get<global::GameEngine.UiRect>()!;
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
