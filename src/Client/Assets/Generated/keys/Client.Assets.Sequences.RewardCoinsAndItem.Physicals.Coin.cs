///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.RewardCoinsAndItem.Physicals.Coin.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.RewardCoinsAndItem.Physicals;

public enum Coin
{
	/// <summary>
	/// Holds one key, Coin.Coin, for the RewardCoinsAndItem sequence; as the only member it is also
	/// the default.
	/// </summary>
	Coin,
}
