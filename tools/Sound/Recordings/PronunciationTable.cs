using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The words that espeak-ng pronounces badly, with their own phonemes.</summary>
public sealed class PronunciationTable
{
    public const string File = "rules/pronunciations.tsv";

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

    private readonly Dictionary<string, string[]> _sounds = new(StringComparer.OrdinalIgnoreCase);

    /// <exception cref="ContentException">A row has a mistake. The exception names its line.</exception>
    public PronunciationTable(SoundSources sources)
    {
        foreach (var (line, cells) in TableLines.Parse(sources.ReadRequired(File)))
        {
            if (FindMistake(cells) is { } mistake)
                throw new ContentException(mistake, File, line);
            _sounds.Add(cells[0], cells[1..]);
        }
    }

    /// <summary>The sounds of an entry, with marks of stress; null if there is no such entry.</summary>
    public string[]? SoundsOf(string words, string culture)
    {
        if (!_sounds.TryGetValue(words, out var cells))
            return null;
        return (culture == Cultures.American && cells is [_, { Length: > 0 } american] ? american : cells[0]).Split(' ');
    }

    /// <summary>Finds the words of a clause that have their own pronunciation. An entry can consist of several words, such as "fire engine".</summary>
    public IReadOnlyList<(int First, int Count, string Phonemes)> FindIn(string[] words, string culture)
    {
        var found = new List<(int, int, string)>();
        for (var first = 0; first < words.Length; first++)
        {
            for (var count = Math.Min(LongestEntry, words.Length - first); count > 0; count--)
            {
                if (SoundsOf(string.Join(' ', words[first..(first + count)]), culture) is not { } sounds)
                    continue;
                found.Add((first, count, ToPhonemes(sounds, culture)));
                first += count - 1;
                break;
            }
        }

        return found;
    }

    private string? FindMistake(string[] cells)
    {
        var words = cells[0];
        if (words.Length == 0 || cells.Length is < 2 or > 3 || cells[1].Length == 0)
            return "a row has the words, a tab and their sounds, and can have a tab and the American sounds";
        if (words.Split(' ').Length > LongestEntry)
            return $"\"{words}\" has more than {LongestEntry} words";
        if (_sounds.ContainsKey(words))
            return $"\"{words}\" has a row already";
        var phonemes = string.Concat(cells[1..].Zip(Cultures.All, static (sounds, culture) => ToPhonemes(sounds.Split(' '), culture)));
        return phonemes.FirstOrDefault(static phoneme => !ModelPhonemes.Numbers.ContainsKey(phoneme)) is var unknown and not '\0'
            ? $"the speech model does not know the sound \"{unknown}\"{(unknown == 'g' ? ": write \"ɡ\"" : "")}"
            : null;
    }

    private static string ToPhonemes(string[] sounds, string culture) => EnglishPhonemes.Convert(string.Concat(sounds.Select(Tie)), culture);

    private static string Tie(string sound)
    {
        if (sound == WordBoundary)
            return " ";
        var plain = sound.TrimStart('ˈ', 'ˌ');
        return sound[..^plain.Length] + Tied.GetValueOrDefault(plain, plain);
    }
}
