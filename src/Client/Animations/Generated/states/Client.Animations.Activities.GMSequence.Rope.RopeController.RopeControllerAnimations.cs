///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Rope.RopeController.RopeControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Rope.RopeController;

/// <summary>
/// Supplies the rope's entry and exit animation names as prebuilt Client.Animation values. The
/// prefix is spelled "Gm" in both strings, unlike the "GM" used by the sibling GMSequence classes.
/// </summary>
public class RopeControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation GmSwingIn = new("Gm_SwingIn");
	public static readonly global::Client.Animation GmExit = new("Gm_Exit");
}
