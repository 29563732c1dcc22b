///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.ShadowMatchUp.VocabElement.VocabElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.ShadowMatchUp.VocabElement;

/// <summary>
/// Pairs the root's rect with the sprite renderer on a child, both resolved at construction.
/// </summary>
public class VocabElementLayout
{
	public VocabElementLayout(global::GameEngine.SceneObject root)
	{
		VocabElementRectTransform = root.Get<global::GameEngine.UiRect>()!;
		// Here the child object is named after its component: the string picks the object and the
		// type argument picks the component on it.
		SpriteRenderer = root.Require("SpriteRenderer").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.UiRect VocabElementRectTransform { get; private set; }
	
	public global::GameEngine.SpriteRenderer SpriteRenderer { get; private set; }
}
