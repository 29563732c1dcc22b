using System;
using System.Collections.Generic;
using System.Linq;
using Client.Localisation;
using Tech.General;
using Tech.Localisation;
using Uk = Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities.FoundationPhonics_UK;
using Us = Client.FMOD.Banks.FoundationPhonics_US.vo.Activities.FoundationPhonics_US;

namespace Client.Activities.AlphabetPhonics;

/// <summary>Reads letters, words and narrations from the keys of the assets. A word's key is like "AlphabetPhonicsAnt2".</summary>
public static class AlphabetPhonicsHelper
{
    public const string Alphabets = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
    public const string LetterParameter = "AlphabetLetter";
    public const string WordParameter = "FoundationPhonicsItem";

    private const string Prefix = "AlphabetPhonics";

    public static bool IsAlphabet(char letter) => GetAlphabetParamValue(letter) >= 0;

    public static int GetAlphabetParamValue(char letter) => Alphabets.IndexOf(char.ToUpperInvariant(letter), StringComparison.Ordinal);

    /// <summary>The number by which the narration knows a word.</summary>
    public static int GetVocabParamValue(string text) =>
        text.SkipWhile(static sign => !char.IsAsciiDigit(sign)).TakeWhile(char.IsAsciiDigit).Aggregate(0, static (sum, digit) => sum * 10 + digit - '0');

    /// <summary>The keys of some of a letter's words, in any order.</summary>
    public static List<object> MakeVocabList(char letter)
    {
        var any = typeof(Assets.Activities.AlphabetPhonics.Alphabet.A);
        var words = Enum.GetValues(any.Assembly.GetType($"{any.Namespace}.{letter}", throwOnError: true)!).Cast<object>();
        return [.. Rand.ToRandomizedOrder(words.ToList()).Take(AlphabetPhonicsActivitySettings.NumberOfVocabs)];
    }

    /// <summary>A word in small letters, and the place of a letter in it.</summary>
    public static (string Word, int Focus) FindVocabAndFocusedIndex(object wordKey, char letter)
    {
        var word = string.Concat(wordKey.ToString()![Prefix.Length..].Where(char.IsLetter)).ToLowerInvariant();
        return (word, word.IndexOf(char.ToLowerInvariant(letter), StringComparison.Ordinal));
    }

    /// <summary>The narration in the kind of English that is taught.</summary>
    public static object InTeachingCulture(Uk narration) => LocalisationManager.TeachingCulture switch
    {
        TeachingCulture.EnglishUk => narration,
        TeachingCulture.EnglishUs => Enum.Parse<Us>(narration.ToString()),
        var other => throw new InvalidOperationException("Unsupported Teaching Culture: " + other),
    };
}
