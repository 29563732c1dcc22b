///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI.Storybook2UILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.Storybook2UI;

public class Storybook2UILayout
{
	public Storybook2UILayout(global::GameEngine.SceneObject root)
	{
		RenderTextureCanvasRectTransform = root.Find("RenderTextureCanvas")!.Get<global::GameEngine.UiRect>()!;
		FitterRectTransform = root.Find("RenderTextureCanvas/Fitter")!.Get<global::GameEngine.UiRect>()!;
		FitterAspectRatioFitter = root.Find("RenderTextureCanvas/Fitter")!.Get<global::GameEngine.UiAspectFitter>()!;
		TitlePageRectTransform = root.Find("RenderTextureCanvas/Fitter/TitlePage")!.Get<global::GameEngine.UiRect>()!;
		TitlePage = root.Find("RenderTextureCanvas/Fitter/TitlePage")!.Get<global::GameEngine.UiImage>()!;
		SpreadImage = root.Find("RenderTextureCanvas/Fitter/Spread")!.Get<global::GameEngine.UiImage>()!;
		BottomContainerRectTransform = root.Find("RenderTextureCanvas/Fitter/BottomContainer")!.Get<global::GameEngine.UiRect>()!;
		BottomSceneObject = root.Find("RenderTextureCanvas/Fitter/BottomContainer/Bottom")!;
		FakeCurlRightRectTransform = root.Find("RenderTextureCanvas/Fitter/BottomContainer/Bottom/FakeCurlRight")!.Get<global::GameEngine.UiRect>()!;
		FakeCurlLeftRectTransform = root.Find("RenderTextureCanvas/Fitter/BottomContainer/Bottom/FakeCurlLeft")!.Get<global::GameEngine.UiRect>()!;
		TextLeftTeacherDashboardText = root.Find("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/LeftContainer/TextLeft")!.Get<global::TeacherDashboardText>()!;
		TextLeftClickHandler = root.Find("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/LeftContainer/TextLeft")!.Get<global::Client.TeacherPlatform.TextClickHandler>()!;
		TextRightTeacherDashboardText = root.Find("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/RightContainer/TextRight")!.Get<global::TeacherDashboardText>()!;
		TextRightClickHandler = root.Find("RenderTextureCanvas/Fitter/BottomContainer/HorizontalFitter/RightContainer/TextRight")!.Get<global::Client.TeacherPlatform.TextClickHandler>()!;
		AutoPlayButton = root.Find("RenderTextureCanvas/Fitter/AutoPlayButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PauseIcon = root.Find("RenderTextureCanvas/Fitter/AutoPlayButton/Pause")!;
		PlayIcon = root.Find("RenderTextureCanvas/Fitter/AutoPlayButton/Play")!;
		LeftButton = root.Find("RenderTextureCanvas/Fitter/TopContainer/LeftButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		RightButton = root.Find("RenderTextureCanvas/Fitter/TopContainer/RightButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TitleAudioButton = root.Find("RenderTextureCanvas/Fitter/TopContainer/TitleAudioButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EnterFullscreenButton = root.Find("ButtonsLayoutGroup/EnterFullscreen")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ExitFullscreenButton = root.Find("ButtonsLayoutGroup/ExitFullscreen")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		QuitButton = root.Find("ButtonsLayoutGroup/Quit")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PageOverviewButton = root.Find("ButtonsLayoutGroup/Overview")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		PageOverviewText = root.Find("ButtonsLayoutGroup/Overview/PageText")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect RenderTextureCanvasRectTransform { get; private set; }
	
	public global::GameEngine.UiRect FitterRectTransform { get; private set; }
	
	public global::GameEngine.UiAspectFitter FitterAspectRatioFitter { get; private set; }
	
	public global::GameEngine.UiRect TitlePageRectTransform { get; private set; }
	
	public global::GameEngine.UiImage TitlePage { get; private set; }
	
	public global::GameEngine.UiImage SpreadImage { get; private set; }
	
	public global::GameEngine.UiRect BottomContainerRectTransform { get; private set; }
	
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
