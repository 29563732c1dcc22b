namespace Tech.Speech;

/// <summary>A word that sounds like another one.</summary>
/// <param name="WordClean">The other one, in small letters.</param>
/// <param name="WordRaw">The word as the dictionary writes it.</param>
/// <param name="Phonemes">What both sound like.</param>
public sealed record SpokenWord(string WordClean, string WordRaw, string Phonemes);
