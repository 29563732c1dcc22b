///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.TenchFishAC.TenchFishACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.TenchFishAC;

/// <summary>
/// Names the tench fish's animations, in addition to Default and Dialogue. Each string equals its
/// field name, including OnBite, which is an Animation value and not an event or callback despite
/// its prefix. Wow and WowBig are separate names, so the bigger reaction has to be chosen
/// explicitly.
/// </summary>
public class TenchFishACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Freeze = new("Freeze");
	public static readonly global::Client.Animation OnBite = new("OnBite");
	public static readonly global::Client.Animation Catch = new("Catch");
	public static readonly global::Client.Animation Swim = new("Swim");
	public static readonly global::Client.Animation Wow = new("Wow");
	public static readonly global::Client.Animation WowBig = new("WowBig");
	public static readonly global::Client.Animation Turn = new("Turn");
}
