using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>Compares what the recogniser heard with what was spoken. Words that sound alike are equal, such as "meet" and "meat", or "ten" and "10".</summary>
internal sealed partial class HeardWords(EnglishPhonemes phonemes)
{
    private readonly ConcurrentDictionary<(string Word, string Culture), string> _sounds = new();

    public static int Count(string text) => WordsOf(text).Length;

    /// <summary>Counts the words that are wrong, missing or added.</summary>
    public int CountErrors(string text, string heard, string culture)
    {
        // Some words are written apart or together, such as "goodnight". Joined, "any more" and "a bus" have other sounds than the recogniser's spelling.
        if (LettersOf(text) == LettersOf(heard))
            return 0;
        var spoken = SoundsOf(text, culture);
        var understood = SoundsOf(heard, culture);
        return string.Concat(spoken) == string.Concat(understood) ? 0 : Math.Max(1, Distance(spoken, understood));
    }

    private static string[] WordsOf(string text) =>
        [.. Word().Matches(Note().Replace(text.Replace('’', '\''), " ")).Select(static word => word.Value.ToLowerInvariant())];

    private static string LettersOf(string text) => string.Concat(WordsOf(text)).Replace("'", "", StringComparison.Ordinal);

    private string[] SoundsOf(string text, string culture) =>
        [.. WordsOf(text).Select(word => _sounds.GetOrAdd((word, culture), key => SoundOf(key.Word, key.Culture)))];

    private string SoundOf(string word, string culture)
    {
        // espeak-ng pronounces the figure otherwise than the word, which has a pronunciation of its own.
        var written = word == "1" ? "one" : word;
        return Unheard().Replace(phonemes.Transcribe(written, culture), "");
    }

    /// <summary>The smallest number of words to change, remove or add.</summary>
    private static int Distance(string[] first, string[] second)
    {
        var row = Enumerable.Range(0, second.Length + 1).ToArray();
        for (var i = 1; i <= first.Length; i++)
        {
            var diagonal = row[0];
            row[0] = i;
            for (var j = 1; j <= second.Length; j++)
            {
                var changed = diagonal + (first[i - 1] == second[j - 1] ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(changed, Math.Min(row[j], row[j - 1]) + 1);
            }
        }

        return row[^1];
    }

    [GeneratedRegex(@"[\p{L}\p{N}]+('\p{L}+)?")]
    private static partial Regex Word();

    /// <summary>What the recogniser says about noises, as in "(music)".</summary>
    [GeneratedRegex(@"\([^)]*\)|\[[^\]]*\]|\*[^*]*\*")]
    private static partial Regex Note();

    /// <summary>Stress, blanks and the mark at the end, which do not distinguish words.</summary>
    [GeneratedRegex("[ˈˌ .]")]
    private static partial Regex Unheard();
}
