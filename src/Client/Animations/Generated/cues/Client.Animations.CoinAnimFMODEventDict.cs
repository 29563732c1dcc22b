///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.CoinAnimFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the coin's bounce and collect animations to their FMOD events, one cue each.
/// </summary>
public sealed class CoinAnimFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// The cue key need not repeat the animation key: "Coin_Bounce" holds a cue of the same name,
	/// while "Coin_Collect" holds "CoinCollect" without the underscore.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Coin_Bounce", new()
		{
			{ "Coin_Bounce", new() { FMODEventKey = global::Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence.CoinsExplode } },
		} },
		{ "Coin_Collect", new()
		{
			{ "CoinCollect", new() { FMODEventKey = global::Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence.CoinCollect } },
		} },
	};
}
