///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Jigsaw.PuzzlePiece.PuzzlePieceLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Jigsaw.PuzzlePiece;

/// <summary>
/// Collects what is needed to move, draw and hit-test one puzzle piece: transform, sprite renderer
/// and 2D box collider. They are all read from the root object, with no child lookup, so the
/// components must sit on the piece itself.
/// </summary>
public class PuzzlePieceLayout
{
	public PuzzlePieceLayout(global::GameEngine.SceneObject root)
	{
		PuzzlePieceTransform = root.Transform;
		PuzzlePieceSpriteRenderer = root.Get<global::GameEngine.SpriteRenderer>()!;
		Collider = root.Get<global::GameEngine.BoxCollider2D>()!;
	}
	
	public global::GameEngine.Transform PuzzlePieceTransform { get; private set; }
	
	public global::GameEngine.SpriteRenderer PuzzlePieceSpriteRenderer { get; private set; }
	
	public global::GameEngine.BoxCollider2D Collider { get; private set; }
}
