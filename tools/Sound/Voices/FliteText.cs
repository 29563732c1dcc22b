namespace WrenfoldTools.Sound;

/// <summary>A text for one of flite's voices, and how to say it.</summary>
/// <param name="Voice">The name of the voice, such as "awb".</param>
/// <param name="Text">Words, or phonemes between slashes, as in "/s/".</param>
/// <param name="Lexicon">An entry of flite's lexicon for a word in the text; null if flite knows all words.</param>
internal sealed record FliteText(string Voice, string Text, string? Lexicon)
{
    /// <summary>The factor by which the speech is slower than the voice's recordings.</summary>
    public required float DurationStretch { get; init; }

    /// <summary>The mean pitch; 0 for that of the voice.</summary>
    public required float Hertz { get; init; }
}
