///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LoadingScreen.LoadingScreen.LoadingScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LoadingScreen.LoadingScreen;

/// <summary>
/// Gathers the loading screen's objects and components into typed properties, so callers need no
/// path strings of their own. The constructor does every lookup once: Get reads components on the
/// root itself, and Require takes a slash-separated path to a descendant. Nothing writes the
/// properties after construction, so an instance stays tied to the root it was built from.
/// </summary>
public class LoadingScreenLayout
{
	public LoadingScreenLayout(global::GameEngine.SceneObject root)
	{
		// The ! works at compile time only: it silences the nullable warning and adds no check, so
		// a null from Get would be stored in a property typed as non-null.
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		BGImage = root.Get<global::GameEngine.UiImage>()!;
		LogoContentSceneObject = root.Require("LogoContent");
		// Property and object names differ here: Header1 supplies WelcomeText and Header2 supplies
		// SubHeaderText, so search for the path when changing the scene tree.
		WelcomeText = root.Require("LogoContent/Header1").Get<global::TeacherDashboardText>()!;
		SubHeaderText = root.Require("LogoContent/Header2").Get<global::TeacherDashboardText>()!;
		LoadingContentSceneObject = root.Require("LoadingContent");
		MiniWorldSceneObject = root.Require("LoadingContent/MiniWorld");
		LogoSceneObject = root.Require("LoadingContent/Logo");
		LogoImage = root.Require("LoadingContent/Logo").Get<global::GameEngine.UiImage>()!;
		TopText = root.Require("LoadingContent/TopText").Get<global::TeacherDashboardText>()!;
		BottomText = root.Require("LoadingContent/BottomText").Get<global::TeacherDashboardText>()!;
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
