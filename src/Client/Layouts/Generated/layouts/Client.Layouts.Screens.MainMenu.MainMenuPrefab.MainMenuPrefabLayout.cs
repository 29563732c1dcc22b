///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MainMenu.MainMenuPrefab.MainMenuPrefabLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MainMenu.MainMenuPrefab;

/// <summary>
/// Binds the main menu's controls to typed properties by resolving them from the menu's root when
/// constructed. Each control is a direct child of the root except the logout label, which sits
/// inside the change-student button. Behaviour such as toggling or closing is not set up here;
/// callers attach it through the exposed components.
/// </summary>
public class MainMenuPrefabLayout
{
	public MainMenuPrefabLayout(global::GameEngine.SceneObject root)
	{
		BackgroundRect = root.Require("Background").Get<global::GameEngine.UiRect>()!;
		// The image and the button are two components on the same MusicToggle object, so a caller
		// can change the picture and the click handling separately. SoundToggle below follows the
		// same pattern.
		MusicToggleButtonImage = root.Require("MusicToggle").Get<global::GameEngine.UiImage>()!;
		MusicToggleButton = root.Require("MusicToggle").Get<global::GameEngine.UiButton>()!;
		SoundToggleButtonImage = root.Require("SoundToggle").Get<global::GameEngine.UiImage>()!;
		SoundToggleButton = root.Require("SoundToggle").Get<global::GameEngine.UiButton>()!;
		ChangeStudentButton = root.Require("ChangeStudentButton").Get<global::GameEngine.UiButton>()!;
		// This label is a child of ChangeStudentButton, so moving or renaming that button breaks
		// this path as well as the lookup above.
		LogoutLabel = root.Require("ChangeStudentButton/LogoutText").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("CloseButton").Get<global::GameEngine.UiButton>()!;
		StudentNameText = root.Require("Student Name").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiRect BackgroundRect { get; private set; }
	
	public global::GameEngine.UiImage MusicToggleButtonImage { get; private set; }
	
	public global::GameEngine.UiButton MusicToggleButton { get; private set; }
	
	public global::GameEngine.UiImage SoundToggleButtonImage { get; private set; }
	
	public global::GameEngine.UiButton SoundToggleButton { get; private set; }
	
	public global::GameEngine.UiButton ChangeStudentButton { get; private set; }
	
	public global::TeacherDashboardText LogoutLabel { get; private set; }
	
	public global::GameEngine.UiButton CloseButton { get; private set; }
	
	public global::TeacherDashboardText StudentNameText { get; private set; }
}
