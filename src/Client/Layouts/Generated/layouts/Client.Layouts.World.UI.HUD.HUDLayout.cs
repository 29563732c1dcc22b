///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.HUD.HUDLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.HUD;

/// <summary>
/// Resolves the dialogue part of the HUD into typed references: the speaker, text and pictures, the
/// skip and replay controls, the response buttons and the confirm button. The constructor does
/// every lookup once, by paths from the HUD root, and finally groups the four response buttons into
/// a list. Callers can then use a button by name or by position.
/// </summary>
public class HUDLayout
{
	public HUDLayout(global::GameEngine.SceneObject root)
	{
		HUDSceneObject = root;
		// Apart from the HUD root, everything resolved here is this object or lies beneath it.
		DialogueBoxParent = root.Require("Dialogue/DialogueBox");
		SpeakersName = root.Require("Dialogue/DialogueBox/Background/Image/SpeakersName").Get<global::GameEngine.UiText>()!;
		SpeakersIconImage = root.Require("Dialogue/DialogueBox/Background/Image/SpeakersIcon").Get<global::GameEngine.UiImage>()!;
		DialogueBoxText = root.Require("Dialogue/DialogueBox/Background/Text").Get<global::GameEngine.UiText>()!;
		// The spelling of DialogueImagesConatiner is a lookup key, so it has to match the object's
		// name in the hierarchy exactly.
		DialogueImagesConatinerSceneObject = root.Require("Dialogue/DialogueBox/Background/DialogueImagesConatiner");
		// This is a UiPicture, a different component type from the UiImage used for the speaker's
		// icon.
		DisplayedImage = root.Require("Dialogue/DialogueBox/Background/DisplayedImage").Get<global::GameEngine.UiPicture>()!;
		DialogueBoxSkipButton = root.Require("Dialogue/DialogueBox/Skip").Get<global::GameEngine.UiButton>()!;
		ReplayVoiceOverBtnSceneObject = root.Require("Dialogue/DialogueBox/ReplayVoiceOverBtn");
		RecordButtonLocationRectTransform = root.Require("Dialogue/DialogueBox/RecordButtonLocation").Get<global::GameEngine.UiRect>()!;
		DictaphoneButtonLocationRectTransform = root.Require("Dialogue/DialogueBox/DictaphoneButtonLocation").Get<global::GameEngine.UiRect>()!;
		// The row component sits on the parent object of the four response buttons.
		ResponseRow = root.Require("Dialogue/DialogueBox/ResponseButtons").Get<global::GameEngine.UiRow>()!;
		Response1Button = root.Require("Dialogue/DialogueBox/ResponseButtons/Response1").Get<global::GameEngine.UiButton>()!;
		// This is the label of Response1 only; the labels of the other three responses have no
		// property here.
		TextText = root.Require("Dialogue/DialogueBox/ResponseButtons/Response1/Text").Get<global::GameEngine.UiText>()!;
		Response2Button = root.Require("Dialogue/DialogueBox/ResponseButtons/Response2").Get<global::GameEngine.UiButton>()!;
		Response3Button = root.Require("Dialogue/DialogueBox/ResponseButtons/Response3").Get<global::GameEngine.UiButton>()!;
		Response4Button = root.Require("Dialogue/DialogueBox/ResponseButtons/Response4").Get<global::GameEngine.UiButton>()!;
		// The confirm button lives under MultiResponse, outside the response row, and is not part
		// of the ResponseButtons list.
		ConfirmButton = root.Require("Dialogue/DialogueBox/MultiResponse/ConfirmButton").Get<global::GameEngine.UiButton>()!;
		ConfirmButtonText = root.Require("Dialogue/DialogueBox/MultiResponse/ConfirmButton/Text").Get<global::GameEngine.UiText>()!;
		// Must come after the four button assignments, because the list copies the references they
		// hold at this moment. Positions start at zero: ResponseButtons[0] is Response1Button and
		// ResponseButtons[3] is Response4Button.
		ResponseButtons = [Response1Button, Response2Button, Response3Button, Response4Button];
	}
	
	public global::GameEngine.SceneObject HUDSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject DialogueBoxParent { get; private set; }
	
	public global::GameEngine.UiText SpeakersName { get; private set; }
	
	public global::GameEngine.UiImage SpeakersIconImage { get; private set; }
	
	public global::GameEngine.UiText DialogueBoxText { get; private set; }
	
	public global::GameEngine.SceneObject DialogueImagesConatinerSceneObject { get; private set; }
	
	public global::GameEngine.UiPicture DisplayedImage { get; private set; }
	
	public global::GameEngine.UiButton DialogueBoxSkipButton { get; private set; }
	
	public global::GameEngine.SceneObject ReplayVoiceOverBtnSceneObject { get; private set; }
	
	public global::GameEngine.UiRect RecordButtonLocationRectTransform { get; private set; }
	
	public global::GameEngine.UiRect DictaphoneButtonLocationRectTransform { get; private set; }
	
	public global::GameEngine.UiRow ResponseRow { get; private set; }
	
	public global::GameEngine.UiButton Response1Button { get; private set; }
	
	public global::GameEngine.UiText TextText { get; private set; }
	
	public global::GameEngine.UiButton Response2Button { get; private set; }
	
	public global::GameEngine.UiButton Response3Button { get; private set; }
	
	public global::GameEngine.UiButton Response4Button { get; private set; }
	
	public global::GameEngine.UiButton ConfirmButton { get; private set; }
	
	public global::GameEngine.UiText ConfirmButtonText { get; private set; }
	
	/// <summary>
	/// The private setter protects only the reference; the list itself can still be changed by its
	/// readers, and such a change does not affect the four named button properties.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.UiButton> ResponseButtons { get; private set; }
}
