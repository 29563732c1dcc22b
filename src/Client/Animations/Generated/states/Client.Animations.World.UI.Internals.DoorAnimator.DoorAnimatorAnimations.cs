///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.UI.Internals.DoorAnimator.DoorAnimatorAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.UI.Internals.DoorAnimator;

/// <summary>
/// Names the door's animations, with no parameters beyond the inherited ones. Door_Open and
/// Door_KeepOpen are separate names, as are Door_Close and Door_Still, so a caller must choose
/// between them explicitly.
/// </summary>
public class DoorAnimatorAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation DoorClose = new("Door_Close");
	public static readonly global::Client.Animation DoorOpen = new("Door_Open");
	public static readonly global::Client.Animation DoorStill = new("Door_Still");
	public static readonly global::Client.Animation DoorKeepOpen = new("Door_KeepOpen");
}
