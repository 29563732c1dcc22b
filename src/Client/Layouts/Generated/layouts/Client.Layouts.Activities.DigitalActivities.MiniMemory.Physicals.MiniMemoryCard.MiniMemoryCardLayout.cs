///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.MiniMemory.Physicals.MiniMemoryCard.MiniMemoryCardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.MiniMemory.Physicals.MiniMemoryCard;

/// <summary>
/// Resolves the three sprite renderers of a memory card from its root: the card itself, its image
/// and its back. The lookups run once, in the constructor.
/// </summary>
public class MiniMemoryCardLayout
{
	public MiniMemoryCardLayout(global::GameEngine.SceneObject root)
	{
		// "Card" is both the source of this renderer and the parent of the other two, so renaming
		// it means editing all three paths.
		Background = root.Require("Card").Get<global::GameEngine.SpriteRenderer>()!;
		Image = root.Require("Card/CardImage").Get<global::GameEngine.SpriteRenderer>()!;
		BackImage = root.Require("Card/CardBack").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.SpriteRenderer Background { get; private set; }
	
	public global::GameEngine.SpriteRenderer Image { get; private set; }
	
	public global::GameEngine.SpriteRenderer BackImage { get; private set; }
}
