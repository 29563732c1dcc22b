///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.Internals.ParentAuthorisationDisplay.ParentAuthorisationDisplayLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.Internals.ParentAuthorisationDisplay;

/// <summary>
/// Gives access to the parent check form: a question, an answer field, a save button and a message
/// for wrong answers. The constructor finds them all by path from the root; comparing the answer
/// and showing the message are left to callers.
/// </summary>
public class ParentAuthorisationDisplayLayout
{
	public ParentAuthorisationDisplayLayout(global::GameEngine.SceneObject root)
	{
		// This sits beside MainSection and not inside it, so hiding MainSection would not hide the
		// message.
		IncorrectAnswerMessage = root.Require("IncorrectAnswerMessage");
		QuestionText = root.Require("MainSection/QuestionBackImage/QuestionText").Get<global::TeacherDashboardText>()!;
		AnswerInputField = root.Require("MainSection/AnswerBackImage/AnswerField").Get<global::GameEngine.UiInputField>()!;
		// The text component belongs to a child of the input field, so it is a different object
		// from AnswerInputField and depends on that field's path.
		AnswerFieldText = root.Require("MainSection/AnswerBackImage/AnswerField/Text").Get<global::TeacherDashboardText>()!;
		SaveSettingsButton = root.Require("MainSection/SaveSettingsButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		SaveSettingsText = root.Require("MainSection/SaveSettingsButton/SaveSettingsText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject IncorrectAnswerMessage { get; private set; }
	
	public global::TeacherDashboardText QuestionText { get; private set; }
	
	public global::GameEngine.UiInputField AnswerInputField { get; private set; }
	
	public global::TeacherDashboardText AnswerFieldText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton SaveSettingsButton { get; private set; }
	
	public global::TeacherDashboardText SaveSettingsText { get; private set; }
}
