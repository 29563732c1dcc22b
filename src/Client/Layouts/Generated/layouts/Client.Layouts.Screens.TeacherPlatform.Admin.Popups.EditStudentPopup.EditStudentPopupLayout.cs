///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditStudentPopup.EditStudentPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditStudentPopup;

/// <summary>
/// Resolves the controls of a student editing popup from root: name, email, username and password
/// inputs, a QR code picture, a class list and the action buttons. Calling code fills and reads
/// them through these properties; this class stores no student data and attaches no handlers. Every
/// path begins at the Popup child, so the objects must keep their places in that hierarchy for
/// construction to bind them.
/// </summary>
public class EditStudentPopupLayout
{
	public EditStudentPopupLayout(global::GameEngine.SceneObject root)
	{
		Popup = root.Require("Popup");
		// Same object as Popup, this time through its UiRect, so calling code can reach size and
		// position without another component lookup.
		PopupRect = root.Require("Popup").Get<global::GameEngine.UiRect>()!;
		Title = root.Require("Popup/Title/Title").Get<global::TeacherDashboardText>()!;
		FullNameInput = root.Require("Popup/FullName").Get<global::GameEngine.UiInputField>()!;
		EnglishNameInput = root.Require("Popup/EnglishName").Get<global::GameEngine.UiInputField>()!;
		EmailInput = root.Require("Popup/Email").Get<global::GameEngine.UiInputField>()!;
		UserNameInput = root.Require("Popup/Username").Get<global::GameEngine.UiInputField>()!;
		// The reset and copy buttons bound next are children of this input's object, so hiding or
		// disabling that object also takes them away.
		PasswordInput = root.Require("Popup/Password").Get<global::GameEngine.UiInputField>()!;
		PasswordResetButton = root.Require("Popup/Password/ResetButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CopyButton = root.Require("Popup/Password/CopyButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Bound as UiPicture, a different component type from the UiImage that other layouts use
		// for icons and bars.
		QRCodeImage = root.Require("Popup/QRCode").Get<global::GameEngine.UiPicture>()!;
		// The heading is a sibling of ClassesContainer, not part of it. Hiding the class list
		// therefore means handling both objects.
		ScrollHeading = root.Require("Popup/Classes");
		// Points at the innermost content group, the parent for class entries, rather than at the
		// container or its viewport.
		ScrollContent = root.Require("Popup/ClassesContainer/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		DeleteButton = root.Require("Popup/DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveButton = root.Require("Popup/SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The save label is exposed separately from its button, so its wording can change without
		// a new lookup.
		SaveText = root.Require("Popup/SaveButton/Text").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("Popup/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ConnectButton = root.Require("Popup/ConnectButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject Popup { get; private set; }
	
	public global::GameEngine.UiRect PopupRect { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::GameEngine.UiInputField FullNameInput { get; private set; }
	
	public global::GameEngine.UiInputField EnglishNameInput { get; private set; }
	
	public global::GameEngine.UiInputField EmailInput { get; private set; }
	
	public global::GameEngine.UiInputField UserNameInput { get; private set; }
	
	public global::GameEngine.UiInputField PasswordInput { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PasswordResetButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CopyButton { get; private set; }
	
	public global::GameEngine.UiPicture QRCodeImage { get; private set; }
	
	public global::GameEngine.SceneObject ScrollHeading { get; private set; }
	
	public global::GameEngine.UiRect ScrollContent { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::TeacherDashboardText SaveText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConnectButton { get; private set; }
}
