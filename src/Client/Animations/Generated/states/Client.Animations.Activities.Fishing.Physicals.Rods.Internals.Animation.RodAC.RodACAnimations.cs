///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Fishing.Physicals.Rods.Internals.Animation.RodAC.RodACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Fishing.Physicals.Rods.Internals.Animation.RodAC;

/// <summary>
/// Names the fishing rod's animations. Unlike its sibling classes it does not derive from
/// ActorAnimations, so RodACAnimations.Default, Dialogue and Parameters do not exist, and code
/// written against the base type cannot take this class.
/// </summary>
public class RodACAnimations
{
	public static readonly global::Client.Animation FishingIdle = new("Fishing_Idle");
	public static readonly global::Client.Animation FishingIdleActive = new("Fishing_Idle_Active");
	public static readonly global::Client.Animation FishingPull = new("Fishing_Pull");
	public static readonly global::Client.Animation FishingSitAndCast = new("Fishing_SitAndCast");
	public static readonly global::Client.Animation OtterStorybookTakeOut = new("Otter_Storybook_TakeOut");
	/// <summary>
	/// A real Animation built from the string "Empty", so it is not a null value.
	/// </summary>
	public static readonly global::Client.Animation Empty = new("Empty");
	public static readonly global::Client.Animation FishingGetup = new("Fishing_Getup");
}
