///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditClassPopup.EditClassPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.EditClassPopup;

/// <summary>
/// Binds a class editing popup that contains two alternative arrangements, OneColumn and TwoColumn,
/// each with its own search box, student list, name input and age group dropdown. Both sets are
/// resolved in the constructor, whichever is shown, so both branches must exist under Popup. Code
/// using this object has to read and write the controls of the arrangement in use, because nothing
/// here copies values between them. The title and the action buttons sit outside both columns and
/// are shared.
/// </summary>
public class EditClassPopupLayout
{
	public EditClassPopupLayout(global::GameEngine.SceneObject root)
	{
		// Popup is a child of root, and the other paths start from it, so renaming that one object
		// affects every lookup here.
		Popup = root.Require("Popup");
		Title = root.Require("Popup/Title/Title").Get<global::TeacherDashboardText>()!;
		// Kept as a plain scene object, which lets calling code switch the whole arrangement on or
		// off together with its controls.
		OneColumn = root.Require("Popup/OneColumn");
		OneSearchInput = root.Require("Popup/OneColumn/SearchBox/Panel/Input").Get<global::GameEngine.UiInputField>()!;
		OneColumnStudentsScrollRect = root.Require("Popup/OneColumn/StudentsContainer").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// This is the content object inside the viewport of the scroll rect bound just above; list
		// rows belong here rather than on the scroll rect itself.
		OneColumnStudentScrollContent = root.Require("Popup/OneColumn/StudentsContainer/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		// The space and the (1) are part of the object's name and must be kept exactly.
		OneNameInput = root.Require("Popup/OneColumn/NameTitle (1)/Name").Get<global::GameEngine.UiInputField>()!;
		OneAgeGroupDropDown = root.Require("Popup/OneColumn/AgeGroupSelector/AgeGroupDownDown").Get<global::GameEngine.UiDropdown>()!;
		TwoColumn = root.Require("Popup/TwoColumn");
		// Only the two-column arrangement has a teacher list. Its content is held as a scene
		// object, while the student lists expose their UiRect.
		TeacherScrollContent = root.Require("Popup/TwoColumn/TeachersContainer/Viewport/ScrollContentGroup");
		TwoSearchInput = root.Require("Popup/TwoColumn/SearchBox/Panel/Input").Get<global::GameEngine.UiInputField>()!;
		TwoColumnStudentsScrollRect = root.Require("Popup/TwoColumn/StudentsContainer").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		TwoColumnStudentScrollContent = root.Require("Popup/TwoColumn/StudentsContainer/Viewport/ScrollContentGroup").Get<global::GameEngine.UiRect>()!;
		// In this arrangement the name and age controls sit under Overview, so the paths are not
		// simply the OneColumn ones with the prefix swapped.
		TwoNameInput = root.Require("Popup/TwoColumn/Overview/NameTitle/Name").Get<global::GameEngine.UiInputField>()!;
		TwoAgeGroupDropDown = root.Require("Popup/TwoColumn/Overview/AgeTitle/AgeGroupDownDown").Get<global::GameEngine.UiDropdown>()!;
		InvitePendingStudentsButton = root.Require("Popup/MailButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		DeleteButton = root.Require("Popup/DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveButton = root.Require("Popup/SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveText = root.Require("Popup/SaveButton/Text").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("Popup/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject Popup { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::GameEngine.SceneObject OneColumn { get; private set; }
	
	public global::GameEngine.UiInputField OneSearchInput { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved OneColumnStudentsScrollRect { get; private set; }
	
	public global::GameEngine.UiRect OneColumnStudentScrollContent { get; private set; }
	
	public global::GameEngine.UiInputField OneNameInput { get; private set; }
	
	public global::GameEngine.UiDropdown OneAgeGroupDropDown { get; private set; }
	
	public global::GameEngine.SceneObject TwoColumn { get; private set; }
	
	public global::GameEngine.SceneObject TeacherScrollContent { get; private set; }
	
	public global::GameEngine.UiInputField TwoSearchInput { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved TwoColumnStudentsScrollRect { get; private set; }
	
	public global::GameEngine.UiRect TwoColumnStudentScrollContent { get; private set; }
	
	public global::GameEngine.UiInputField TwoNameInput { get; private set; }
	
	public global::GameEngine.UiDropdown TwoAgeGroupDropDown { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton InvitePendingStudentsButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveButton { get; private set; }
	
	public global::TeacherDashboardText SaveText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
