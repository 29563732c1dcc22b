namespace WrenfoldTools.Lessons;

/// <summary>Some letters of a word, with the sound that they stand for.</summary>
internal sealed record SpelledSound(string Letters, SpellingRule Rule)
{
    /// <summary>The name of the sound in lessons.</summary>
    public string Sound => Rule.Sound;

    /// <summary>The letters and the sound, such as "sh ʃ". Words list their parts in this form, which is also the key of a phonic's document.</summary>
    public string Key => $"{Letters} {Sound}";
}
