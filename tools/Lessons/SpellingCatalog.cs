using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Lessons;

/// <summary>Determines the phonemes of words, and which letters stand for which phoneme.</summary>
internal sealed class SpellingCatalog
{
    public const string File = "rules/phonemes.tsv";

    /// <summary>The vowels among the letters.</summary>
    public const string Vowels = "aeiou";

    /// <summary>The first symbols of vowel sounds.</summary>
    private const string VowelSounds = "aɑæɒɐəɚeɛɜiɪᵻoɔuʊʌ";

    /// <summary>The letter that can be silent, as at the end of "cake".</summary>
    private const string SilentLetter = "e";

    /// <summary>The vowels that a single letter has before a consonant and a silent e, as in "five".</summary>
    private static readonly HashSet<string> LongVowels = ["eɪ", "iː", "aɪ", "əʊ", "uː"];

    /// <summary>The phonemes of the speech program that lessons do not distinguish from others.</summary>
    private static readonly Dictionary<string, string> Simplified = new()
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

    /// <summary>The rule for <see cref="SilentLetter"/>, which applies where no other rule explains the letter.</summary>
    private readonly SpellingRule _silentRule;

    private readonly PronunciationTable _pronunciations;

    public SpellingCatalog(ContentContext context)
    {
        var rules = TableLines.Read(context, File).Select(static line => SpellingRule.Parse(line.Cells)).ToArray();
        _silentRule = rules.Single(static rule => rule.IsSilent);
        _rules = [.. rules.Where(rule => rule != _silentRule)];
        _pronunciations = new PronunciationTable(SoundSources.Of(context));
    }

    /// <summary>The phonemes of texts as the speech program pronounces them.</summary>
    public static IReadOnlyList<string[]> Pronounce(IReadOnlyList<string> texts, string culture)
    {
        var voice = culture == Cultures.British ? "en-gb-x-rp" : "en-us";
        // Blank lines separate the texts.
        var input = Encoding.UTF8.GetBytes(string.Join("\n\n", texts));
        var spoken = Encoding.UTF8.GetString(ExternalProgram.RunWith(input, "espeak-ng", "espeak-ng", "-v", voice, "-q", "--ipa", "--sep=_", "--stdin"));
        var lines = spoken.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        // A comma or a second sentence begins a new line, after which every text would get the phonemes of another one.
        if (lines.Length != texts.Count)
            throw new ContentException($"the speech program wrote {lines.Length} lines for {texts.Count} texts; they must be single words or sentences");
        return [.. lines.Select(Sounds)];
    }

    /// <summary>The phonemes of words: those of <see cref="PronunciationTable"/>, or else those of the speech program.</summary>
    public IReadOnlyList<string[]> SoundsOf(IReadOnlyList<string> words, string culture) =>
        [.. words.Zip(Pronounce(words, culture), (word, spoken) => OwnSoundsOf(word, culture) ?? AsTaught(word, spoken, culture))];

    /// <summary>Splits a word into letters with their phonemes; returns null if the rules do not explain it.</summary>
    public IReadOnlyList<SpelledSound>? Spell(string word, string[] pronounced, string culture) =>
        Spell(word.ToLowerInvariant(), 0, pronounced, 0, culture);

    public static bool IsVowel(string phoneme) => VowelSounds.Contains(phoneme[0]);

    /// <summary>Reads the phonemes in the output of the speech program.</summary>
    private static string[] Sounds(string spoken) =>
    [
        .. WithoutStress(spoken).Replace("\u200d", "", StringComparison.Ordinal)
            .Split(['_', ' '], StringSplitOptions.RemoveEmptyEntries)
            .SelectMany(static sound => Simplified.GetValueOrDefault(sound, sound).Split(' ')),
    ];

    private static string WithoutStress(string sounds) =>
        sounds.Replace("ˈ", "", StringComparison.Ordinal).Replace("ˌ", "", StringComparison.Ordinal);

