///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement.PhonicElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.PhonicsGrid.UIs.PhonicElement;

/// <summary>
/// Resolves the parts of one phonics grid element from its root object. The constructor takes the
/// rectangle and animator from the root, and for the sprite and letter keeps both the object and
/// its rendering component.
/// </summary>
public class PhonicElementLayout
{
	public PhonicElementLayout(global::GameEngine.SceneObject root)
	{
		PhonicElementRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// Get is called on the root, so the animator must be attached there and not to "Sprite" or
		// "Letter".
		PhonicElementAnimator = root.Get<global::GameEngine.Animator>()!;
		SpriteSceneObject = root.Require("Sprite");
		// Repeats the path used for SpriteSceneObject; the object and the renderer must keep
		// coming from the same place.
		SpriteSpriteRenderer = root.Require("Sprite").Get<global::GameEngine.SpriteRenderer>()!;
		LetterSceneObject = root.Require("Letter");
		LetterText = root.Require("Letter").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.UiRect PhonicElementRectTransform { get; private set; }
	
	public global::GameEngine.Animator PhonicElementAnimator { get; private set; }
	
	public global::GameEngine.SceneObject SpriteSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteSpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject LetterSceneObject { get; private set; }
	
	public global::GameEngine.WorldText LetterText { get; private set; }
}
