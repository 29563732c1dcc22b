///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.LessonNamePopup.LessonNamePopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.LessonNamePopup;

/// <summary>
/// Holds the input field, texts and buttons of the lesson name popup, found by path under the
/// popup's root when the instance is built. It attaches no handlers and sets no text; that is left
/// to the code that reads its properties.
/// </summary>
public class LessonNamePopupLayout
{
	public LessonNamePopupLayout(global::GameEngine.SceneObject root)
	{
		// The placeholder is a separate object next to Text, so changing its wording does not
		// touch the entered name.
		PlaceholderText = root.Require("LessonNameField/TextArea/PlaceholderText").Get<global::TeacherDashboardText>()!;
		LessonNameText = root.Require("LessonNameField/TextArea/Text").Get<global::TeacherDashboardText>()!;
		// The input field is taken from the same Text object as LessonNameText, so that object has
		// to carry both components. Moving the field up to LessonNameField in the scene would
		// require a new path here.
		LessonNameInputField = root.Require("LessonNameField/TextArea/Text").Get<global::GameEngine.UiInputField>()!;
		CancelButton = root.Require("CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButtonText = root.Require("CancelButton/Text").Get<global::TeacherDashboardText>()!;
		CreateButton = root.Require("CreateButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CreateButtonText = root.Require("CreateButton/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText PlaceholderText { get; private set; }
	
	public global::TeacherDashboardText LessonNameText { get; private set; }
	
	public global::GameEngine.UiInputField LessonNameInputField { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelButtonText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CreateButton { get; private set; }
	
	public global::TeacherDashboardText CreateButtonText { get; private set; }
}
