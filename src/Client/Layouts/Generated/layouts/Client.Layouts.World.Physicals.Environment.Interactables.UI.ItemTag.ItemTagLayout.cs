///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag.ItemTagLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag;

/// <summary>
/// Provides an item tag's root, animator, name text and background sprite, resolved once from the
/// root in the constructor.
/// </summary>
public class ItemTagLayout
{
	public ItemTagLayout(global::GameEngine.SceneObject root)
	{
		// Keeps the root itself, so a holder of the layout can reach the whole tag and not just
		// its parts.
		ItemTagSceneObject = root;
		Animator = root.Require("Parent").Get<global::GameEngine.Animator>()!;
		NameText = root.Require("Parent/ItemName").Get<global::GameEngine.WorldText>()!;
		// The background is a child of the ItemName text object, not a sibling of it.
		Background = root.Require("Parent/ItemName/Background").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SceneObject ItemTagSceneObject { get; private set; }
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.WorldText NameText { get; private set; }
	
	public global::GameEngine.SpriteRenderer Background { get; private set; }
}
