using System;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>Respells the English words that the speech programs mispronounce, such as noises, which they would read letter by letter.</summary>
internal static partial class EnglishSpelling
{
    private static readonly Dictionary<string, string> Respellings = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Corra"] = "korra",
        ["yoghurt"] = "yogurt",
        ["baa"] = "bah",
        ["maa"] = "mah",
        ["waa"] = "wah",
        ["brr"] = "burr",
        ["grr"] = "gurr",
        ["mmm"] = EnglishTextAnalyzer.LongM,
        ["zzz"] = EnglishTextAnalyzer.LongZ,

        // The programs leave out the second syllable, so these words would be too fast for a beginner.
        ["aren't"] = "arent",
        ["couldn't"] = "couldent",
        ["didn't"] = "dident",
        ["doesn't"] = "dozent",
        ["isn't"] = "izent",
        ["wouldn't"] = "wouldent",
    };

    public static string Respell(string text) =>
        Word().Replace(InnerExclamationMark().Replace(text, ","), static word => Respellings.GetValueOrDefault(word.Value.Replace('’', '\''), word.Value));

    [GeneratedRegex("[A-Za-z]+(['’]t)?", RegexOptions.ExplicitCapture)]
    private static partial Regex Word();

    /// <summary>The mark in <c>"Help!" says Mia.</c> The programs pause there only at a comma.</summary>
    [GeneratedRegex("""!(?=["”’] \p{Ll})""")]
    private static partial Regex InnerExclamationMark();
}
