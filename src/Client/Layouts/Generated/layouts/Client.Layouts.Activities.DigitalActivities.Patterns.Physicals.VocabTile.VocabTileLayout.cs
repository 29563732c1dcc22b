///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Patterns.Physicals.VocabTile.VocabTileLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Patterns.Physicals.VocabTile;

/// <summary>
/// Resolves a vocabulary tile's rectangle, background renderer and vocabulary renderer from its
/// root object, once, at construction.
/// </summary>
public class VocabTileLayout
{
	public VocabTileLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		// The rectangle is on the root, but the two renderers sit on separate objects below it, so
		// the "BG" and "Vocab" names must match the hierarchy exactly.
		BGSpriteRenderer = root.Require("BG").Get<global::GameEngine.SpriteRenderer>()!;
		VocabSpriteRenderer = root.Require("Vocab").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.SpriteRenderer BGSpriteRenderer { get; private set; }
	
	public global::GameEngine.SpriteRenderer VocabSpriteRenderer { get; private set; }
}
