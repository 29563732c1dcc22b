///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.Internals.SongInfo.SongInfoAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.Internals.SongInfo;

/// <summary>
/// Holds the variation card's animation names without deriving from ActorAnimations, so it brings
/// no inherited names.
/// </summary>
public class SongInfoAnimations
{
	public static readonly global::Client.Animation VariationCardEnter = new("VariationCardEnter");
	public static readonly global::Client.Animation VariationCardExit = new("VariationCardExit");
	/// <summary>
	/// Only the entry has a mirrored variant here; there is no matching mirrored exit name, so
	/// VariationCardExit is the sole exit in this class.
	/// </summary>
	public static readonly global::Client.Animation VariationCardEnterMirrored = new("VariationCardEnterMirrored");
}
