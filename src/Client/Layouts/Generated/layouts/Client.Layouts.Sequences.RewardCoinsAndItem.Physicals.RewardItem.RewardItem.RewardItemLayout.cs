///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.RewardItem.RewardItem.RewardItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.RewardItem.RewardItem;

/// <summary>
/// Binds the reward item's animator, found on the root, and the sprite renderer of its image child
/// to typed properties.
/// </summary>
public class RewardItemLayout
{
	public RewardItemLayout(global::GameEngine.SceneObject root)
	{
		RewardItemAnimator = root.Get<global::GameEngine.Animator>()!;
		// Holding the renderer gives callers the component that draws the reward picture, without
		// another name lookup.
		RewardsImageSpriteRenderer = root.Require("RewardsImage").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.Animator RewardItemAnimator { get; private set; }
	
	public global::GameEngine.SpriteRenderer RewardsImageSpriteRenderer { get; private set; }
}
