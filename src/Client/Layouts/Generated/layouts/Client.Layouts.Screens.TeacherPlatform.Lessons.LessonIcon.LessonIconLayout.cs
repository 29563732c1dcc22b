///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Lessons.LessonIcon.LessonIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Lessons.LessonIcon;

public class LessonIconLayout
{
	public LessonIconLayout(global::GameEngine.SceneObject root)
	{
		LessonIconVerticalLayoutGroup = root.Get<global::GameEngine.UiColumn>()!;
		PadLockSceneObject = root.Find("PadLock")!;
		OverlayCanvasRenderer = root.Find("Overlay")!.Get<global::GameEngine.UiTint>()!;
		WrenfoldIcon = root.Find("Crest")!.Get<global::GameEngine.UiImage>()!;
		MyLessonIcon = root.Find("MyLessonIcon")!.Get<global::GameEngine.UiImage>()!;
		StarIconOnImage = root.Find("StarIconOn")!.Get<global::GameEngine.UiImage>()!;
		DeleteButton = root.Find("DeleteButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		DeleteIconImage = root.Find("DeleteButton/Icon")!.Get<global::GameEngine.UiImage>()!;
		CopyButton = root.Find("CopyButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EditButton = root.Find("EditButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LevelText = root.Find("LevelText")!.Get<global::TeacherDashboardText>()!;
		LessonName = root.Find("LessonName")!.Get<global::TeacherDashboardText>()!;
		LessonType = root.Find("LessonType")!.Get<global::TeacherDashboardText>()!;
		DurationText = root.Find("DurationText")!.Get<global::TeacherDashboardText>()!;
		PreviewButton = root.Find("ButtonRow/PreviewButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StartButton = root.Find("ButtonRow/StartButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		StarOffIconSceneObject = root.Find("StarIconOff")!;
		StarIconOffImage = root.Find("StarIconOff")!.Get<global::GameEngine.UiImage>()!;
		DoneSceneObject = root.Find("Done")!;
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
