///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.VocabText.VocabTextAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.AlphabetPhonics.Physicals.Internals.Animation.VocabText;

/// <summary>
/// Names the focus animations of the vocab text, on top of those inherited from ActorAnimations.
/// None is a real Animation built from the string "None", so a null check does not detect it;
/// compare with the field instead.
/// </summary>
public class VocabTextAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation VocabTextLeftFocused = new("VocabTextLeftFocused");
	public static readonly global::Client.Animation None = new("None");
	public static readonly global::Client.Animation VocabTextRightFocused = new("VocabTextRightFocused");
}
