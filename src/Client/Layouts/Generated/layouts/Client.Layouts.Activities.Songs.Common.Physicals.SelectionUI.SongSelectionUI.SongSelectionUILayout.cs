///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI.SongSelectionUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI;

/// <summary>
/// Gathers the controls of a song selection screen from one root: six item slots, four chosen
/// slots, a play button and the root's animator. The constructor resolves them by path once, and
/// outside code then reads them through properties with private setters. The two slot groups differ
/// in shape, since chosen slots also expose a text component. Nothing here fills slots or handles
/// clicks, so that work belongs to the code that holds this object.
/// </summary>
public class SongSelectionUILayout
{
	public SongSelectionUILayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		// Slot numbers in the names start at 1 and there is no list of slots, so code that wants
		// to loop over them must build its own collection.
		ItemSlot1RectTransform = root.Require("Items/ItemSlot1").Get<global::GameEngine.UiRect>()!;
		ItemSlot1Button = root.Require("Items/ItemSlot1").Get<global::GameEngine.UiButton>()!;
		// Found under ItemSlot1 alone; the layout exposes no matching item for slots 2 to 6, so
		// this path depends on the first slot keeping its Item child.
		ItemMaster = root.Require("Items/ItemSlot1/Item");
		// From here to slot 6 the pattern is a rect and a button from the same object. Adding a
		// slot means adding both lookups and both properties.
		ItemSlot2RectTransform = root.Require("Items/ItemSlot2").Get<global::GameEngine.UiRect>()!;
		ItemSlot2Button = root.Require("Items/ItemSlot2").Get<global::GameEngine.UiButton>()!;
		ItemSlot3RectTransform = root.Require("Items/ItemSlot3").Get<global::GameEngine.UiRect>()!;
		ItemSlot3Button = root.Require("Items/ItemSlot3").Get<global::GameEngine.UiButton>()!;
		ItemSlot4RectTransform = root.Require("Items/ItemSlot4").Get<global::GameEngine.UiRect>()!;
		ItemSlot4Button = root.Require("Items/ItemSlot4").Get<global::GameEngine.UiButton>()!;
		ItemSlot5RectTransform = root.Require("Items/ItemSlot5").Get<global::GameEngine.UiRect>()!;
		ItemSlot5Button = root.Require("Items/ItemSlot5").Get<global::GameEngine.UiButton>()!;
		ItemSlot6RectTransform = root.Require("Items/ItemSlot6").Get<global::GameEngine.UiRect>()!;
		ItemSlot6Button = root.Require("Items/ItemSlot6").Get<global::GameEngine.UiButton>()!;
		// Chosen slots live under ChosenItems, a separate branch from Items, so the numbering
		// restarts and ChosenSlot1 has no tie to ItemSlot1 in this class.
		ChosenSlot1RectTransform = root.Require("ChosenItems/ChosenSlot1").Get<global::GameEngine.UiRect>()!;
		ChosenSlot1Button = root.Require("ChosenItems/ChosenSlot1").Get<global::GameEngine.UiButton>()!;
		// The text is on a child of the slot, unlike the rect and button, which sit on the slot
		// itself.
		ChosenSlot1TextText = root.Require("ChosenItems/ChosenSlot1/Text").Get<global::GameEngine.UiText>()!;
		ChosenSlot2RectTransform = root.Require("ChosenItems/ChosenSlot2").Get<global::GameEngine.UiRect>()!;
		ChosenSlot2Button = root.Require("ChosenItems/ChosenSlot2").Get<global::GameEngine.UiButton>()!;
		ChosenSlot2TextText = root.Require("ChosenItems/ChosenSlot2/Text").Get<global::GameEngine.UiText>()!;
		ChosenSlot3RectTransform = root.Require("ChosenItems/ChosenSlot3").Get<global::GameEngine.UiRect>()!;
		ChosenSlot3Button = root.Require("ChosenItems/ChosenSlot3").Get<global::GameEngine.UiButton>()!;
		ChosenSlot3TextText = root.Require("ChosenItems/ChosenSlot3/Text").Get<global::GameEngine.UiText>()!;
		ChosenSlot4RectTransform = root.Require("ChosenItems/ChosenSlot4").Get<global::GameEngine.UiRect>()!;
		ChosenSlot4Button = root.Require("ChosenItems/ChosenSlot4").Get<global::GameEngine.UiButton>()!;
		ChosenSlot4TextText = root.Require("ChosenItems/ChosenSlot4/Text").Get<global::GameEngine.UiText>()!;
		// Play is exposed twice, as the whole object and as its button, so callers can treat the
		// object as a unit apart from handling its clicks.
		PlayButtonSceneObject = root.Require("Play");
		PlayButton = root.Require("Play").Get<global::GameEngine.UiButton>()!;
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
