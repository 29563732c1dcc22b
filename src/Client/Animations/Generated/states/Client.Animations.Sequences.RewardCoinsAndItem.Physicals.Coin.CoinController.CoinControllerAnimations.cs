///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Sequences.RewardCoinsAndItem.Physicals.Coin.CoinController.CoinControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Sequences.RewardCoinsAndItem.Physicals.Coin.CoinController;

/// <summary>
/// Provides shared animations for a reward coin's spawn, bounce, idle and collection.
/// </summary>
public class CoinControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// The strings contain underscores that the identifiers drop, as in "Coin_Idle" for CoinIdle.
	/// CoinAnimations has a CoinIdle too, but built from "CoinIdle", so check which class is
	/// imported.
	/// </summary>
	public static readonly global::Client.Animation GMCoinSpawn = new("GMCoin_Spawn");
	public static readonly global::Client.Animation CoinBounce = new("Coin_Bounce");
	public static readonly global::Client.Animation CoinIdle = new("Coin_Idle");
	public static readonly global::Client.Animation CoinCollect = new("Coin_Collect");
}
