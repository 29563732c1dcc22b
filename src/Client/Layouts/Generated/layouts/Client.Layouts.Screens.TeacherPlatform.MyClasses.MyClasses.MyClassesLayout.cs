///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyClasses.MyClasses.MyClassesLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyClasses.MyClasses;

public class MyClassesLayout
{
	public MyClassesLayout(global::GameEngine.SceneObject root)
	{
		Tabs = root.Find("Tabs")!;
		TabUnderline = root.Find("Tabs/UnderLine")!;
		MyClassesButton = root.Find("Tabs/MyClasses")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MyClassesButtonLine = root.Find("Tabs/MyClasses/Line")!.Get<global::InsideLine>()!;
		MyClassesText = root.Find("Tabs/MyClasses/Text")!.Get<global::TeacherDashboardText>()!;
		OtherClassesButton = root.Find("Tabs/OtherClasses")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		OtherClassesButtonLine = root.Find("Tabs/OtherClasses/Line")!.Get<global::InsideLine>()!;
		OtherClassesText = root.Find("Tabs/OtherClasses/Text")!.Get<global::TeacherDashboardText>()!;
		ScrollRect = root.Find("Scroll View")!.Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ClassesGroup = root.Find("Scroll View/BG/Viewport/ClassesGroup")!.Get<global::GameEngine.UiRect>()!;
		TableHeaders = root.Find("Scroll View/BG/Viewport/ClassesGroup/TableHeaders")!.Get<global::GameEngine.UiRect>()!;
		LessonsCompletedAndLastTeacherHeader = root.Find("Scroll View/BG/Viewport/ClassesGroup/TableHeaders/LessonsCompleted")!.Get<global::TeacherDashboardText>()!;
		CreateClassButton = root.Find("Scroll View/BG/Viewport/ClassesGroup/CreateClassButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		NoClassesAssignedSceneObject = root.Find("Scroll View/NoClassesAssigned")!;
	}
	
	public global::GameEngine.SceneObject Tabs { get; private set; }
	
	public global::GameEngine.SceneObject TabUnderline { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton MyClassesButton { get; private set; }
	
	public global::InsideLine MyClassesButtonLine { get; private set; }
	
	public global::TeacherDashboardText MyClassesText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton OtherClassesButton { get; private set; }
	
	public global::InsideLine OtherClassesButtonLine { get; private set; }
	
	public global::TeacherDashboardText OtherClassesText { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollRect { get; private set; }
	
	public global::GameEngine.UiRect ClassesGroup { get; private set; }
	
	public global::GameEngine.UiRect TableHeaders { get; private set; }
	
	public global::TeacherDashboardText LessonsCompletedAndLastTeacherHeader { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CreateClassButton { get; private set; }
	
	public global::GameEngine.SceneObject NoClassesAssignedSceneObject { get; private set; }
}
