///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Coin.GMCoinController.GMCoinControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Coin.GMCoinController;

/// <summary>
/// Holds the two coin animation names as ready-built Client.Animation values. Casing can differ
/// between field and string: CoinBounce carries "Coin_bounce", so a name must not be rebuilt from
/// its identifier.
/// </summary>
public class GMCoinControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation GMCoinSpawn = new("GMCoin_Spawn");
	public static readonly global::Client.Animation CoinBounce = new("Coin_bounce");
}
