///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Settings.Popups.ChangeLanguagePopup.ChangeLanguagePopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Settings.Popups.ChangeLanguagePopup;

/// <summary>
/// Binds the language popup to typed properties: a button and a selected-background object for
/// English, and the same pair for Chinese. The current choice is not stored here, so the code
/// holding this layout must keep the two backgrounds in step with it.
/// </summary>
public class ChangeLanguagePopupLayout
{
	public ChangeLanguagePopupLayout(global::GameEngine.SceneObject root)
	{
		// Each background is a sibling of its button, not a child, so changing the button object
		// does not carry the background with it.
		EnglishSelectedBGSceneObject = root.Require("EnglishSelectedBG");
		EnglishButtonTeacherDashboardButton = root.Require("EnglishButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChineseSelectedBGSceneObject = root.Require("ChineseSelectedBG");
		ChineseButtonTeacherDashboardButton = root.Require("ChineseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject EnglishSelectedBGSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnglishButtonTeacherDashboardButton { get; private set; }
	
	public global::GameEngine.SceneObject ChineseSelectedBGSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChineseButtonTeacherDashboardButton { get; private set; }
}
