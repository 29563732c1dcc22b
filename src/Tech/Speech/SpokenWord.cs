namespace Tech.Speech;

/// <summary>A homophone of another word. Not used at present.</summary>
/// <param name="WordClean">The other word, in lower case.</param>
/// <param name="WordRaw">The homophone itself, as the dictionary writes it.</param>
/// <param name="Phonemes">The shared pronunciation.</param>
public sealed record SpokenWord(string WordClean, string WordRaw, string Phonemes);
