using System;
using System.Linq;
using Client.Localisation;
using Tech.Localisation;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Reads letters and numbers from the keys of the words. A word's key is like "AlphabetPhonicsAnt2".</summary>
public static class AlphabetPhonicsHelper
{
    public const string Alphabets = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    public const string LetterParameter = "AlphabetLetter";
    public const string WordParameter = "FoundationPhonicsItem";

    public static bool IsAlphabet(char letter) => GetAlphabetParamValue(letter) >= 0;

    public static int GetAlphabetParamValue(char letter) => Alphabets.IndexOf(char.ToUpperInvariant(letter), StringComparison.Ordinal);

    /// <summary>The number by which the narration knows a word.</summary>
    public static int GetVocabParamValue(string text) =>
        text.SkipWhile(static sign => !char.IsAsciiDigit(sign)).TakeWhile(char.IsAsciiDigit).Aggregate(0, static (sum, digit) => sum * 10 + digit - '0');

    /// <summary>Chooses the key of a narration by the kind of English that is taught.</summary>
    public static object InTeachingCulture(object british, object american) => LocalisationManager.TeachingCulture switch
    {
        TeachingCulture.EnglishUk => british,
        TeachingCulture.EnglishUs => american,
        var other => throw new InvalidOperationException("Unsupported Teaching Culture: " + other),
    };
}
