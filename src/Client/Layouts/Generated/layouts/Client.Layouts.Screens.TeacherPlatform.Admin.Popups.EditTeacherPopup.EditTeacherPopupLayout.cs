///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditTeacherPopup.EditTeacherPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditTeacherPopup;

public class EditTeacherPopupLayout
{
	public EditTeacherPopupLayout(global::GameEngine.SceneObject root)
	{
		Popup = root.Find("Popup")!;
		Title = root.Find("Popup/Title/Title")!.Get<global::TeacherDashboardText>()!;
		NameInput = root.Find("Popup/Name")!.Get<global::GameEngine.UiInputField>()!;
		NamePencil = root.Find("Popup/Name/TextArea/Icon")!;
		EmailInput = root.Find("Popup/Email")!.Get<global::GameEngine.UiInputField>()!;
		EmailTraversableInput = root.Find("Popup/Email")!.Get<global::EngineWidgets.TraversableInput>()!;
		EmailPencil = root.Find("Popup/Email/TextArea/Icon")!;
		PasswordInput = root.Find("Popup/Password")!.Get<global::GameEngine.UiInputField>()!;
		PasswordTraversableInput = root.Find("Popup/Password")!.Get<global::EngineWidgets.TraversableInput>()!;
		PasswordPencil = root.Find("Popup/Password/TextArea/Icon")!;
		PasswordResetButton = root.Find("Popup/Password/ResetButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ScrollContent = root.Find("Popup/ClassesContainer/Viewport/ScrollContentGroup")!.Get<global::GameEngine.UiRect>()!;
		DeleteButton = root.Find("Popup/DeleteButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveButton = root.Find("Popup/SaveButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveText = root.Find("Popup/SaveButton/Text")!.Get<global::TeacherDashboardText>()!;
		CloseButton = root.Find("Popup/CloseButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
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
