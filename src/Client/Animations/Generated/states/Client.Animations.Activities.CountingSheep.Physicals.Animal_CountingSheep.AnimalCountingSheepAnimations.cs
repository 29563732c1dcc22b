///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.CountingSheep.Physicals.Animal_CountingSheep.AnimalCountingSheepAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.CountingSheep.Physicals.Animal_CountingSheep;

/// <summary>
/// Names the animations of the counting sheep animal, in addition to the inherited ones. The
/// strings are short and general, and other classes use "Idle" too, so the class name in front of
/// the field is what tells a reader whose animation is meant.
/// </summary>
public class AnimalCountingSheepAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Bounce = new("Bounce");
	public static readonly global::Client.Animation Click = new("Click");
	public static readonly global::Client.Animation Run = new("Run");
	public static readonly global::Client.Animation Idle = new("Idle");
}
