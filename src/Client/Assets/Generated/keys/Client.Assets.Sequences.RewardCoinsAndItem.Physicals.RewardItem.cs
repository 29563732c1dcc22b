///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.RewardCoinsAndItem.Physicals.RewardItem.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.RewardCoinsAndItem.Physicals;

public enum RewardItem
{
	/// <summary>
	/// Holds one key, RewardItem.RewardItem, declared apart from Coin, so the compiler rejects
	/// passing one where the other is expected.
	/// </summary>
	RewardItem,
}
