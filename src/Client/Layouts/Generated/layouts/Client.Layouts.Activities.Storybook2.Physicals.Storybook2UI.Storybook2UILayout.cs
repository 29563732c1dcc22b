///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI.Storybook2UILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI;

/// <summary>
/// Binds the storybook reader's interface by looking up objects under one root and exposing their
/// components as properties. Two branches are used: "RenderTextureCanvas", which holds the pages,
/// page text and playback controls, and "ButtonsLayoutGroup", which holds the fullscreen, quit and
/// overview buttons. All lookups run in the constructor, and nothing here changes the objects or
/// attaches handlers, so behaviour is left to whoever holds the layout. Paths are plain strings
/// relative to root, so a change in the hierarchy must be repeated here.
/// </summary>
public class Storybook2UILayout
{
	/// <summary>
	/// Construct this after the whole hierarchy exists under root, because every path is resolved
	/// at once and none is retried later.
	/// </summary>
	public Storybook2UILayout(global::GameEngine.SceneObject root)
	{
		RenderTextureCanvasRectTransform = root.Require("RenderTextureCanvas").Get<global::GameEngine.UiRect>()!;
		// Most of the canvas paths below pass through "Fitter", so renaming or moving that object
		// affects nearly all of them.
		FitterRectTransform = root.Require("RenderTextureCanvas/Fitter").Get<global::GameEngine.UiRect>()!;
		// Second component from the same object as the line above: the rect gives its geometry,
		// the fitter its aspect ratio control.
		FitterAspectRatioFitter = root.Require("RenderTextureCanvas/Fitter").Get<global::GameEngine.UiAspectFitter>()!;
		TitlePageRectTransform = root.Require("RenderTextureCanvas/Fitter/TitlePage").Get<global::GameEngine.UiRect>()!;
		// Same object as TitlePageRectTransform, so changing the rect moves or resizes this image.
		TitlePage = root.Require("RenderTextureCanvas/Fitter/TitlePage").Get<global::GameEngine.UiImage>()!;
		SpreadImage = root.Require("RenderTextureCanvas/Fitter/Spread").Get<global::GameEngine.UiImage>()!;
		BottomContainerRectTransform = root.Require("RenderTextureCanvas/Fitter/BottomContainer").Get<global::GameEngine.UiRect>()!;
		// Keeps the scene object rather than a component, which lets a caller act on "Bottom" as a
		// whole, including the two curl objects nested in it.
		BottomSceneObject = root.Require("RenderTextureCanvas/Fitter/BottomContainer/Bottom");
		FakeCurlRightRectTransform = root.Require("RenderTextureCanvas/Fitter/BottomContainer/Bottom/FakeCurlRight").Get<global::GameEngine.UiRect>()!;
		FakeCurlLeftRectTransform = root.Require("RenderTextureCanvas/Fitter/BottomContainer/Bottom/FakeCurlLeft").Get<global::GameEngine.UiRect>()!;
		// The left and right page texts sit in separate containers under "HorizontalFitter",
		// beside "Bottom" rather than inside it, so acting on BottomSceneObject does not reach
		// them.
		TextLeftTeacherDashboardText = root.Require("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/LeftContainer/TextLeft").Get<global::TeacherDashboardText>()!;
		// Read from the same object as the text above, so handler and text stay paired; the right
		// side repeats the pattern.
		TextLeftClickHandler = root.Require("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/LeftContainer/TextLeft").Get<global::Client.TeacherPlatform.TextClickHandler>()!;
		TextRightTeacherDashboardText = root.Require("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/RightContainer/TextRight").Get<global::TeacherDashboardText>()!;
		TextRightClickHandler = root.Require("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/RightContainer/TextRight").Get<global::Client.TeacherPlatform.TextClickHandler>()!;
		AutoPlayButton = root.Require("RenderTextureCanvas/Fitter/AutoPlayButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Pause and play are children of the auto-play button and are kept as scene objects, so
		// each can be handled separately from the button.
		PauseIcon = root.Require("RenderTextureCanvas/Fitter/AutoPlayButton/Pause");
		PlayIcon = root.Require("RenderTextureCanvas/Fitter/AutoPlayButton/Play");
		LeftButton = root.Require("RenderTextureCanvas/Fitter/TopContainer/LeftButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		RightButton = root.Require("RenderTextureCanvas/Fitter/TopContainer/RightButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TitleAudioButton = root.Require("RenderTextureCanvas/Fitter/TopContainer/TitleAudioButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// From here on the paths start at "ButtonsLayoutGroup", outside the canvas branch, so
		// changes to RenderTextureCanvasRectTransform do not act on these buttons through
		// parenting.
		EnterFullscreenButton = root.Require("ButtonsLayoutGroup/EnterFullscreen").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ExitFullscreenButton = root.Require("ButtonsLayoutGroup/ExitFullscreen").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		QuitButton = root.Require("ButtonsLayoutGroup/Quit").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PageOverviewButton = root.Require("ButtonsLayoutGroup/Overview").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The page text is nested in the overview button, so it follows that button's object.
		PageOverviewText = root.Require("ButtonsLayoutGroup/Overview/PageText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect RenderTextureCanvasRectTransform { get; private set; }
	
	public global::GameEngine.UiRect FitterRectTransform { get; private set; }
	
	public global::GameEngine.UiAspectFitter FitterAspectRatioFitter { get; private set; }
	
	public global::GameEngine.UiRect TitlePageRectTransform { get; private set; }
	
	public global::GameEngine.UiImage TitlePage { get; private set; }
	
	public global::GameEngine.UiImage SpreadImage { get; private set; }
	
	public global::GameEngine.UiRect BottomContainerRectTransform { get; private set; }
	
	/// <summary>
	/// Parent of both FakeCurl rects, and itself a child of the object behind
	/// BottomContainerRectTransform.
	/// </summary>
	public global::GameEngine.SceneObject BottomSceneObject { get; private set; }
	
	public global::GameEngine.UiRect FakeCurlRightRectTransform { get; private set; }
	
	public global::GameEngine.UiRect FakeCurlLeftRectTransform { get; private set; }
	
	public global::TeacherDashboardText TextLeftTeacherDashboardText { get; private set; }
	
	public global::Client.TeacherPlatform.TextClickHandler TextLeftClickHandler { get; private set; }
	
	public global::TeacherDashboardText TextRightTeacherDashboardText { get; private set; }
	
	public global::Client.TeacherPlatform.TextClickHandler TextRightClickHandler { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton AutoPlayButton { get; private set; }
	
	public global::GameEngine.SceneObject PauseIcon { get; private set; }
	
	public global::GameEngine.SceneObject PlayIcon { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LeftButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton RightButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton TitleAudioButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnterFullscreenButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ExitFullscreenButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton QuitButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PageOverviewButton { get; private set; }
	
	public global::TeacherDashboardText PageOverviewText { get; private set; }
}
