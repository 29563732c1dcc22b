///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.Physicals.DigitalActivityConfirmation.DigitalActivityConfirmationLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.Physicals.DigitalActivityConfirmation;

/// <summary>
/// Resolves the parts of a confirmation dialog at construction: its body text, its confirm button
/// and that button's caption. Texts and button are requested as dashboard widget types rather than
/// engine ones.
/// </summary>
public class DigitalActivityConfirmationLayout
{
	public DigitalActivityConfirmationLayout(global::GameEngine.SceneObject root)
	{
		BodyText = root.Require("Text").Get<global::TeacherDashboardText>()!;
		ConfirmButton = root.Require("ConfirmButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The caption is a child of the button, so changing its text and handling the click go
		// through two separate references.
		ButtonText = root.Require("ConfirmButton/ButtonText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText BodyText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConfirmButton { get; private set; }
	
	public global::TeacherDashboardText ButtonText { get; private set; }
}
