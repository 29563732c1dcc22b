namespace Recorder.Singing;

/// <summary>A vowel of a phrase: where it is heard in the speech, and the note on which it is sung.</summary>
/// <param name="SpokenStart">The second at which the vowel starts in the speech.</param>
/// <param name="SpokenEnd">The second at which the vowel ends in the speech.</param>
/// <param name="SungStart">The second of the clip at which the vowel has to start.</param>
/// <param name="IsDiphthong">Whether the vowel changes towards its end.</param>
internal readonly record struct SungVowel(double SpokenStart, double SpokenEnd, double SungStart, bool IsDiphthong)
{
    public double SpokenLength => SpokenEnd - SpokenStart;
}
