///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.AuthPrompt.AuthPromptLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.AuthPrompt;

/// <summary>
/// Binds a yes/no prompt with an error label, every part lying at or below the PromptContent node.
/// Callers receive buttons and labels as separate properties, and both the wording and the reaction
/// to a click come from them.
/// </summary>
public class AuthPromptLayout
{
	public AuthPromptLayout(global::GameEngine.SceneObject root)
	{
		// Parent of all the nodes fetched below, so renaming it means editing every path in this
		// constructor.
		PromptContentSceneObject = root.Require("PromptContent");
		ErrorText = root.Require("PromptContent/ErrorText").Get<global::TeacherDashboardText>()!;
		YesButton = root.Require("PromptContent/YesButton").Get<global::GameEngine.UiButton>()!;
		// The caption belongs to the Label child, not to the button node, hence the second lookup.
		YesText = root.Require("PromptContent/YesButton/Label").Get<global::TeacherDashboardText>()!;
		NoButton = root.Require("PromptContent/NoButton").Get<global::GameEngine.UiButton>()!;
		NoText = root.Require("PromptContent/NoButton/Label").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject PromptContentSceneObject { get; private set; }
	
	public global::TeacherDashboardText ErrorText { get; private set; }
	
	public global::GameEngine.UiButton YesButton { get; private set; }
	
	public global::TeacherDashboardText YesText { get; private set; }
	
	public global::GameEngine.UiButton NoButton { get; private set; }
	
	public global::TeacherDashboardText NoText { get; private set; }
}
