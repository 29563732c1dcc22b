///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLesson.PlayLessonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLesson;

/// <summary>
/// Binds the lesson playing screen to typed properties, with the root kept as the container. The
/// constructor resolves the activity display, the load screen, the info bar, the end screen, the
/// popup container, the dashboard loading icon and a debug text. These are separate branches under
/// the root, and this class sets no visibility, so the code holding it must decide which of them
/// are shown.
/// </summary>
public class PlayLessonLayout
{
	public PlayLessonLayout(global::GameEngine.SceneObject root)
	{
		PlayLessonContainer = root;
		ActivityDisplayRawImage = root.Require("ActivityDisplay").Get<global::GameEngine.UiPicture>()!;
		// The second picture is a child of the first, as are ComplexParent and LiveText below;
		// moving or renaming ActivityDisplay in the scene affects all four lookups.
		ActivityDisplayRawImage2 = root.Require("ActivityDisplay/ActivityDisplay2").Get<global::GameEngine.UiPicture>()!;
		ComplexParentSceneObject = root.Require("ActivityDisplay/ComplexParent");
		LiveText = root.Require("ActivityDisplay/LiveText").Get<global::GameEngine.UiText>()!;
		// The scene name is LoadScreen. This object is distinct from LoadingIconDashboard, which
		// is bound further down.
		LoadingScreen = root.Require("LoadScreen");
		ActivityInfoBar = root.Require("ActivityInfoBar");
		EndScreenSceneObject = root.Require("EndScreen");
		// The return button belongs to the end screen's branch, so it goes away if that branch is
		// removed.
		ReturnButton = root.Require("EndScreen/ButtonHolder/ReturnButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ReturnButtonText = root.Require("EndScreen/ButtonHolder/ReturnButton/Text").Get<global::TeacherDashboardText>()!;
		PopupsContainer = root.Require("Popups");
		LoadingIconDashboardSceneObject = root.Require("LoadingIconDashboard");
		LogoBackImage = root.Require("LoadingIconDashboard/LogoBack").Get<global::GameEngine.UiImage>()!;
		// This and LiveText are plain UiText components, whereas ReturnButtonText is a
		// TeacherDashboardText.
		DebugDisplay = root.Require("DebugDisplay").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.SceneObject PlayLessonContainer { get; private set; }
	
	public global::GameEngine.UiPicture ActivityDisplayRawImage { get; private set; }
	
	public global::GameEngine.UiPicture ActivityDisplayRawImage2 { get; private set; }
	
	public global::GameEngine.SceneObject ComplexParentSceneObject { get; private set; }
	
	public global::GameEngine.UiText LiveText { get; private set; }
	
	public global::GameEngine.SceneObject LoadingScreen { get; private set; }
	
	public global::GameEngine.SceneObject ActivityInfoBar { get; private set; }
	
	public global::GameEngine.SceneObject EndScreenSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ReturnButton { get; private set; }
	
	public global::TeacherDashboardText ReturnButtonText { get; private set; }
	
	public global::GameEngine.SceneObject PopupsContainer { get; private set; }
	
	public global::GameEngine.SceneObject LoadingIconDashboardSceneObject { get; private set; }
	
	public global::GameEngine.UiImage LogoBackImage { get; private set; }
	
	public global::GameEngine.UiText DebugDisplay { get; private set; }
}
