///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot.PhonemeSlotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot;

/// <summary>
/// Resolves the parts of a phoneme slot once, in the constructor, and exposes them as typed
/// properties. Outside code can read the references but not reassign them, because the setters are
/// private.
/// </summary>
public class PhonemeSlotLayout
{
	public PhonemeSlotLayout(global::GameEngine.SceneObject root)
	{
		// Get reads a component from the root itself, while Require looks up a child by name. The
		// `!` only silences the nullable warning and checks nothing at run time.
		PhonemeSlotRectTransform = root.Get<global::GameEngine.UiRect>()!;
		YellowBGRendererSceneObject = root.Require("YellowBGRenderer");
		BrownBGRendererSceneObject = root.Require("BrownBGRenderer");
		TextSceneObject = root.Require("Text");
		// Taken from the same "Text" child as TextSceneObject, so both properties describe one
		// object.
		Text = root.Require("Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.UiRect PhonemeSlotRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject YellowBGRendererSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BrownBGRendererSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TextSceneObject { get; private set; }
	
	public global::GameEngine.WorldText Text { get; private set; }
}
