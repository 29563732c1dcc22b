///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.SandcastleController.SandcastleControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.SandcastleController;

/// <summary>
/// Names the small sandcastle's build and idle animations, which are unnumbered, unlike those of
/// the big one; parameters come from the inherited class alone.
/// </summary>
public class SandcastleControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation SandcastleBuild = new("Sandcastle_Build");
	public static readonly global::Client.Animation SandcastleIdle = new("Sandcastle_Idle");
}
