using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Finds out how words sound, and which of their letters stand for which sound.</summary>
internal sealed class SpellingCatalog
{
    public const string File = "rules/phonemes.tsv";

    private const char Stress = 'ˈ';

    /// <summary>Shades of sounds that no child is taught.</summary>
    private static readonly Dictionary<string, string> Alike = new()
    {
        ["ɾ"] = "t",
        ["ɚ"] = "ə",
        ["ɐ"] = "ə",
        ["ʌɹ"] = "ə",
        ["ᵻ"] = "ɪ",
        ["e"] = "ɛ",
        ["i"] = "iː",
        ["u"] = "uː",
        ["ɔ"] = "ɔː",
        ["ɜ"] = "ɜː",
        ["oʊ"] = "əʊ",
        ["iə"] = "ɪə",
        ["ɔːɹ"] = "ɔː",
        ["oːɹ"] = "ɔː",
        ["ɑːɹ"] = "ɑː",
        ["ɛɹ"] = "eə",
        ["ɪɹ"] = "ɪə",
        ["əl"] = "ə l",
        ["aɪɚ"] = "aɪ ə",
        ["aɪə"] = "aɪ ə",
    };

    private readonly List<(string[] Sounds, string[] Letters, string Speech, string Taught)> _rules;

    public SpellingCatalog(ContentContext context) => _rules =
    [
        .. context.ReadText(File).Split('\n')
            .Where(static line => line.Length > 0 && line[0] != '#')
            .Select(static line => line.TrimEnd('\r').Split('\t'))
            .Select(static cells => (
                cells[0].Split(' '),
                cells[1].Split(' ').OrderByDescending(static letters => letters.Length).ToArray(),
                cells[2],
                cells.ElementAtOrDefault(3) ?? cells[0].Replace(" ", "", StringComparison.Ordinal)))
            .OrderByDescending(static rule => rule.Item1.Length),
    ];

    /// <summary>The sounds of the words in a culture; a stressed one begins with the mark of stress.</summary>
    public static IReadOnlyList<string[]> Pronounce(IReadOnlyList<string> words, string culture)
    {
        var voice = culture == Cultures.British ? "en-gb-x-rp" : "en-us";
        // The blank lines keep the words apart.
        var input = Encoding.UTF8.GetBytes(string.Join("\n\n", words));
        var spoken = Encoding.UTF8.GetString(ExternalProgram.RunWith(input, "espeak-ng", "espeak-ng", "-v", voice, "-q", "--ipa", "--sep=_", "--stdin"));
        return [.. spoken.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(Sounds)];
    }

    /// <summary>Parts a word into letters with their sounds; null if the rules don't know how.</summary>
    public IReadOnlyList<SpelledSound>? Spell(string word, string[] pronounced)
    {
        var sounds = Array.ConvertAll(pronounced, static sound => sound.TrimStart(Stress));
        return Spell(word, 0, sounds, 0);
    }

    /// <summary>The word for the lexicon of the speech program, which marks each vowel as stressed or not.</summary>
    public string Lexicon(string word, string[] pronounced)
    {
        var phones = pronounced.SelectMany(sound =>
        {
            var plain = sound.TrimStart(Stress);
            var speech = _rules.Find(rule => rule.Sounds is [var only] && only == plain).Speech
                ?? throw new ContentException($"the sound {plain} is unknown", File);
            return speech.Split(' ').Select((phone, place) => "aeiou".Contains(phone[0]) ? phone + (place == 0 && sound[0] == Stress ? '1' : '0') : phone);
        });
        return $"{word} nil : {string.Join(' ', phones)}";
    }

    private static string[] Sounds(string spoken) =>
    [
        .. spoken.Replace("ˌ", "", StringComparison.Ordinal).Replace("\u200d", "", StringComparison.Ordinal)
            .Split('_', StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(static sound =>
        {
            var plain = sound.TrimStart(Stress);
            return (sound[..^plain.Length] + Alike.GetValueOrDefault(plain, plain)).Split(' ');
        }),
    ];

    private List<SpelledSound>? Spell(string word, int letter, string[] sounds, int sound)
    {
        if (sound == sounds.Length)
            return letter == word.Length ? [] : null;
        if (letter < word.Length && word[letter] == '-')
            letter++;
        foreach (var rule in _rules)
        {
            if (!sounds.AsSpan(sound).StartsWith(rule.Sounds))
                continue;
            foreach (var letters in rule.Letters)
            {
                if (string.CompareOrdinal(word, letter, letters, 0, letters.Length) != 0)
                    continue;
                var nextLetter = letter + letters.Length;
                var nextSound = sound + rule.Sounds.Length;
                // The last e of "cake" is silent.
                var end = nextSound == sounds.Length && word[nextLetter..] == "e" ? word.Length : nextLetter;
                if (Spell(word, end, sounds, nextSound) is not { } rest)
                    continue;
                rest.Insert(0, new SpelledSound(word[letter..end], rule.Taught, rule.Speech));
                return rest;
            }
        }

        return null;
    }
}
