///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.SpellFighting.Physicals.Monsters.BlobAC.BlobACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.SpellFighting.Physicals.Monsters.BlobAC;

/// <summary>
/// Holds the single animation name "Idle" for BlobAC; any further names reachable through this
/// class come from its ActorAnimations base.
/// </summary>
public class BlobACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
}
