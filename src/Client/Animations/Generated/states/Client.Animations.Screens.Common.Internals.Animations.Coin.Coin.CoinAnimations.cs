///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.Coin.Coin.CoinAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.Coin.Coin;

/// <summary>
/// Provides shared collect and idle animations for a coin.
/// </summary>
public class CoinAnimations : global::ActorAnimations
{
	/// <summary>
	/// The name has no underscore, whereas CoinControllerAnimations.CoinCollect uses
	/// "Coin_Collect"; the two classes are not interchangeable despite the matching identifiers.
	/// </summary>
	public static readonly global::Client.Animation CoinCollect = new("CoinCollect");
	public static readonly global::Client.Animation CoinIdle = new("CoinIdle");
}
