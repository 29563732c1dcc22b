///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Firework.UIs.Internals.Animations.FireworkIcon.FireworkIconAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Firework.UIs.Internals.Animations.FireworkIcon;

/// <summary>
/// Names the firework icon's appear and burst animations, next to the inherited ones. No idle is
/// declared here, so a caller wanting a neutral animation has just the inherited names to choose
/// from.
/// </summary>
public class FireworkIconAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FireworkIconAppear = new("FireworkIconAppear");
	public static readonly global::Client.Animation FireworkIconBurst = new("FireworkIconBurst");
}
