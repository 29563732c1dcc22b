using GameEngine;

namespace Client.Activities.AlphabetPhonics;

/// <summary>The number of words for each letter, and the colours of the letters.</summary>
public static class AlphabetPhonicsActivitySettings
{
    public const int NumberOfVocabs = 3;
    public static readonly Color NormalLetterColor = Color.White;
    public static readonly Color FocusedLetterColor = new(0.7058824f, 1, 0);
}
