///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.LetterAnimator.LetterAnimatorAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.LetterAnimator;

/// <summary>
/// Adds three named animations to the Default and Dialogue inherited from ActorAnimations. Each is
/// built once, when the type is initialised, from a string equal to its field name, and is then
/// shared by its users.
/// </summary>
public class LetterAnimatorAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Intro = new("Intro");
	public static readonly global::Client.Animation Outro = new("Outro");
	public static readonly global::Client.Animation Hidden = new("Hidden");
}
