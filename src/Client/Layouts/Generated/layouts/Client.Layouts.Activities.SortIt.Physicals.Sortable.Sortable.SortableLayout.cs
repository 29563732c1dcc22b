///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SortIt.Physicals.Sortable.Sortable.SortableLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SortIt.Physicals.Sortable.Sortable;

/// <summary>
/// Binds the renderer and the animator of a sortable item, both taken from the one child named
/// "Sprite", so that child must carry both components and the root needs neither of them for this
/// class.
/// </summary>
public class SortableLayout
{
	public SortableLayout(global::GameEngine.SceneObject root)
	{
		SpriteRenderer = root.Require("Sprite").Get<global::GameEngine.SpriteRenderer>()!;
		SpriteAnimator = root.Require("Sprite").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
	
	public global::GameEngine.Animator SpriteAnimator { get; private set; }
}
