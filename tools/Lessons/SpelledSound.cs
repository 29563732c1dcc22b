namespace WrenfoldTools.Lessons;

/// <summary>Some letters of a word with the sound that they stand for.</summary>
internal sealed record SpelledSound(string Letters, SpellingRule Rule, bool IsStressed)
{
    /// <summary>The name of the sound in lessons.</summary>
    public string Sound => Rule.Sound;
}
