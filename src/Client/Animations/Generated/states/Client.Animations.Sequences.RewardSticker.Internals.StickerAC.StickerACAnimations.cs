///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Sequences.RewardSticker.Internals.StickerAC.StickerACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Sequences.RewardSticker.Internals.StickerAC;

/// <summary>
/// Provides shared animations for a sticker's entrance, idle, level-up and exits, plus one named
/// None.
/// </summary>
public class StickerACAnimations
{
	public static readonly global::Client.Animation StickerEnter = new("StickerEnter");
	public static readonly global::Client.Animation StickerIdle = new("StickerIdle");
	public static readonly global::Client.Animation StickerExit = new("StickerExit");
	/// <summary>
	/// A real Client.Animation object built from the text "None", not a null reference, so a null
	/// check does not detect it.
	/// </summary>
	public static readonly global::Client.Animation None = new("None");
	public static readonly global::Client.Animation StickerLevelUp = new("StickerLevelUp");
	/// <summary>
	/// A second exit, distinct from StickerExit.
	/// </summary>
	public static readonly global::Client.Animation StickerExitReturn = new("StickerExitReturn");
}
