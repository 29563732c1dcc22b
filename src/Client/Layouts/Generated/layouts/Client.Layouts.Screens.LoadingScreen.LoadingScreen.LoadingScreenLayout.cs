///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoadingScreen.LoadingScreen.LoadingScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoadingScreen.LoadingScreen;

public class LoadingScreenLayout
{
	public LoadingScreenLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		BGImage = root.Get<global::GameEngine.UiImage>()!;
		LogoContentSceneObject = root.Find("LogoContent")!;
		WelcomeText = root.Find("LogoContent/Header1")!.Get<global::TeacherDashboardText>()!;
		SubHeaderText = root.Find("LogoContent/Header2")!.Get<global::TeacherDashboardText>()!;
		LoadingContentSceneObject = root.Find("LoadingContent")!;
		MiniWorldSceneObject = root.Find("LoadingContent/MiniWorld")!;
		LogoSceneObject = root.Find("LoadingContent/Logo")!;
		LogoImage = root.Find("LoadingContent/Logo")!.Get<global::GameEngine.UiImage>()!;
		TopText = root.Find("LoadingContent/TopText")!.Get<global::TeacherDashboardText>()!;
		BottomText = root.Find("LoadingContent/BottomText")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiImage BGImage { get; private set; }
	
	public global::GameEngine.SceneObject LogoContentSceneObject { get; private set; }
	
	public global::TeacherDashboardText WelcomeText { get; private set; }
	
	public global::TeacherDashboardText SubHeaderText { get; private set; }
	
	public global::GameEngine.SceneObject LoadingContentSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MiniWorldSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject LogoSceneObject { get; private set; }
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::TeacherDashboardText TopText { get; private set; }
	
	public global::TeacherDashboardText BottomText { get; private set; }
}
