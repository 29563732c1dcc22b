///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.HUD.HUDLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.HUD;

public class HUDLayout
{
	public HUDLayout(global::GameEngine.SceneObject root)
	{
		HUDSceneObject = root;
		DialogueBoxParent = root.Find("Dialogue/DialogueBox")!;
		SpeakersName = root.Find("Dialogue/DialogueBox/Background/Image/SpeakersName")!.Get<global::GameEngine.UiText>()!;
		SpeakersIconImage = root.Find("Dialogue/DialogueBox/Background/Image/SpeakersIcon")!.Get<global::GameEngine.UiImage>()!;
		DialogueBoxText = root.Find("Dialogue/DialogueBox/Background/Text")!.Get<global::GameEngine.UiText>()!;
		DialogueImagesConatinerSceneObject = root.Find("Dialogue/DialogueBox/Background/DialogueImagesConatiner")!;
		DisplayedImage = root.Find("Dialogue/DialogueBox/Background/DisplayedImage")!.Get<global::GameEngine.UiPicture>()!;
		DialogueBoxSkipButton = root.Find("Dialogue/DialogueBox/Skip")!.Get<global::GameEngine.UiButton>()!;
		ReplayVoiceOverBtnSceneObject = root.Find("Dialogue/DialogueBox/ReplayVoiceOverBtn")!;
		RecordButtonLocationRectTransform = root.Find("Dialogue/DialogueBox/RecordButtonLocation")!.Get<global::GameEngine.UiRect>()!;
		DictaphoneButtonLocationRectTransform = root.Find("Dialogue/DialogueBox/DictaphoneButtonLocation")!.Get<global::GameEngine.UiRect>()!;
		Response1Button = root.Find("Dialogue/DialogueBox/ResponseButtons/Response1")!.Get<global::GameEngine.UiButton>()!;
		TextText = root.Find("Dialogue/DialogueBox/ResponseButtons/Response1/Text")!.Get<global::GameEngine.UiText>()!;
		Response2Button = root.Find("Dialogue/DialogueBox/ResponseButtons/Response2")!.Get<global::GameEngine.UiButton>()!;
		Response3Button = root.Find("Dialogue/DialogueBox/ResponseButtons/Response3")!.Get<global::GameEngine.UiButton>()!;
		Response4Button = root.Find("Dialogue/DialogueBox/ResponseButtons/Response4")!.Get<global::GameEngine.UiButton>()!;
		ConfirmButton = root.Find("Dialogue/DialogueBox/MultiResponse/ConfirmButton")!.Get<global::GameEngine.UiButton>()!;
		ConfirmButtonText = root.Find("Dialogue/DialogueBox/MultiResponse/ConfirmButton/Text")!.Get<global::GameEngine.UiText>()!;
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
	
	public global::GameEngine.UiButton Response1Button { get; private set; }
	
	public global::GameEngine.UiText TextText { get; private set; }
	
	public global::GameEngine.UiButton Response2Button { get; private set; }
	
	public global::GameEngine.UiButton Response3Button { get; private set; }
	
	public global::GameEngine.UiButton Response4Button { get; private set; }
	
	public global::GameEngine.UiButton ConfirmButton { get; private set; }
	
	public global::GameEngine.UiText ConfirmButtonText { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.UiButton> ResponseButtons { get; private set; }
}
