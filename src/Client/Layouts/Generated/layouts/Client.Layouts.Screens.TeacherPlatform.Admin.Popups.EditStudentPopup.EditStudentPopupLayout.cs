///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditStudentPopup.EditStudentPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditStudentPopup;

public class EditStudentPopupLayout
{
	public EditStudentPopupLayout(global::GameEngine.SceneObject root)
	{
		Popup = root.Find("Popup")!;
		PopupRect = root.Find("Popup")!.Get<global::GameEngine.UiRect>()!;
		Title = root.Find("Popup/Title/Title")!.Get<global::TeacherDashboardText>()!;
		FullNameInput = root.Find("Popup/FullName")!.Get<global::GameEngine.UiInputField>()!;
		EnglishNameInput = root.Find("Popup/EnglishName")!.Get<global::GameEngine.UiInputField>()!;
		EmailInput = root.Find("Popup/Email")!.Get<global::GameEngine.UiInputField>()!;
		UserNameInput = root.Find("Popup/Username")!.Get<global::GameEngine.UiInputField>()!;
		PasswordInput = root.Find("Popup/Password")!.Get<global::GameEngine.UiInputField>()!;
		PasswordResetButton = root.Find("Popup/Password/ResetButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CopyButton = root.Find("Popup/Password/CopyButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		QRCodeImage = root.Find("Popup/QRCode")!.Get<global::GameEngine.UiPicture>()!;
		ScrollHeading = root.Find("Popup/Classes")!;
		ScrollContent = root.Find("Popup/ClassesContainer/Viewport/ScrollContentGroup")!.Get<global::GameEngine.UiRect>()!;
		DeleteButton = root.Find("Popup/DeleteButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveButton = root.Find("Popup/SaveButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveText = root.Find("Popup/SaveButton/Text")!.Get<global::TeacherDashboardText>()!;
		CloseButton = root.Find("Popup/CloseButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ConnectButton = root.Find("Popup/ConnectButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
