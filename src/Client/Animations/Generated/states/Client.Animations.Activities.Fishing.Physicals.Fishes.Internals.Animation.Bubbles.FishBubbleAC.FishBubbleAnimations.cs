///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.Bubbles.FishBubbleAC.FishBubbleAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Fishing.Physicals.Fishes.Internals.Animation.Bubbles.FishBubbleAC;

/// <summary>
/// Names the animations of a fish's bubble, together with the inherited ones. Enter and Activate
/// are different names, as are Exit and Idle, and declaration order says nothing about play order:
/// Activate is declared first and Enter last.
/// </summary>
public class FishBubbleAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FishBubbleActivate = new("FishBubbleActivate");
	public static readonly global::Client.Animation FishBubbleIdle = new("FishBubbleIdle");
	public static readonly global::Client.Animation FishBubbleExit = new("FishBubbleExit");
	public static readonly global::Client.Animation FishBubbleEnter = new("FishBubbleEnter");
}
