using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>The sounds that the phonics course teaches, each by its letters, and the words in which children hear them.</summary>
internal static class LetterSounds
{
    public const int MostWords = 4;

    private const string Vowels = "aeiou";

    /// <summary>Letters whose sound is not written like them, first with the sound by which children meet them.</summary>
    private static readonly Dictionary<string, string[]> Sounds = new()
    {
        ["a"] = ["æ"],
        ["c"] = ["k"],
        ["e"] = ["ɛ"],
        ["g"] = ["ɡ"],
        ["i"] = ["ɪ"],
        ["j"] = ["dʒ"],
        ["o"] = ["ɒ"],
        ["qu"] = ["kw"],
        ["r"] = ["ɹ"],
        ["u"] = ["ʌ"],
        ["x"] = ["ks"],
        ["y"] = ["j"],
        ["ck"] = ["k"],
        ["sh"] = ["ʃ"],
        ["ch"] = ["tʃ"],
        ["th"] = ["θ", "ð"],
        ["ng"] = ["ŋ"],
        ["ai"] = ["eɪ"],
        ["ee"] = ["iː"],
        ["igh"] = ["aɪ"],
        ["oa"] = ["əʊ"],
        ["oo"] = ["uː", "ʊ"],
        ["ar"] = ["ɑːr"],
        ["or"] = ["ɔːr"],
        ["ur"] = ["ɜː"],
        ["ow"] = ["aʊ", "əʊ"],
        ["oi"] = ["ɔɪ"],
    };

    /// <summary>The letters with the sound by which children meet them, as words name their parts.</summary>
    public static string Of(string letters) => $"{letters} {SoundsOf(letters)[0]}";

    public static bool SoundAlike(string letters, string others) => SoundsOf(letters)[0] == SoundsOf(others)[0];

    /// <summary>All parts of words that children can read once they know some letters.</summary>
    public static HashSet<string> PartsOf(IEnumerable<string> known)
    {
        var parts = new HashSet<string>(StringComparer.Ordinal);
        foreach (var letters in known)
        {
            parts.UnionWith(SoundsOf(letters).Select(sound => $"{letters} {sound}"));
            // "ll" sounds like "l".
            if (letters.Length == 1 && !Vowels.Contains(letters[0]))
                parts.Add($"{letters}{letters} {SoundsOf(letters)[0]}");
            // The n of "pink" is no new letter.
            if (letters == "ng")
                parts.Add("n ŋ");
        }

        return parts;
    }

    /// <summary>Why children cannot build a word from the parts that they know; null if they can.</summary>
    public static string? UnknownPart(TaughtWord word, IReadOnlySet<string> known) =>
        word.Parts.FirstOrDefault(part => !known.Contains(part))?.Split(' ') is [var letters, var sound]
            ? $"children cannot build it yet: nobody has taught them the sound /{sound}/ of \"{letters}\""
            : null;

    /// <summary>Words with the sound in all kinds of English: first those that begin with it, the shortest first. "apples" adds nothing to "apple".</summary>
    /// <param name="others">Letters whose sounds must not be heard in the words.</param>
    public static TaughtWord[] WordsWith(string letters, IReadOnlyCollection<TaughtWord> words, int count = MostWords, IEnumerable<string>? others = null)
    {
        var foreignSounds = (others ?? []).Where(other => other != letters).Select(static other => SoundsOf(other)[0]).ToHashSet();
        var plurals = words.Select(static word => word.Text + "s").ToHashSet(StringComparer.Ordinal);
        return
        [
            .. words.Where(word => word.Phonics.ContainsKey(Of(letters)) && !plurals.Contains(word.Text))
                .Where(word => !word.Phonics.Keys.Any(part => foreignSounds.Contains(part.Split(' ')[1])))
                .OrderByDescending(word => BeginsWith(word, letters)).ThenBy(static word => word.Text.Length)
                .Take(count),
        ];
    }

    /// <summary>Whether the first sound of a word is the one by which children meet the letters.</summary>
    public static bool BeginsWith(TaughtWord word, string letters) => word.Parts.FirstOrDefault() == Of(letters);

    private static string[] SoundsOf(string letters) => Sounds.GetValueOrDefault(letters) ?? [letters];
}
