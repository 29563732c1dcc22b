using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The words that espeak-ng pronounces badly, with their own phonemes.</summary>
internal sealed class PronunciationTable
{
    /// <summary>The largest number of words in an entry.</summary>
    private const int LongestEntry = 3;

    /// <summary>The mark between two words of an entry.</summary>
    private const string WordBoundary = "|";

    /// <summary>The sounds as the table writes them, which lacks the ties of espeak-ng.</summary>
    private static readonly Dictionary<string, string> Tied = new()
    {
        ["aɪ"] = "a^ɪ",
        ["aʊ"] = "a^ʊ",
        ["eɪ"] = "e^ɪ",
        ["ɔɪ"] = "ɔ^ɪ",
        ["əʊ"] = "ə^ʊ",
        ["eə"] = "e^ə",
        ["dʒ"] = "d^ʒ",
        ["tʃ"] = "t^ʃ",
    };

    private readonly Dictionary<string, string[]> _sounds;

    /// <param name="table">The text of <c>rules/pronunciations.tsv</c>.</param>
    public PronunciationTable(string table) =>
        _sounds = TableLines.Parse(table).ToDictionary(static line => line.Cells[0], static line => line.Cells[1..], StringComparer.OrdinalIgnoreCase);

    /// <summary>Finds the words of a clause that have their own pronunciation. An entry can consist of several words, such as "fire engine".</summary>
    public IReadOnlyList<(int First, int Count, string Phonemes)> FindIn(string[] words, string culture)
    {
        var found = new List<(int, int, string)>();
        for (var first = 0; first < words.Length; first++)
        {
            for (var count = Math.Min(LongestEntry, words.Length - first); count > 0; count--)
            {
                if (!_sounds.TryGetValue(string.Join(' ', words[first..(first + count)]), out var sounds))
                    continue;
                found.Add((first, count, ToPhonemes(sounds, culture)));
                first += count - 1;
                break;
            }
        }

        return found;
    }

    private static string ToPhonemes(string[] sounds, string culture)
    {
        var own = culture == Cultures.American && sounds is [_, { Length: > 0 } american] ? american : sounds[0];
        return EnglishPhonemes.Convert(string.Concat(own.Split(' ').Select(Tie)), culture);
    }

    private static string Tie(string sound)
    {
        if (sound == WordBoundary)
            return " ";
        var plain = sound.TrimStart('ˈ', 'ˌ');
        return sound[..^plain.Length] + Tied.GetValueOrDefault(plain, plain);
    }
}
