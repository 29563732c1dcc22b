///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.ItemReward.GMItemRewardController.GMItemRewardControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.ItemReward.GMItemRewardController;

/// <summary>
/// Pairs the item reward's animation names with the name of a controller parameter, so both can be
/// referred to without loose strings.
/// </summary>
public class GMItemRewardControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation GMItemRewardSpawn = new("GMItemReward_Spawn");
	public static readonly global::Client.Animation GMItemRewardFloat = new("GMItemReward_Float");
	public static readonly global::Client.Animation GMItemRewardSettle = new("GMItemReward_Settle");
	
	/// <summary>
	/// Hides the nested class of the same name in ActorAnimations while inheriting from it, so
	/// inherited parameter names stay reachable through this type beside Settle.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Settle = "Settle";
	}
}
