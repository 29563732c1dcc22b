///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.SplashScreen.SplashScreenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.SplashScreen;

/// <summary>
/// Looks up the title, button and four sample block elements of a splash screen under its "Modal"
/// child, and holds them as typed references. The lookups run once in the constructor, so the
/// object hierarchy must exist before this is built.
/// </summary>
public class SplashScreenLayout
{
	public SplashScreenLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		Button = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		BlockLetter = root.Require("Modal/Overview/\u0e3aBlock/Text").Get<global::GameEngine.UiText>()!;
		// Property numbers trail the object numbers by one: BlockImage1 comes from "Block (2)",
		// BlockImage2 from "(3)" and BlockImage3 from "(4)".
		BlockImage1 = root.Require("Modal/Overview/\u0e3aBlock (2)/Image").Get<global::GameEngine.UiImage>()!;
		BlockImage2 = root.Require("Modal/Overview/\u0e3aBlock (3)/Image").Get<global::GameEngine.UiImage>()!;
		BlockImage3 = root.Require("Modal/Overview/\u0e3aBlock (4)/Image").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiText BlockLetter { get; private set; }
	
	public global::GameEngine.UiImage BlockImage1 { get; private set; }
	
	public global::GameEngine.UiImage BlockImage2 { get; private set; }
	
	public global::GameEngine.UiImage BlockImage3 { get; private set; }
}
