///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.ItemReward.ItemRewardLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.ItemReward;

/// <summary>
/// Binds the sprite renderer of a reward item and the objects of its particle effect, which are
/// offered both one by one and together as a list.
/// </summary>
public class ItemRewardLayout
{
	public ItemRewardLayout(global::GameEngine.SceneObject root)
	{
		RewardsImageSpriteRenderer = root.Require("RewardsImage").Get<global::GameEngine.SpriteRenderer>()!;
		GMItemEffectSceneObject = root.Require("GMItemEffect");
		SparkleLongSceneObject = root.Require("GMItemEffect/SparkleLong");
		StreaksLevelSceneObject = root.Require("GMItemEffect/StreaksLevel");
		// The list is filled from the properties assigned just above, so it must stay after them;
		// built earlier, it would hold nulls.
		RewardParticlesSceneObjects = [GMItemEffectSceneObject, SparkleLongSceneObject, StreaksLevelSceneObject];
	}
	
	public global::GameEngine.SpriteRenderer RewardsImageSpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject GMItemEffectSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SparkleLongSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject StreaksLevelSceneObject { get; private set; }
	
	/// <summary>
	/// Refers to the same three objects as the single properties, the parent GMItemEffect first and
	/// then its two children. Adding to or removing from this list leaves those properties
	/// unchanged.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> RewardParticlesSceneObjects { get; private set; }
}
