///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditTeacherPopup.EditTeacherPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditTeacherPopup;

/// <summary>
/// Binds a teacher editing popup: name, email and password inputs, a class list and the action
/// buttons. Each input comes with a separate icon object, and email and password also expose a
/// second component for traversal, so calling code can adjust editing, icon and traversal
/// independently. All references are taken from root once, in the constructor.
/// </summary>
public class EditTeacherPopupLayout
{
	public EditTeacherPopupLayout(global::GameEngine.SceneObject root)
	{
		Popup = root.Require("Popup");
		Title = root.Require("Popup/Title/Title").Get<global::TeacherDashboardText>()!;
		NameInput = root.Require("Popup/Name").Get<global::GameEngine.UiInputField>()!;
		// The icon lies inside the input's TextArea and is held as a scene object so it can be
		// shown or hidden apart from the field.
		NamePencil = root.Require("Popup/Name/TextArea/Icon");
		EmailInput = root.Require("Popup/Email").Get<global::GameEngine.UiInputField>()!;
		// Email carries two components on one object: the UiInputField above holds the text, and
		// this is the TraversableInput beside it. If one of them is moved to another object, its
		// path must change too. Password is bound the same way, but Name has no such second
		// reference.
		EmailTraversableInput = root.Require("Popup/Email").Get<global::EngineWidgets.TraversableInput>()!;
		EmailPencil = root.Require("Popup/Email/TextArea/Icon");
		PasswordInput = root.Require("Popup/Password").Get<global::GameEngine.UiInputField>()!;
		PasswordTraversableInput = root.Require("Popup/Password").Get<global::EngineWidgets.TraversableInput>()!;
		PasswordPencil = root.Require("Popup/Password/TextArea/Icon");
		// This button is a child of the password input's object, so it disappears when that object
		// is deactivated.
		PasswordResetButton = root.Require("Popup/Password/ResetButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Class entries go under this group inside the viewport; the outer ClassesContainer is not
		// exposed.
		ScrollContent = root.Require("Popup/ClassesContainer/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		DeleteButton = root.Require("Popup/DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveButton = root.Require("Popup/SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveText = root.Require("Popup/SaveButton/Text").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("Popup/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject Popup { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::GameEngine.UiInputField NameInput { get; private set; }
	
	public global::GameEngine.SceneObject NamePencil { get; private set; }
	
	public global::GameEngine.UiInputField EmailInput { get; private set; }
	
	public global::EngineWidgets.TraversableInput EmailTraversableInput { get; private set; }
	
	public global::GameEngine.SceneObject EmailPencil { get; private set; }
	
	public global::GameEngine.UiInputField PasswordInput { get; private set; }
	
	public global::EngineWidgets.TraversableInput PasswordTraversableInput { get; private set; }
	
	public global::GameEngine.SceneObject PasswordPencil { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PasswordResetButton { get; private set; }
	
	public global::GameEngine.UiRect ScrollContent { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::TeacherDashboardText SaveText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
