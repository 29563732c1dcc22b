using System;
using System.Linq;
using Client.Localisation;
using Tech.Localisation;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Chooses the narration of letters and words, and calculates its parameters.</summary>
/// <remarks>The asset key of a word is, for example, "AlphabetPhonicsAnt2".</remarks>
public static class AlphabetPhonicsHelper
{
    public const string Alphabets = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    public const string LetterParameter = "AlphabetLetter";
    public const string WordParameter = "FoundationPhonicsItem";

    public static bool IsAlphabet(char letter) => GetAlphabetParamValue(letter) >= 0;

    public static int GetAlphabetParamValue(char letter) => Alphabets.IndexOf(char.ToUpperInvariant(letter), StringComparison.Ordinal);

    /// <summary>Returns the number in the asset key of a word, which selects the word in the narration.</summary>
    public static int GetVocabParamValue(string text) =>
        text.SkipWhile(static sign => !char.IsAsciiDigit(sign)).TakeWhile(char.IsAsciiDigit).Aggregate(0, static (sum, digit) => sum * 10 + digit - '0');

    /// <summary>Chooses the British or the American narration, depending on the teaching culture.</summary>
    public static object InTeachingCulture(object british, object american) => LocalisationManager.TeachingCulture switch
    {
        TeachingCulture.EnglishUk => british,
        TeachingCulture.EnglishUs => american,
        var other => throw new InvalidOperationException("Unsupported Teaching Culture: " + other),
    };
}