    /// <summary>Corrects phonemes that the speech program pronounces differently from teachers.</summary>
    /// <remarks>These are the end of "baby" and "babies" in British English, and in American English an r that begins a syllable, as in "bakery".</remarks>
    private static string[] AsTaught(string word, string[] sounds, string culture)
    {
        if (culture == Cultures.American)
        {
            for (var i = 0; i < sounds.Length - 1; i++)
            {
                if (sounds[i] == "ɚ" && sounds[i + 1] == "ɹ")
                    sounds[i] = "ə";
            }

            return sounds;
        }

        var last = word.EndsWith("ies", StringComparison.Ordinal) && sounds is [.., "ɪ", "z"] ? sounds.Length - 2 : sounds.Length - 1;
        if (sounds[last] == "ɪ")
            sounds[last] = "iː";
        return sounds;
    }

    /// <summary>Whether a word has some phonemes at an index.</summary>
    private static bool IsSpoken(string[] spoken, string[] sounds, int index) => sounds.AsSpan(index).StartsWith(spoken);

    /// <summary>Whether a word has some letters at an index, and can be split after them.</summary>
    private static bool IsWritten(string letters, string word, int index)
    {
        if (!word.AsSpan(index).StartsWith(letters))
            return false;
        var next = index + letters.Length;
        if (next == word.Length)
            return true;
        // The two letters in "ball" belong together, and the e of "ce" is only silent before a consonant.
        var splitsDoubleConsonant = word[next] == word[next - 1] && !Vowels.Contains(word[next]);
        var endsBeforeVowel = letters is [var first, .., 'e'] && !Vowels.Contains(first) && (Vowels + "y").Contains(word[next]);
        return !splitsDoubleConsonant && !endsBeforeVowel;
    }

    /// <summary>Whether some letters are a consonant with the silent e that makes the vowel before it long, as in "five" but not in "twelve".</summary>
    private static bool HoldSilentE(string letters, string word, int index, string[] sounds, int sound)
    {
        var isConsonantWithE = letters is [_, 'e'] && !IsVowel(sounds[sound]);
        if (!isConsonantWithE || index == 0 || sound == 0)
            return false;
        var isAfterSingleVowel = Vowels.Contains(word[index - 1]) && (index == 1 || !Vowels.Contains(word[index - 2]));
        return isAfterSingleVowel && LongVowels.Contains(sounds[sound - 1]);
    }

    private string[]? OwnSoundsOf(string word, string culture) =>
        _pronunciations.SoundsOf(word, culture)?.Select(WithoutStress).Select(static sound => Simplified.GetValueOrDefault(sound, sound)).ToArray();

    /// <summary>Splits the rest of a word, from the given letter and sound on.</summary>
    private List<SpelledSound>? Spell(string word, int letter, string[] sounds, int sound, string culture)
    {
        if (letter < word.Length && word[letter] is '-' or ' ')
            letter++;
        if (sound == sounds.Length && letter == word.Length)
            return [];
        var fitting =
            from rule in _rules
            from spoken in rule.Spoken[culture]
            where IsSpoken(spoken, sounds, sound)
            from letters in rule.Letters
            where IsWritten(letters, word, letter) && !HoldSilentE(letters, word, letter, sounds, sound)
            orderby spoken.Length descending, letters.Length descending
            select (rule, letters, spoken.Length);
        foreach (var (rule, letters, length) in fitting)
        {
            if (Spell(word, letter + letters.Length, sounds, sound + length, culture) is not { } rest)
                continue;
            rest.Insert(0, new SpelledSound(letters, rule));
            return rest;
        }

        var isSilent = letter > 0 && word.AsSpan(letter).StartsWith(SilentLetter) && !Vowels.Contains(word[letter - 1]);
        if (!isSilent || Spell(word, letter + SilentLetter.Length, sounds, sound, culture) is not { } others)
            return null;
        others.Insert(0, new SpelledSound(SilentLetter, _silentRule));
        return others;
    }
}
