///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.NameTagNPC.NameTagNPCLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.NameTagNPC;

/// <summary>
/// Collects the animator, name text, size fitter and icon of an NPC name tag in its constructor, so
/// later code reads them without searching again.
/// </summary>
public class NameTagNPCLayout
{
	public NameTagNPCLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Require("Parent").Get<global::GameEngine.Animator>()!;
		// The fitter and the text on the next line are two components of the same Name object.
		ContentSizeFitter = root.Require("Parent/Name").Get<global::GameEngine.UiSizeFitter>()!;
		Name = root.Require("Parent/Name").Get<global::GameEngine.WorldText>()!;
		// The icon is nested below Name, through Pivot, so it belongs to the text's own branch.
		IconSpriteRenderer = root.Require("Parent/Name/Pivot/Icon").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.UiSizeFitter ContentSizeFitter { get; private set; }
	
	public global::GameEngine.WorldText Name { get; private set; }
	
	public global::GameEngine.SpriteRenderer IconSpriteRenderer { get; private set; }
}
