///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI.SongSelectionUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI;

public class SongSelectionUILayout
{
	public SongSelectionUILayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		ItemSlot1RectTransform = root.Find("Items/ItemSlot1")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot1Button = root.Find("Items/ItemSlot1")!.Get<global::GameEngine.UiButton>()!;
		ItemMaster = root.Find("Items/ItemSlot1/Item")!;
		ItemSlot2RectTransform = root.Find("Items/ItemSlot2")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot2Button = root.Find("Items/ItemSlot2")!.Get<global::GameEngine.UiButton>()!;
		ItemSlot3RectTransform = root.Find("Items/ItemSlot3")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot3Button = root.Find("Items/ItemSlot3")!.Get<global::GameEngine.UiButton>()!;
		ItemSlot4RectTransform = root.Find("Items/ItemSlot4")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot4Button = root.Find("Items/ItemSlot4")!.Get<global::GameEngine.UiButton>()!;
		ItemSlot5RectTransform = root.Find("Items/ItemSlot5")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot5Button = root.Find("Items/ItemSlot5")!.Get<global::GameEngine.UiButton>()!;
		ItemSlot6RectTransform = root.Find("Items/ItemSlot6")!.Get<global::GameEngine.UiRect>()!;
		ItemSlot6Button = root.Find("Items/ItemSlot6")!.Get<global::GameEngine.UiButton>()!;
		ChosenSlot1RectTransform = root.Find("ChosenItems/ChosenSlot1")!.Get<global::GameEngine.UiRect>()!;
		ChosenSlot1Button = root.Find("ChosenItems/ChosenSlot1")!.Get<global::GameEngine.UiButton>()!;
		ChosenSlot1TextText = root.Find("ChosenItems/ChosenSlot1/Text")!.Get<global::GameEngine.UiText>()!;
		ChosenSlot2RectTransform = root.Find("ChosenItems/ChosenSlot2")!.Get<global::GameEngine.UiRect>()!;
		ChosenSlot2Button = root.Find("ChosenItems/ChosenSlot2")!.Get<global::GameEngine.UiButton>()!;
		ChosenSlot2TextText = root.Find("ChosenItems/ChosenSlot2/Text")!.Get<global::GameEngine.UiText>()!;
		ChosenSlot3RectTransform = root.Find("ChosenItems/ChosenSlot3")!.Get<global::GameEngine.UiRect>()!;
		ChosenSlot3Button = root.Find("ChosenItems/ChosenSlot3")!.Get<global::GameEngine.UiButton>()!;
		ChosenSlot3TextText = root.Find("ChosenItems/ChosenSlot3/Text")!.Get<global::GameEngine.UiText>()!;
		ChosenSlot4RectTransform = root.Find("ChosenItems/ChosenSlot4")!.Get<global::GameEngine.UiRect>()!;
		ChosenSlot4Button = root.Find("ChosenItems/ChosenSlot4")!.Get<global::GameEngine.UiButton>()!;
		ChosenSlot4TextText = root.Find("ChosenItems/ChosenSlot4/Text")!.Get<global::GameEngine.UiText>()!;
		PlayButtonSceneObject = root.Find("Play")!;
		PlayButton = root.Find("Play")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot1RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot1Button { get; private set; }
	
	public global::GameEngine.SceneObject ItemMaster { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot2RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot2Button { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot3RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot3Button { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot4RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot4Button { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot5RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot5Button { get; private set; }
	
	public global::GameEngine.UiRect ItemSlot6RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ItemSlot6Button { get; private set; }
	
	public global::GameEngine.UiRect ChosenSlot1RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ChosenSlot1Button { get; private set; }
	
	public global::GameEngine.UiText ChosenSlot1TextText { get; private set; }
	
	public global::GameEngine.UiRect ChosenSlot2RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ChosenSlot2Button { get; private set; }
	
	public global::GameEngine.UiText ChosenSlot2TextText { get; private set; }
	
	public global::GameEngine.UiRect ChosenSlot3RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ChosenSlot3Button { get; private set; }
	
	public global::GameEngine.UiText ChosenSlot3TextText { get; private set; }
	
	public global::GameEngine.UiRect ChosenSlot4RectTransform { get; private set; }
	
	public global::GameEngine.UiButton ChosenSlot4Button { get; private set; }
	
	public global::GameEngine.UiText ChosenSlot4TextText { get; private set; }
	
	public global::GameEngine.SceneObject PlayButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton PlayButton { get; private set; }
}
