///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.MemoryMatch.Animation.ImageRevealingEffects.ImageRevealingEffectsAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.MemoryMatch.Animation.ImageRevealingEffects;

/// <summary>
/// Wraps the single animation name "ImageReveal" in a static Client.Animation, so a misspelt
/// reference fails at compile time rather than passing as a wrong string.
/// </summary>
public class ImageRevealingEffectsAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ImageReveal = new("ImageReveal");
}
