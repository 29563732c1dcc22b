///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview.LessonPreviewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.LessonPreview;

public class LessonPreviewLayout
{
	public LessonPreviewLayout(global::GameEngine.SceneObject root)
	{
		HeaderRectTransform = root.Find("Header")!.Get<global::GameEngine.UiRect>()!;
		HeaderImage = root.Find("Header")!.Get<global::GameEngine.UiImage>()!;
		UnitIconImage = root.Find("ParentPanel/UnitIcon")!.Get<global::GameEngine.UiImage>()!;
		InfoText = root.Find("ParentPanel/InfoText")!.Get<global::TeacherDashboardText>()!;
		LessonName = root.Find("ParentPanel/Title/Layout/LessonName")!.Get<global::TeacherDashboardText>()!;
		HiddenForPrintContainer = root.Find("ParentPanel/HiddenForPrint")!;
		HiddenForPrintRectTransform = root.Find("ParentPanel/HiddenForPrint")!.Get<global::GameEngine.UiRect>()!;
		PadlockSceneObject = root.Find("ParentPanel/HiddenForPrint/Padlock")!;
		LessonButtonRectTransform = root.Find("ParentPanel/HiddenForPrint/LessonButton")!.Get<global::GameEngine.UiRect>()!;
		LessonButton = root.Find("ParentPanel/HiddenForPrint/LessonButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		IconImage = root.Find("ParentPanel/HiddenForPrint/LessonButton/Icon")!.Get<global::GameEngine.UiImage>()!;
		CopyButtonRectTransform = root.Find("ParentPanel/HiddenForPrint/CopyButton")!.Get<global::GameEngine.UiRect>()!;
		CopyButton = root.Find("ParentPanel/HiddenForPrint/CopyButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Find("ParentPanel/HiddenForPrint/EditButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StarOffImage = root.Find("ParentPanel/HiddenForPrint/StarOff")!.Get<global::GameEngine.UiImage>()!;
		StarOnImage = root.Find("ParentPanel/HiddenForPrint/StarOn")!.Get<global::GameEngine.UiImage>()!;
		CollapseButton = root.Find("ParentPanel/HiddenForPrint/CollapseButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ExpandButton = root.Find("ParentPanel/HiddenForPrint/ExpandButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ExpandPlayButton = root.Find("ParentPanel/HiddenForPrint/StartExpand")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SubMenuRectTransform = root.Find("ParentPanel/HiddenForPrint/StartExpand/SubMenu")!.Get<global::GameEngine.UiRect>()!;
		PrintButton = root.Find("ParentPanel/HiddenForPrint/StartExpand/SubMenu/PrintButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SyncButton = root.Find("ParentPanel/HiddenForPrint/StartExpand/SubMenu/SyncButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartButton = root.Find("ParentPanel/HiddenForPrint/StartButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		BackButton = root.Find("ParentPanel/HiddenForPrint/BackArrow")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ScrollViewMask = root.Find("ParentPanel/ScrollView")!.Get<global::GameEngine.UiMask>()!;
		ScrollView = root.Find("ParentPanel/ScrollView")!.Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		LessonsIconGroup = root.Find("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup")!;
		ChecklistSceneObject = root.Find("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist")!;
		TextListOneTeacherDashboardText = root.Find("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/LayoutGroup/TextListOne")!.Get<global::TeacherDashboardText>()!;
		FlashcardsSceneObject = root.Find("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/Flashcards")!;
		FlashcardsButton = root.Find("ParentPanel/ScrollView/Viewport_Don'tModify/IconGroup/Checklist/Flashcards")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
