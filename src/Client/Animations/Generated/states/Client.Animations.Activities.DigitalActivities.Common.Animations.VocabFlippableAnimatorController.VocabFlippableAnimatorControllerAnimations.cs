///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.DigitalActivities.Common.Animations.VocabFlippableAnimatorController.VocabFlippableAnimatorControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.DigitalActivities.Common.Animations.VocabFlippableAnimatorController;

/// <summary>
/// Names the animations of a flippable vocab item, with Default and Dialogue inherited. Flipping
/// over and flipping down are two separate animations and not one with a direction flag, so a
/// caller has to pick the field that suits the side it wants.
/// </summary>
public class VocabFlippableAnimatorControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation VocabFlipOver = new("VocabFlipOver");
	public static readonly global::Client.Animation VocabFlipDown = new("VocabFlipDown");
}
