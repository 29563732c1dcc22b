///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.LanguageCheck.UIs.FlashCard.FlashCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.LanguageCheck.UIs.FlashCard;

/// <summary>
/// Gives typed access to the pieces of a flash card. The constructor receives the card's root,
/// keeps it, reads the rectangle from the root itself and takes the button and picture from named
/// objects beneath it.
/// </summary>
public class FlashCardLayout
{
	public FlashCardLayout(global::GameEngine.SceneObject root)
	{
		FlashCardSceneObject = root;
		FlashCardRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The button component sits on "Card", not on the root. The ! only silences the nullable
		// warning, so a null from Get would be stored here and show up at first use.
		CardButton = root.Require("Card").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ElementRawImage = root.Require("Element").Get<global::GameEngine.UiPicture>()!;
	}
	
	public global::GameEngine.SceneObject FlashCardSceneObject { get; private set; }
	
	public global::GameEngine.UiRect FlashCardRectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CardButton { get; private set; }
	
	public global::GameEngine.UiPicture ElementRawImage { get; private set; }
}
