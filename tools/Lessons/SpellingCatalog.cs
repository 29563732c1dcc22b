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

    /// <summary>The words that the speech program pronounces badly, with their own sounds.</summary>
    public const string OwnSoundsFile = "rules/pronunciations.tsv";

    private const char Stress = 'ˈ';
    private const string Vowels = "aeiou";

    /// <summary>The last e of "cake" has no sound of its own.</summary>
    private const string SilentLetter = "e";

    /// <summary>Shades of sounds that no child is taught.</summary>
    private static readonly Dictionary<string, string> Alike = new()
    {
        ["ɾ"] = "t",
        ["ɐ"] = "ə",
        ["ʌɹ"] = "ə ɹ",
        ["ᵻ"] = "ɪ",
        ["e"] = "ɛ",
        ["i"] = "iː",
        ["u"] = "uː",
        ["ɔ"] = "ɔː",
        ["ɜ"] = "ɜː",
        ["oʊ"] = "əʊ",
        ["iə"] = "ɪə",
        ["oːɹ"] = "ɔːɹ",
        ["ʊɹ"] = "ɔːɹ",
        ["ʊə"] = "ɔː",
        ["əl"] = "ə l",
        ["aɪɚ"] = "aɪ ɚ",
        ["aɪə"] = "aɪ ə",
    };

    private readonly SpellingRule[] _rules;

    /// <summary>Has no letters of its own: a word may contain it wherever nothing else explains an e.</summary>
    private readonly SpellingRule _silence;

    private readonly Dictionary<string, string[]> _ownSounds;

    public SpellingCatalog(ContentContext context)
    {
        var rules = Lines(context, File).Select(SpellingRule.Parse).ToArray();
        _silence = rules.Single(static rule => rule.IsSilent);
        _rules = [.. rules.Where(rule => rule != _silence)];
        _ownSounds = Lines(context, OwnSoundsFile).Select(static line => line.Split('\t')).ToDictionary(static cells => cells[0], static cells => cells[1..]);
    }

    /// <summary>The sounds of texts as the speech program says them in a culture; a stressed one begins with the mark of stress.</summary>
    public static IReadOnlyList<string[]> Pronounce(IReadOnlyList<string> texts, string culture)
    {
        var voice = culture == Cultures.British ? "en-gb-x-rp" : "en-us";
        // The blank lines keep the texts apart.
        var input = Encoding.UTF8.GetBytes(string.Join("\n\n", texts));
        var spoken = Encoding.UTF8.GetString(ExternalProgram.RunWith(input, "espeak-ng", "espeak-ng", "-v", voice, "-q", "--ipa", "--sep=_", "--stdin"));
        return [.. spoken.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(Sounds)];
    }

    /// <summary>The sounds of words: their own, or else what the speech program says.</summary>
    public IReadOnlyList<string[]> SoundsOf(IReadOnlyList<string> words, string culture) =>
        [.. words.Zip(Pronounce(words, culture), (word, spoken) => OwnSoundsOf(word, culture)?.Split(' ') ?? AsTaught(word, spoken, culture))];

    /// <summary>Splits a word into letters with their sounds; null if the rules don't know how.</summary>
    public IReadOnlyList<SpelledSound>? Spell(string word, string[] pronounced, string culture) =>
        Spell(word.ToLowerInvariant(), 0, pronounced, 0, culture);

    /// <summary>The word for the lexicon of the speech program, which marks each vowel as stressed or not.</summary>
    public static string Lexicon(string word, IEnumerable<SpelledSound> spelled, string culture)
    {
        var phones = spelled.Where(static part => !part.Rule.IsSilent).SelectMany(part =>
        {
            var phones = part.Rule.PhonesIn(culture);
            var stressed = part.IsStressed ? Array.FindIndex(phones, IsVowel) : -1;
            return phones.Select((phone, place) => IsVowel(phone) ? phone + (place == stressed ? '1' : '0') : phone);
        });
        return $"{word} nil : {string.Join(' ', phones)}";
    }

    private static IEnumerable<string> Lines(ContentContext context, string file) => context.ReadText(file).Split('\n')
        .Select(static line => line.TrimEnd('\r'))
        .Where(static line => line.Length > 0 && line[0] != '#');

    private static bool IsVowel(string phone) => Vowels.Contains(phone[0]);

    private static string[] Sounds(string spoken) =>
    [
        .. spoken.Replace("ˌ", "", StringComparison.Ordinal).Replace("\u200d", "", StringComparison.Ordinal)
            .Split(['_', ' '], StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(static sound =>
        {
            var plain = sound.TrimStart(Stress);
            return (sound[..^plain.Length] + Alike.GetValueOrDefault(plain, plain)).Split(' ');
        }),
    ];

    /// <summary>Mends what the speech program says unlike teachers: the end of "baby" and "babies", and the r that opens a syllable, as in "bakery".</summary>
    private static string[] AsTaught(string word, string[] sounds, string culture)
    {
        if (culture == Cultures.American)
        {
            for (var i = 0; i < sounds.Length - 1; i++)
            {
                if (sounds[i] == "ɚ" && sounds[i + 1].TrimStart(Stress) == "ɹ")
                    sounds[i] = "ə";
            }

            return sounds;
        }

        var last = word.EndsWith("ies", StringComparison.Ordinal) && sounds is [.., "ɪ", "z"] ? sounds.Length - 2 : sounds.Length - 1;
        if (sounds[last] == "ɪ")
            sounds[last] = "iː";
        return sounds;
    }

    private static bool IsSaid(string[] spoken, string[] sounds, int place) => place + spoken.Length <= sounds.Length
        && spoken.Index().All(part => sounds[place + part.Index].AsSpan().TrimStart(Stress).SequenceEqual(part.Item));

    /// <summary>Whether the letters stand there and end where a teacher would end them.</summary>
    private static bool IsWritten(string letters, string word, int place)
    {
        if (string.CompareOrdinal(word, place, letters, 0, letters.Length) != 0)
            return false;
        var next = place + letters.Length;
        if (next == word.Length)
            return true;
        // Nobody tears the two letters of "ball" apart, and the e of "ce" is silent only before a consonant.
        var tearsPair = word[next] == word[next - 1] && !Vowels.Contains(word[next]);
        var takesVowel = letters is [var first, .., 'e'] && !Vowels.Contains(first) && (Vowels + "y").Contains(word[next]);
        return !tearsPair && !takesVowel;
    }

    private string? OwnSoundsOf(string word, string culture) => !_ownSounds.TryGetValue(word, out var own) ? null
        : culture == Cultures.American && own is [_, { Length: > 0 } american] ? american
        : own[0];

    private List<SpelledSound>? Spell(string word, int letter, string[] sounds, int sound, string culture)
    {
        if (letter < word.Length && word[letter] is '-' or ' ')
            letter++;
        if (sound == sounds.Length && letter == word.Length)
            return [];
        var fitting =
            from rule in _rules
            from spoken in rule.Spoken[culture]
            where IsSaid(spoken, sounds, sound)
            from letters in rule.Letters
            where IsWritten(letters, word, letter)
            orderby spoken.Length descending, letters.Length descending
            select (rule, letters, spoken.Length);
        foreach (var (rule, letters, length) in fitting)
        {
            if (Spell(word, letter + letters.Length, sounds, sound + length, culture) is not { } rest)
                continue;
            rest.Insert(0, new SpelledSound(letters, rule, sounds[sound..(sound + length)].Any(static spoken => spoken[0] == Stress)));
            return rest;
        }

        var isSilent = letter > 0 && string.CompareOrdinal(word, letter, SilentLetter, 0, SilentLetter.Length) == 0 && !Vowels.Contains(word[letter - 1]);
        if (!isSilent || Spell(word, letter + SilentLetter.Length, sounds, sound, culture) is not { } others)
            return null;
        others.Insert(0, new SpelledSound(SilentLetter, _silence, IsStressed: false));
        return others;
    }
}
