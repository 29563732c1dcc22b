///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.PurpleRibbon.PurpleRibbonAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Sequences.UnitStart.Physicals.UnitStart.Internals.Animation.PurpleRibbon;

/// <summary>
/// Provides two shared animations for the ribbon shown at a unit's start, one for its appearance
/// and one for its exit; the exit is a separate object that callers must select themselves.
/// </summary>
public class PurpleRibbonAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation UnitStartRibbon = new("UnitStartRibbon");
	public static readonly global::Client.Animation UnitStartRibbonExit = new("UnitStartRibbonExit");
}
