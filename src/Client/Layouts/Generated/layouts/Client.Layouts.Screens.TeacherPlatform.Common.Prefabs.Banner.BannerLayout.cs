///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Banner.BannerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.Banner;

public class BannerLayout
{
	public BannerLayout(global::GameEngine.SceneObject root)
	{
		ProfileButton = root.Require("ProfileButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TeacherName = root.Require("ProfileButton/TeacherName").Get<global::TeacherDashboardText>()!;
		ClassName = root.Require("ProfileButton/ClassName").Get<global::TeacherDashboardText>()!;
		CharacterIcon = root.Require("ProfileButton/Icon/CharacterIcon").Get<global::GameEngine.UiImage>()!;
		LogoImage = root.Require("Logo").Get<global::GameEngine.UiImage>()!;
		LanguageHolderSceneObject = root.Require("SystemOptions/LanguageHolder");
		LanguageButtonHolderSceneObject = root.Require("SystemOptions/LanguageHolder/LanguageButtonHolder");
		MinimizeButton = root.Require("SystemOptions/Minimize").Get<global::GameEngine.UiButton>()!;
		CoverRealElementsSceneObject = root.Require("CoverRealElements");
		CoverRealElementsImage = root.Require("CoverRealElements").Get<global::GameEngine.UiImage>()!;
		WelcomeAnimationSceneObject = root.Require("WelcomeLogo");
		WelcomeLogoImage = root.Require("WelcomeLogo").Get<global::GameEngine.UiImage>()!;
		WelcomeLogoAnimator = root.Require("WelcomeLogo").Get<global::GameEngine.Animator>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton ProfileButton { get; private set; }
	
	public global::TeacherDashboardText TeacherName { get; private set; }
	
	public global::TeacherDashboardText ClassName { get; private set; }
	
	public global::GameEngine.UiImage CharacterIcon { get; private set; }
	
	public global::GameEngine.UiImage LogoImage { get; private set; }
	
	public global::GameEngine.SceneObject LanguageHolderSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject LanguageButtonHolderSceneObject { get; private set; }
	
	public global::GameEngine.UiButton MinimizeButton { get; private set; }
	
	public global::GameEngine.SceneObject CoverRealElementsSceneObject { get; private set; }
	
	public global::GameEngine.UiImage CoverRealElementsImage { get; private set; }
	
	public global::GameEngine.SceneObject WelcomeAnimationSceneObject { get; private set; }
	
	public global::GameEngine.UiImage WelcomeLogoImage { get; private set; }
	
	public global::GameEngine.Animator WelcomeLogoAnimator { get; private set; }
}
