///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyClasses.MyClasses.MyClassesLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyClasses.MyClasses;

/// <summary>
/// Binds the classes screen to typed properties. The constructor resolves two branches under the
/// root: the tab strip, with a button, line and label for each of the two tabs, and the scroll view
/// that holds the class table and the notice for having no classes. Which tab is active and what is
/// shown is not tracked here; the code holding this layout decides that.
/// </summary>
public class MyClassesLayout
{
	public MyClassesLayout(global::GameEngine.SceneObject root)
	{
		Tabs = root.Require("Tabs");
		// The underline is a child of the tab strip itself, not of either tab, and is separate
		// from the Line object inside each tab.
		TabUnderline = root.Require("Tabs/UnderLine");
		MyClassesButton = root.Require("Tabs/MyClasses").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		MyClassesButtonLine = root.Require("Tabs/MyClasses/Line").Get<global::InsideLine>()!;
		MyClassesText = root.Require("Tabs/MyClasses/Text").Get<global::TeacherDashboardText>()!;
		OtherClassesButton = root.Require("Tabs/OtherClasses").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		OtherClassesButtonLine = root.Require("Tabs/OtherClasses/Line").Get<global::InsideLine>()!;
		OtherClassesText = root.Require("Tabs/OtherClasses/Text").Get<global::TeacherDashboardText>()!;
		ScrollRect = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		ClassesGroup = root.Require("Scroll View/BG/Viewport/ClassesGroup").Get<global::GameEngine.UiRect>()!;
		// TableHeaders and CreateClassButton are children of ClassesGroup, so code that clears
		// that group's children would remove them along with any rows placed there.
		TableHeaders = root.Require("Scroll View/BG/Viewport/ClassesGroup/TableHeaders").Get<global::GameEngine.UiRect>()!;
		// The scene object is named LessonsCompleted, while the property name covers two headings;
		// search for the path when tracing this in the scene.
		LessonsCompletedAndLastTeacherHeader = root.Require("Scroll View/BG/Viewport/ClassesGroup/TableHeaders/LessonsCompleted").Get<global::TeacherDashboardText>()!;
		CreateClassButton = root.Require("Scroll View/BG/Viewport/ClassesGroup/CreateClassButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// A sibling of BG under the scroll view, so hiding ClassesGroup does not hide this object.
		NoClassesAssignedSceneObject = root.Require("Scroll View/NoClassesAssigned");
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
