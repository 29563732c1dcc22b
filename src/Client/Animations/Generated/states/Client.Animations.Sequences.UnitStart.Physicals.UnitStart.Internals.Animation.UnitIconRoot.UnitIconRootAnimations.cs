///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.UnitIconRoot.UnitIconRootAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.UnitIconRoot;

/// <summary>
/// Provides two shared animations for the unit icon, one expanding and one exiting. They are
/// independent objects, and neither leads to the other here, so their order rests with the calling
/// code.
/// </summary>
public class UnitIconRootAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation UnitIconExpanding = new("UnitIconExpanding");
	public static readonly global::Client.Animation UnitIconExiting = new("UnitIconExiting");
}
