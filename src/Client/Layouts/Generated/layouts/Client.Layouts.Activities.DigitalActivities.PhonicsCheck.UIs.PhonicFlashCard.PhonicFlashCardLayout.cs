///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.PhonicsCheck.UIs.PhonicFlashCard.PhonicFlashCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.PhonicsCheck.UIs.PhonicFlashCard;

/// <summary>
/// Gives typed access to a phonics flash card. The constructor reads the rectangle and the button
/// from the root itself, then finds the picture and two texts on named objects below it.
/// </summary>
public class PhonicFlashCardLayout
{
	public PhonicFlashCardLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The button is expected on the root object, so moving it onto a child would require a
		// named lookup here.
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ElementImage = root.Require("Element").Get<global::GameEngine.UiPicture>()!;
		ExampleText = root.Require("Example").Get<global::GameEngine.UiText>()!;
		// This text is one level deeper than the example text, inside "GrapheneContainer"; the
		// spelling must match the object names.
		GrapheneText = root.Require("GrapheneContainer/Graphene").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::GameEngine.UiPicture ElementImage { get; private set; }
	
	public global::GameEngine.UiText ExampleText { get; private set; }
	
	public global::GameEngine.UiText GrapheneText { get; private set; }
}
