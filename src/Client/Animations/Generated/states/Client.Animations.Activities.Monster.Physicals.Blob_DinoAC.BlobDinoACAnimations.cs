///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Monster.Physicals.Blob_DinoAC.BlobDinoACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Monster.Physicals.Blob_DinoAC;

/// <summary>
/// Holds the animation names for the Blob_DinoAC controller. It has no ActorAnimations base, so it
/// cannot be passed as a type argument constrained to that class, and it offers only the names
/// declared here.
/// </summary>
public class BlobDinoACAnimations
{
	public static readonly global::Client.Animation JumpIn = new("Jump_In");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Bounce = new("Bounce");
	public static readonly global::Client.Animation Scared = new("Scared");
	/// <summary>
	/// Distinct from Bounce; the underscore in "Bounce_Stop" is part of the name.
	/// </summary>
	public static readonly global::Client.Animation BounceStop = new("Bounce_Stop");
	public static readonly global::Client.Animation LookAround = new("LookAround");
}
