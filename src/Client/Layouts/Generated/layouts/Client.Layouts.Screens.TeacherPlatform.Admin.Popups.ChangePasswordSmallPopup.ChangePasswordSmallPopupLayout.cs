///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.ChangePasswordSmallPopup.ChangePasswordSmallPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.ChangePasswordSmallPopup;

/// <summary>
/// Gives typed access to two password inputs and the save and cancel buttons of a small popup, all
/// resolved from root in the constructor. Comparing the two entries and reacting to the buttons is
/// left to the code that uses these references.
/// </summary>
public class ChangePasswordSmallPopupLayout
{
	public ChangePasswordSmallPopupLayout(global::GameEngine.SceneObject root)
	{
		// The scene children are numbered 1 and 2, while the properties are NewPasswordInput and
		// NewPassword2Input; Field1 is the one without a number.
		NewPasswordInput = root.Require("NewPasswordField1").Get<global::GameEngine.UiInputField>()!;
		NewPassword2Input = root.Require("NewPasswordField2").Get<global::GameEngine.UiInputField>()!;
		SaveButton = root.Require("SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButton = root.Require("CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiInputField NewPasswordInput { get; private set; }
	
	public global::GameEngine.UiInputField NewPassword2Input { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
}
