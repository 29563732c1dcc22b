///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Firework.UIs.Internals.FireworkRocketUI_controller.FireworkRocketUIControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Firework.UIs.Internals.FireworkRocketUI_controller;

/// <summary>
/// Names the single animation that the rocket's UI version adds to the inherited pair. It is
/// separate from the rocket's own set, whose strings begin with "FireworkRocket_".
/// </summary>
public class FireworkRocketUIControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FireworkRocketUI = new("FireworkRocketUI");
}
