///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.RewardItemFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Provides a sound table with no entries for the reward item.
/// </summary>
public sealed class RewardItemFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Returns an empty dictionary, not null, so callers can enumerate it, but indexing any key
	/// throws KeyNotFoundException.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
	};
}
