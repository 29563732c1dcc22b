///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.SplashScreen.SplashScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.SplashScreen;

/// <summary>
/// Resolves the title, button and three letter texts of a splash screen. Everything is found by
/// path from the root in the constructor, and all five paths start at "Modal".
/// </summary>
public class SplashScreenLayout
{
	public SplashScreenLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		Button = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The property number matches the box number: LetterText1 reads Box1, LetterText2 reads
		// Box2 and LetterText3 reads Box3. The three are separate properties, so a fourth box
		// needs its own lookup and property.
		LetterText1 = root.Require("Modal/Overview/Box1/Text").Get<global::GameEngine.UiText>()!;
		LetterText2 = root.Require("Modal/Overview/Box2/Text").Get<global::GameEngine.UiText>()!;
		LetterText3 = root.Require("Modal/Overview/Box3/Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiText LetterText1 { get; private set; }
	
	public global::GameEngine.UiText LetterText2 { get; private set; }
	
	public global::GameEngine.UiText LetterText3 { get; private set; }
}
