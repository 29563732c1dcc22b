///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Monster.Physicals.Blob_FlyingAC.BlobFlyingACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Monster.Physicals.Blob_FlyingAC;

/// <summary>
/// Holds the animation names for the Blob_FlyingAC controller, the same six strings as
/// BlobDinoACAnimations in another order. The two classes share no base type, so a name changed in
/// one has to be changed in the other separately.
/// </summary>
public class BlobFlyingACAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Bounce = new("Bounce");
	public static readonly global::Client.Animation LookAround = new("LookAround");
	public static readonly global::Client.Animation Scared = new("Scared");
	public static readonly global::Client.Animation JumpIn = new("Jump_In");
	public static readonly global::Client.Animation BounceStop = new("Bounce_Stop");
}
