///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.TeacherPlatform.TeacherPlatform.TeacherPlatformLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.TeacherPlatform.TeacherPlatform;

/// <summary>
/// Binds the whole teacher platform scene to typed properties. Unlike a layout built from a single
/// object, it takes a scene, picks out its named root objects and resolves nearly everything else
/// by path under the Canvas root. The paths cover the top bar, the main panel with its screens, the
/// side bar with its tabs, the sliding panel anchors and the banner. Callers construct it once the
/// scene's roots exist and then use the properties.
/// </summary>
public class TeacherPlatformLayout
{
	/// <summary>
	/// The scene must already contain all four named roots, because they are searched for before
	/// any property is assigned.
	/// </summary>
	public TeacherPlatformLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root matches, so a missing or renamed
		// root stops construction here. If two roots share a name, the earlier one in Roots is
		// taken.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		// This root is the base of every slash-separated path below; the paths start beneath
		// Canvas and do not include its name.
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "SceneObject");
		// The component is read from the Main Camera root directly, with no child lookup.
		Camera = root0.Get<global::GameEngine.Camera>()!;
		// The canvas and its ray caster are two components of the same root. The ! only silences
		// the nullable warning and adds no check at run time.
		Canvas = root1.Get<global::GameEngine.UiCanvas>()!;
		GraphicRaycaster = root1.Get<global::GameEngine.UiRayCaster>()!;
		// The top bar sits directly under the canvas, outside the TP branch that holds the
		// dashboard.
		TopBar = root1.Require("TopBar");
		TimeDisplay = root1.Require("TopBar/TimeDisplay").Get<global::TeacherDashboardText>()!;
		BatteryBaseSceneObject = root1.Require("TopBar/BatteryBase");
		// The fill image is a child of the battery base, which is exposed separately as an object.
		BatteryFillImage = root1.Require("TopBar/BatteryBase/BatteryFill").Get<global::GameEngine.UiImage>()!;
		// Despite the TP prefix of the property, this is the rect of the TeacherDashboard node
		// below TP, not of TP itself.
		TPRectTransform = root1.Require("TP/TeacherDashboard").Get<global::GameEngine.UiRect>()!;
		// The screen panels bound below are children of this node, so renaming MainPanel would
		// break all of their paths at once.
		MainPanel = root1.Require("TP/TeacherDashboard/MainPanel");
		BackgroundImage = root1.Require("TP/TeacherDashboard/MainPanel/Background").Get<global::GameEngine.UiImage>()!;
		// Panels are kept as plain scene objects; components inside them are mostly left to
		// narrower layouts, and the welcome text on the next line is one of the exceptions.
		HomePanel = root1.Require("TP/TeacherDashboard/MainPanel/Home");
		WelcomeText = root1.Require("TP/TeacherDashboard/MainPanel/Home/WelcomeText").Get<global::TeacherDashboardText>()!;
		CurriculumSelectionPanel = root1.Require("TP/TeacherDashboard/MainPanel/CurriculumSelection");
		UnitsPanel = root1.Require("TP/TeacherDashboard/MainPanel/Units");
		// Easy to confuse with LevelPanel: this one is the Levels node, while LevelPanel is the
		// LevelLessons node.
		LevelsPanel = root1.Require("TP/TeacherDashboard/MainPanel/Levels");
		StoryBooksPanel = root1.Require("TP/TeacherDashboard/MainPanel/StoryBooks");
		LessonsPanel = root1.Require("TP/TeacherDashboard/MainPanel/Lessons");
		LevelPanel = root1.Require("TP/TeacherDashboard/MainPanel/LevelLessons");
		// The property shortens the node's name, which is DIYLessons in the scene.
		DIYPanel = root1.Require("TP/TeacherDashboard/MainPanel/DIYLessons");
		MyClassesPanel = root1.Require("TP/TeacherDashboard/MainPanel/MyClasses");
		InspectClassPanel = root1.Require("TP/TeacherDashboard/MainPanel/InspectClass");
		SupportPanel = root1.Require("TP/TeacherDashboard/MainPanel/Support");
		LessonPreviewPanel = root1.Require("TP/TeacherDashboard/MainPanel/LessonPreview");
		// Library categories and the library itself are two sibling panels, not a parent and its
		// child.
		LibraryCategories = root1.Require("TP/TeacherDashboard/MainPanel/LibraryCategories");
		LibraryPanel = root1.Require("TP/TeacherDashboard/MainPanel/Library");
		AdminPanel = root1.Require("TP/TeacherDashboard/MainPanel/Admin");
		// Settings appears twice in this hierarchy: here as a panel, and under SideBar as the tab
		// bound to SettingsTabControl.
		SettingsSceneObject = root1.Require("TP/TeacherDashboard/MainPanel/Settings");
		// The three alphabet phonics panels are siblings with similar names, so check the full
		// last segment of the path when editing one.
		AlphabetPhonicsPanel = root1.Require("TP/TeacherDashboard/MainPanel/AlphabetPhonics");
		AlphabetPhonicsGroupPanel = root1.Require("TP/TeacherDashboard/MainPanel/AlphabetPhonicsGroup");
		AlphabetPhonicLessonsPanel = root1.Require("TP/TeacherDashboard/MainPanel/AlphabetPhonicLessons");
		// The popup container is a child of MainPanel, next to the screen panels and not above
		// them in the hierarchy.
		PopupsContainer = root1.Require("TP/TeacherDashboard/MainPanel/Popups");
		// The plural name covers a single text component, the one on the Link node under
		// BreadCrumbs.
		BreadCrumbLinks = root1.Require("TP/TeacherDashboard/MainPanel/BreadCrumbs/Link").Get<global::TeacherDashboardText>()!;
		LoadingIcon = root1.Require("TP/TeacherDashboard/MainPanel/LoadingIcon");
		// The side bar is a sibling of MainPanel, so its paths do not depend on that node's name.
		SideBar = root1.Require("TP/TeacherDashboard/SideBar");
		// The tab group component sits on TabButtons, the parent of the individual tab nodes
		// resolved below.
		SideBarTabGroup = root1.Require("TP/TeacherDashboard/SideBar/TabButtons").Get<global::TabGroup>()!;
		// The home tab is the Logo node; there is no Home segment in this path.
		HomeTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Logo").Get<global::EngineWidgets.TabControl>()!;
		AdminTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Admin").Get<global::EngineWidgets.TabControl>()!;
		// Padlocks are children of the tab they belong to. Admin, MyClasses, DunmarrowLessons and
		// Library have one bound here, while the Logo, MyLessons and Settings tabs do not.
		AdminPadLock = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Admin/PadLock");
		MyClassesTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/MyClasses").Get<global::EngineWidgets.TabControl>()!;
		MyClassesPadLock = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/MyClasses/PadLock");
		DunmarrowLessonsTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/DunmarrowLessons").Get<global::EngineWidgets.TabControl>()!;
		// The text and image of this tab are bound as well as its control, so callers can change
		// what the tab shows.
		CurriculumSideBarText = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/DunmarrowLessons/Text").Get<global::TeacherDashboardText>()!;
		CurriculumImage = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/DunmarrowLessons/Image").Get<global::GameEngine.UiImage>()!;
		// This and the next property resolve the same path, so they stand for the same padlock
		// node. A change of path must be made in both lines.
		CurriculumPadLockSceneObject = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/DunmarrowLessons/PadLock");
		DunmarrowPadLockSceneObject = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/DunmarrowLessons/PadLock");
		MyLessonsTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/MyLessons").Get<global::EngineWidgets.TabControl>()!;
		LibraryTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Library").Get<global::EngineWidgets.TabControl>()!;
		LibraryPadLock = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Library/PadLock");
		// Support sits among the tabs but is bound as a button, so it is not handled through a
		// TabControl property like its neighbours.
		SupportButton = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Support").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SettingsTabControl = root1.Require("TP/TeacherDashboard/SideBar/TabButtons/Settings").Get<global::EngineWidgets.TabControl>()!;
		// The play lesson panel lies beside MainPanel and SideBar, not inside MainPanel with the
		// other screens.
		PlayLessonPanel = root1.Require("TP/TeacherDashboard/PlayLesson");
		// The blocker's image and button come from one node, which lies directly under TP and
		// outside TeacherDashboard. The spaces in the node name are part of the lookup.
		TPInputBlocker = root1.Require("TP/TP Input blocker").Get<global::GameEngine.UiImage>()!;
		TPInputBlockerButton = root1.Require("TP/TP Input blocker").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		HighlightOverlay = root1.Require("TP/HighlightOverlay");
		// Four rects, one for each screen edge, share the SlidingPanelContainer parent.
		TopOfScreenRect = root1.Require("TP/SlidingPanelContainer/TopOfScreen").Get<global::GameEngine.UiRect>()!;
		LeftOfScreenRect = root1.Require("TP/SlidingPanelContainer/LeftOfScreen").Get<global::GameEngine.UiRect>()!;
		RightOfScreenRect = root1.Require("TP/SlidingPanelContainer/RightOfScreen").Get<global::GameEngine.UiRect>()!;
		BottomOfScreenRect = root1.Require("TP/SlidingPanelContainer/BottomOfScreen").Get<global::GameEngine.UiRect>()!;
		// The banner also lies outside TeacherDashboard, so it is not part of the main panel or
		// the side bar.
		Banner = root1.Require("TP/Banner");
		ProfileButton = root1.Require("TP/Banner/ProfileButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The teacher and class labels are nested inside the profile button, so they share its
		// place in the hierarchy.
		TeacherName = root1.Require("TP/Banner/ProfileButton/TeacherName").Get<global::TeacherDashboardText>()!;
		ClassName = root1.Require("TP/Banner/ProfileButton/ClassName").Get<global::TeacherDashboardText>()!;
		// The image is on CharacterIcon, one level below the Icon node.
		ClassIcon = root1.Require("TP/Banner/ProfileButton/Icon/CharacterIcon").Get<global::GameEngine.UiImage>()!;
		// Distinct from HighlightOverlay: this is the rect of a separate sibling node under TP.
		HighlightContainerRectTransform = root1.Require("TP/HighlightContainer").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.Camera Camera { get; private set; }
	
	public global::GameEngine.UiCanvas Canvas { get; private set; }
	
	public global::GameEngine.UiRayCaster GraphicRaycaster { get; private set; }
	
	public global::GameEngine.SceneObject TopBar { get; private set; }
	
	public global::TeacherDashboardText TimeDisplay { get; private set; }
	
	public global::GameEngine.SceneObject BatteryBaseSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BatteryFillImage { get; private set; }
	
	/// <summary>
	/// Rect of the dashboard node that contains the main panel, the side bar and the play lesson
	/// panel.
	/// </summary>
	public global::GameEngine.UiRect TPRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject MainPanel { get; private set; }
	
	public global::GameEngine.UiImage BackgroundImage { get; private set; }
	
	public global::GameEngine.SceneObject HomePanel { get; private set; }
	
	public global::TeacherDashboardText WelcomeText { get; private set; }
	
	public global::GameEngine.SceneObject CurriculumSelectionPanel { get; private set; }
	
	public global::GameEngine.SceneObject UnitsPanel { get; private set; }
	
	public global::GameEngine.SceneObject LevelsPanel { get; private set; }
	
	public global::GameEngine.SceneObject StoryBooksPanel { get; private set; }
	
	public global::GameEngine.SceneObject LessonsPanel { get; private set; }
	
	/// <summary>
	/// Refers to the LevelLessons node.
	/// </summary>
	public global::GameEngine.SceneObject LevelPanel { get; private set; }
	
	public global::GameEngine.SceneObject DIYPanel { get; private set; }
	
	public global::GameEngine.SceneObject MyClassesPanel { get; private set; }
	
	public global::GameEngine.SceneObject InspectClassPanel { get; private set; }
	
	public global::GameEngine.SceneObject SupportPanel { get; private set; }
	
	public global::GameEngine.SceneObject LessonPreviewPanel { get; private set; }
	
	public global::GameEngine.SceneObject LibraryCategories { get; private set; }
	
	public global::GameEngine.SceneObject LibraryPanel { get; private set; }
	
	public global::GameEngine.SceneObject AdminPanel { get; private set; }
	
	public global::GameEngine.SceneObject SettingsSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject AlphabetPhonicsPanel { get; private set; }
	
	public global::GameEngine.SceneObject AlphabetPhonicsGroupPanel { get; private set; }
	
	public global::GameEngine.SceneObject AlphabetPhonicLessonsPanel { get; private set; }
	
	public global::GameEngine.SceneObject PopupsContainer { get; private set; }
	
	public global::TeacherDashboardText BreadCrumbLinks { get; private set; }
	
	public global::GameEngine.SceneObject LoadingIcon { get; private set; }
	
	public global::GameEngine.SceneObject SideBar { get; private set; }
	
	public global::TabGroup SideBarTabGroup { get; private set; }
	
	/// <summary>
	/// Tab control on the side bar's Logo node.
	/// </summary>
	public global::EngineWidgets.TabControl HomeTabControl { get; private set; }
	
	public global::EngineWidgets.TabControl AdminTabControl { get; private set; }
	
	public global::GameEngine.SceneObject AdminPadLock { get; private set; }
	
	public global::EngineWidgets.TabControl MyClassesTabControl { get; private set; }
	
	public global::GameEngine.SceneObject MyClassesPadLock { get; private set; }
	
	public global::EngineWidgets.TabControl DunmarrowLessonsTabControl { get; private set; }
	
	public global::TeacherDashboardText CurriculumSideBarText { get; private set; }
	
	public global::GameEngine.UiImage CurriculumImage { get; private set; }
	
	public global::GameEngine.SceneObject CurriculumPadLockSceneObject { get; private set; }
	
	/// <summary>
	/// Second name for the node behind CurriculumPadLockSceneObject.
	/// </summary>
	public global::GameEngine.SceneObject DunmarrowPadLockSceneObject { get; private set; }
	
	public global::EngineWidgets.TabControl MyLessonsTabControl { get; private set; }
	
	public global::EngineWidgets.TabControl LibraryTabControl { get; private set; }
	
	public global::GameEngine.SceneObject LibraryPadLock { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SupportButton { get; private set; }
	
	public global::EngineWidgets.TabControl SettingsTabControl { get; private set; }
	
	public global::GameEngine.SceneObject PlayLessonPanel { get; private set; }
	
	public global::GameEngine.UiImage TPInputBlocker { get; private set; }
	
	/// <summary>
	/// Button on the same node as TPInputBlocker, which holds only the image.
	/// </summary>
	public global::EngineWidgets.TeacherDashboardButton TPInputBlockerButton { get; private set; }
	
	public global::GameEngine.SceneObject HighlightOverlay { get; private set; }
	
	public global::GameEngine.UiRect TopOfScreenRect { get; private set; }
	
	public global::GameEngine.UiRect LeftOfScreenRect { get; private set; }
	
	public global::GameEngine.UiRect RightOfScreenRect { get; private set; }
	
	public global::GameEngine.UiRect BottomOfScreenRect { get; private set; }
	
	public global::GameEngine.SceneObject Banner { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ProfileButton { get; private set; }
	
	public global::TeacherDashboardText TeacherName { get; private set; }
	
	public global::TeacherDashboardText ClassName { get; private set; }
	
	public global::GameEngine.UiImage ClassIcon { get; private set; }
	
	public global::GameEngine.UiRect HighlightContainerRectTransform { get; private set; }
}
