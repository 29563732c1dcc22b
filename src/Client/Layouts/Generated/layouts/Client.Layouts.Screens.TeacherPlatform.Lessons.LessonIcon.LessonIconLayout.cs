///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.LessonIcon.LessonIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.LessonIcon;

/// <summary>
/// Collects the parts of a lesson tile so that the code driving it can set its texts and images and
/// attach handlers to its buttons. The constructor reads the column component from the root and
/// finds the rest by child path, storing components where one is needed and bare scene objects
/// where the node itself is the target. It sets no initial state: which badges, stars or buttons
/// are visible is left to the caller.
/// </summary>
public class LessonIconLayout
{
	public LessonIconLayout(global::GameEngine.SceneObject root)
	{
		// Read from the root itself, so the object passed in must carry the UiColumn component.
		LessonIconVerticalLayoutGroup = root.Get<global::GameEngine.UiColumn>()!;
		PadLockSceneObject = root.Require("PadLock");
		// The property name speaks of a canvas renderer, but the component fetched from Overlay is
		// a UiTint.
		OverlayCanvasRenderer = root.Require("Overlay").Get<global::GameEngine.UiTint>()!;
		// The node is called Crest in the scene although the property is WrenfoldIcon; search for
		// the path string, not the property name, when editing the scene.
		WrenfoldIcon = root.Require("Crest").Get<global::GameEngine.UiImage>()!;
		MyLessonIcon = root.Require("MyLessonIcon").Get<global::GameEngine.UiImage>()!;
		StarIconOnImage = root.Require("StarIconOn").Get<global::GameEngine.UiImage>()!;
		DeleteButton = root.Require("DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The icon is a child of the delete button, so its image can be changed separately from
		// the button component.
		DeleteIconImage = root.Require("DeleteButton/Icon").Get<global::GameEngine.UiImage>()!;
		CopyButton = root.Require("CopyButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LevelText = root.Require("LevelText").Get<global::TeacherDashboardText>()!;
		LessonName = root.Require("LessonName").Get<global::TeacherDashboardText>()!;
		LessonType = root.Require("LessonType").Get<global::TeacherDashboardText>()!;
		DurationText = root.Require("DurationText").Get<global::TeacherDashboardText>()!;
		// Preview and start sit inside ButtonRow, unlike delete, copy and edit, which are direct
		// children of the root.
		PreviewButton = root.Require("ButtonRow/PreviewButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartButton = root.Require("ButtonRow/StartButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The same StarIconOff node is bound twice, here as an object and on the next line as its
		// image, so changes through either property reach one node. StarIconOn is bound as an
		// image only.
		StarOffIconSceneObject = root.Require("StarIconOff");
		StarIconOffImage = root.Require("StarIconOff").Get<global::GameEngine.UiImage>()!;
		DoneSceneObject = root.Require("Done");
	}
	
	public global::GameEngine.UiColumn LessonIconVerticalLayoutGroup { get; private set; }
	
	public global::GameEngine.SceneObject PadLockSceneObject { get; private set; }
	
	public global::GameEngine.UiTint OverlayCanvasRenderer { get; private set; }
	
	public global::GameEngine.UiImage WrenfoldIcon { get; private set; }
	
	public global::GameEngine.UiImage MyLessonIcon { get; private set; }
	
	public global::GameEngine.UiImage StarIconOnImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
	
	public global::GameEngine.UiImage DeleteIconImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CopyButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
	
	public global::TeacherDashboardText LevelText { get; private set; }
	
	public global::TeacherDashboardText LessonName { get; private set; }
	
	public global::TeacherDashboardText LessonType { get; private set; }
	
	public global::TeacherDashboardText DurationText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PreviewButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartButton { get; private set; }
	
	public global::GameEngine.SceneObject StarOffIconSceneObject { get; private set; }
	
	public global::GameEngine.UiImage StarIconOffImage { get; private set; }
	
	public global::GameEngine.SceneObject DoneSceneObject { get; private set; }
}
