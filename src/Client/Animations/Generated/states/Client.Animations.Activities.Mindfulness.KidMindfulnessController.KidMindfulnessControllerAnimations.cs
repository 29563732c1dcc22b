///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Mindfulness.KidMindfulnessController.KidMindfulnessControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Mindfulness.KidMindfulnessController;

/// <summary>
/// Lists the animation names of KidMindfulnessController as static fields built once per process.
/// Nothing here plays them or fixes their sequence, so the order of use is up to the caller.
/// </summary>
public class KidMindfulnessControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Breathe = new("Breathe");
	public static readonly global::Client.Animation End = new("End");
	public static readonly global::Client.Animation Instruction = new("Instruction");
	public static readonly global::Client.Animation Start = new("Start");
	/// <summary>
	/// A separate entry from Start: the string is "Start_Idle" with an underscore, which the
	/// identifier drops.
	/// </summary>
	public static readonly global::Client.Animation StartIdle = new("Start_Idle");
}
