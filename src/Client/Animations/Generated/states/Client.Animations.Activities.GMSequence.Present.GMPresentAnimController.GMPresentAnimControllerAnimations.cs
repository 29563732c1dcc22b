///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Present.GMPresentAnimController.GMPresentAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Present.GMPresentAnimController;

/// <summary>
/// Collects the three animation names of GMPresentAnimController as static fields. Here identifier
/// and string are identical, but the string is what Client.Animation receives, so renaming a field
/// alone leaves the animation name unchanged.
/// </summary>
public class GMPresentAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Present = new("Present");
}
