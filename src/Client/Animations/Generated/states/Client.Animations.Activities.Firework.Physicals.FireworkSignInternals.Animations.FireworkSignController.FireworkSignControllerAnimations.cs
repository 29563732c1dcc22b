///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Firework.Physicals.FireworkSignInternals.Animations.FireworkSignController.FireworkSignControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Firework.Physicals.FireworkSignInternals.Animations.FireworkSignController;

/// <summary>
/// Names the firework sign's two animations, one spinning and one idle, beside the inherited ones.
/// Here the strings equal the field names exactly, without the underscore found in the rocket's
/// strings.
/// </summary>
public class FireworkSignControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation SignSpin = new("SignSpin");
	public static readonly global::Client.Animation SignIdle = new("SignIdle");
}
