///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Areas.Mushroom_Cave.Internals.BlobMushroomAC2.BlobMushroomAC2Animations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Areas.Mushroom_Cave.Internals.BlobMushroomAC2;

/// <summary>
/// Adds a single shared Idle animation, built from the name "Idle", to whatever ActorAnimations
/// already offers; no Parameters class of its own is declared.
/// </summary>
public class BlobMushroomAC2Animations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
}
