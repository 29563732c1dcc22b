namespace Recorder.Singing;

/// <summary>The time in which a vowel is held, in seconds of the clip.</summary>
/// <param name="VowelEnd">The end of the whole vowel, after which its consonants follow.</param>
internal readonly record struct HeldVowel(double Start, double End, double VowelEnd);
