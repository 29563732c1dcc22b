///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Settings.Popups.ChangePasswordPopup.ChangePasswordPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Settings.Popups.ChangePasswordPopup;

/// <summary>
/// Binds the password popup to typed properties: a title, three input fields and the save and
/// cancel buttons. The constructor stores references and nothing more; reading the fields,
/// comparing the two new entries and reacting to the buttons are left to the code that holds this
/// layout.
/// </summary>
public class ChangePasswordPopupLayout
{
	public ChangePasswordPopupLayout(global::GameEngine.SceneObject root)
	{
		// The text sits on a child that has the same name as its parent, so both path segments are
		// needed.
		Title = root.Require("Title/Title").Get<global::TeacherDashboardText>()!;
		CurrentPasswordInput = root.Require("CurrentPasswordField").Get<global::GameEngine.UiInputField>()!;
		NewPasswordInput = root.Require("NewPasswordField1").Get<global::GameEngine.UiInputField>()!;
		// The numbering differs between scene and code: NewPasswordField1 fills NewPasswordInput,
		// and NewPasswordField2 fills NewPassword2Input.
		NewPassword2Input = root.Require("NewPasswordField2").Get<global::GameEngine.UiInputField>()!;
		SaveButton = root.Require("SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButton = root.Require("CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::GameEngine.UiInputField CurrentPasswordInput { get; private set; }
	
	public global::GameEngine.UiInputField NewPasswordInput { get; private set; }
	
	public global::GameEngine.UiInputField NewPassword2Input { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
}
