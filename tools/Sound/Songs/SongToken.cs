namespace WrenfoldTools.Sound;

/// <summary>An entry in a row of a song's score: a note, a sung syllable, a pose or a stage direction.</summary>
/// <param name="Beat">The beat of the part, from 0, at which the entry begins.</param>
/// <param name="Length">The length in beats.</param>
/// <param name="Text">The entry as it is written.</param>
public readonly record struct SongToken(double Beat, double Length, string Text)
{
    /// <summary>Whether the entry is a rest, or continues a note that was never started.</summary>
    public bool IsRest => Text is "-" or "_";
}
