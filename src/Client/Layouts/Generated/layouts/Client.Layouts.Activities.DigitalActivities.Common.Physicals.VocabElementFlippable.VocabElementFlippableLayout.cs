///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.Physicals.VocabElementFlippable.VocabElementFlippableLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.Physicals.VocabElementFlippable;

/// <summary>
/// Holds the animator and two sprite renderers of a card, all resolved at construction. The
/// animator is on the root, and both renderers are on separate children of Card, so the background
/// and the front picture can be given different sprites.
/// </summary>
public class VocabElementFlippableLayout
{
	public VocabElementFlippableLayout(global::GameEngine.SceneObject root)
	{
		VocabElementFlippableAnimator = root.Get<global::GameEngine.Animator>()!;
		BackgroundSpriteRenderer = root.Require("Card/Background").Get<global::GameEngine.SpriteRenderer>()!;
		// Here SpriteRenderer is both the scene object's name in the path and the component type
		// requested from it.
		SpriteRenderer = root.Require("Card/SpriteRenderer").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.Animator VocabElementFlippableAnimator { get; private set; }
	
	public global::GameEngine.SpriteRenderer BackgroundSpriteRenderer { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
}
