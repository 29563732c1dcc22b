///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview.LessonPreviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;

/// <summary>
/// Binds the lesson preview screen, from its header and lesson details to its action buttons and
/// the scrolling list of icons. The constructor resolves fixed paths from the root and stores the
/// results in properties that are not reassigned afterwards. Beneath ParentPanel the tree splits in
/// two: HiddenForPrint groups the buttons, stars and padlock, while the unit icon, info text,
/// lesson name and scroll view lie outside it. Several nodes are bound more than once under
/// different types, so a caller can move a node through its rectangle and use its button or image
/// through another property.
/// </summary>
public class LessonPreviewLayout
{
	public LessonPreviewLayout(global::GameEngine.SceneObject root)
	{
		// Header supplies two components, its rectangle here and its image on the next line, so
		// the node must carry both.
		HeaderRectTransform = root.Require("Header").Get<global::GameEngine.UiRect>()!;
		HeaderImage = root.Require("Header").Get<global::GameEngine.UiImage>()!;
		UnitIconImage = root.Require("ParentPanel/UnitIcon").Get<global::GameEngine.UiImage>()!;
		InfoText = root.Require("ParentPanel/InfoText").Get<global::TeacherDashboardText>()!;
		LessonName = root.Require("ParentPanel/Title/Layout/LessonName").Get<global::TeacherDashboardText>()!;
		// Holds the controls whose paths run through HiddenForPrint as one object, so they can be
		// handled together. A control moved out of this container in the scene needs a new path
		// here and no longer belongs to the group.
		HiddenForPrintContainer = root.Require("ParentPanel/HiddenForPrint");
		HiddenForPrintRectTransform = root.Require("ParentPanel/HiddenForPrint").Get<global::GameEngine.UiRect>()!;
		PadlockSceneObject = root.Require("ParentPanel/HiddenForPrint/Padlock");
		// The rectangle and the button come from the same LessonButton node; CopyButton is paired
		// in the same way, whereas EditButton is bound as a button only.
		LessonButtonRectTransform = root.Require("ParentPanel/HiddenForPrint/LessonButton").Get<global::GameEngine.UiRect>()!;
		LessonButton = root.Require("ParentPanel/HiddenForPrint/LessonButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		IconImage = root.Require("ParentPanel/HiddenForPrint/LessonButton/Icon").Get<global::GameEngine.UiImage>()!;
		CopyButtonRectTransform = root.Require("ParentPanel/HiddenForPrint/CopyButton").Get<global::GameEngine.UiRect>()!;
		CopyButton = root.Require("ParentPanel/HiddenForPrint/CopyButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Require("ParentPanel/HiddenForPrint/EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StarOffImage = root.Require("ParentPanel/HiddenForPrint/StarOff").Get<global::GameEngine.UiImage>()!;
		StarOnImage = root.Require("ParentPanel/HiddenForPrint/StarOn").Get<global::GameEngine.UiImage>()!;
		CollapseButton = root.Require("ParentPanel/HiddenForPrint/CollapseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ExpandButton = root.Require("ParentPanel/HiddenForPrint/ExpandButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The node is StartExpand, while the property is ExpandPlayButton. It is separate from
		// ExpandButton above and from StartButton below, which have nodes of their own.
		ExpandPlayButton = root.Require("ParentPanel/HiddenForPrint/StartExpand").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// SubMenu is a child of the StartExpand button, and the print and sync buttons are
		// children of SubMenu, so renaming StartExpand breaks four lookups in this constructor.
		SubMenuRectTransform = root.Require("ParentPanel/HiddenForPrint/StartExpand/SubMenu").Get<global::GameEngine.UiRect>()!;
		PrintButton = root.Require("ParentPanel/HiddenForPrint/StartExpand/SubMenu/PrintButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SyncButton = root.Require("ParentPanel/HiddenForPrint/StartExpand/SubMenu/SyncButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartButton = root.Require("ParentPanel/HiddenForPrint/StartButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Bound from a node named BackArrow, so a search of the scene for BackButton will not find
		// it.
		BackButton = root.Require("ParentPanel/HiddenForPrint/BackArrow").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The mask and the scroll component share the ScrollView node, which lets the clipping be
		// controlled apart from the scrolling.
		ScrollViewMask = root.Require("ParentPanel/ScrollView").Get<global::GameEngine.UiMask>()!;
		ScrollView = root.Require("ParentPanel/ScrollView").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// The viewport's name, including the underscore and the apostrophe, is part of the lookup
		// string. Renaming that node would break this path and the four that follow.
		LessonsIconGroup = root.Require("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup");
		// The checklist lives inside the icon group, so code that clears or reorders the group's
		// children has to take this node into account.
		ChecklistSceneObject = root.Require("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist");
		// Below Checklist, the path LayoutGroup/TextListOne is the same as the one ChecklistLayout
		// uses from its own root; TextListTwo is not bound here.
		TextListOneTeacherDashboardText = root.Require("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/LayoutGroup/TextListOne").Get<global::TeacherDashboardText>()!;
		// Flashcards is exposed as an object and, on the next line, as a button, giving separate
		// handles on the node and on its click behaviour.
		FlashcardsSceneObject = root.Require("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/Flashcards");
		FlashcardsButton = root.Require("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/Flashcards").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect HeaderRectTransform { get; private set; }
	
	public global::GameEngine.UiImage HeaderImage { get; private set; }
	
	public global::GameEngine.UiImage UnitIconImage { get; private set; }
	
	public global::TeacherDashboardText InfoText { get; private set; }
	
	public global::TeacherDashboardText LessonName { get; private set; }
	
	public global::GameEngine.SceneObject HiddenForPrintContainer { get; private set; }
	
	public global::GameEngine.UiRect HiddenForPrintRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject PadlockSceneObject { get; private set; }
	
	public global::GameEngine.UiRect LessonButtonRectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LessonButton { get; private set; }
	
	public global::GameEngine.UiImage IconImage { get; private set; }
	
	public global::GameEngine.UiRect CopyButtonRectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CopyButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
	
	public global::GameEngine.UiImage StarOffImage { get; private set; }
	
	public global::GameEngine.UiImage StarOnImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CollapseButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ExpandButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ExpandPlayButton { get; private set; }
	
	public global::GameEngine.UiRect SubMenuRectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PrintButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SyncButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton BackButton { get; private set; }
	
	public global::GameEngine.UiMask ScrollViewMask { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollView { get; private set; }
	
	public global::GameEngine.SceneObject LessonsIconGroup { get; private set; }
	
	public global::GameEngine.SceneObject ChecklistSceneObject { get; private set; }
	
	public global::TeacherDashboardText TextListOneTeacherDashboardText { get; private set; }
	
	public global::GameEngine.SceneObject FlashcardsSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton FlashcardsButton { get; private set; }
}
