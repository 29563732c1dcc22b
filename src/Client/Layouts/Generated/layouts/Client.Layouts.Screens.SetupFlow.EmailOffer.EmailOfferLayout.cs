///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.SetupFlow.EmailOffer.EmailOfferLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.SetupFlow.EmailOffer;

/// <summary>
/// Binds an email entry prompt: an error label, a title, an input field and the text component
/// inside that field. It neither reads nor validates what is typed.
/// </summary>
public class EmailOfferLayout
{
	public EmailOfferLayout(global::GameEngine.SceneObject root)
	{
		ErrorText = root.Require("PromptContent/ErrorText").Get<global::TeacherDashboardText>()!;
		EmailTitle = root.Require("PromptContent/EmailTitle").Get<global::TeacherDashboardText>()!;
		// The space and the parentheses are part of the node name, and the next path repeats them.
		InputField = root.Require("PromptContent/InputField (Gly)").Get<global::GameEngine.UiInputField>()!;
		// Text component nested within the input field, so it and InputField refer to the same
		// entry box.
		InputText = root.Require("PromptContent/InputField (Gly)/Text Area/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText ErrorText { get; private set; }
	
	public global::TeacherDashboardText EmailTitle { get; private set; }
	
	public global::GameEngine.UiInputField InputField { get; private set; }
	
	public global::TeacherDashboardText InputText { get; private set; }
}
