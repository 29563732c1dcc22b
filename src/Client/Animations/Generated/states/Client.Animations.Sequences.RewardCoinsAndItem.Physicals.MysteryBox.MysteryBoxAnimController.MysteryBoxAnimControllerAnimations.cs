///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBoxAnimController.MysteryBoxAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBoxAnimController;

/// <summary>
/// Provides shared animations for a mystery box: activating, bouncing, disappearing and two idles.
/// </summary>
public class MysteryBoxAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Bounce = new("Bounce");
	/// <summary>
	/// A second idle for the box without its lid, separate from Idle. Its string is "Idle_Lidless",
	/// and callers must pick between the two idles themselves.
	/// </summary>
	public static readonly global::Client.Animation IdleLidless = new("Idle_Lidless");
	public static readonly global::Client.Animation Disappear = new("Disappear");
}
