using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>The sounds that the phonics course teaches, by their letters.</summary>
internal static class LetterSounds
{
    /// <summary>The sounds of letters whose phonetic symbols differ from them. The first one is the sound that the course teaches.</summary>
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

    /// <summary>The letters with the sound that the course teaches, in the format of <see cref="SpelledSound.Key"/>.</summary>
    public static string Of(string letters) => $"{letters} {SoundOf(letters)}";

    /// <summary>The sound that the course teaches for some letters.</summary>
    public static string SoundOf(string letters) => SoundsOf(letters)[0];

    public static bool SoundAlike(string letters, string others) => SoundOf(letters) == SoundOf(others);

    /// <summary>All parts of words that children can read when they know some letters, in the format of <see cref="SpelledSound.Key"/>.</summary>
    public static HashSet<string> PartsOf(IEnumerable<string> known)
    {
        var parts = new HashSet<string>(StringComparer.Ordinal);
        foreach (var letters in known)
        {
            parts.UnionWith(SoundsOf(letters).Select(sound => $"{letters} {sound}"));
            // A double consonant, as in "bell", sounds like a single one.
            if (letters.Length == 1 && !SpellingCatalog.Vowels.Contains(letters[0]))
                parts.Add($"{letters}{letters} {SoundsOf(letters)[0]}");
            // The "n" in "pink" has the sound of "ng".
            if (letters == "ng")
                parts.Add("n ŋ");
        }

        return parts;
    }

    /// <summary>Explains why children cannot build a word from the parts that they know; null if they can.</summary>
    public static string? UnknownPart(TaughtWord word, IReadOnlySet<string> known) =>
        word.Parts.FirstOrDefault(part => !known.Contains(part))?.Split(' ') is [var letters, var sound]
            ? $"children cannot build it yet: nobody has taught them the sound /{sound}/ of \"{letters}\""
            : null;

    /// <summary>Whether a word begins with the sound that the course teaches for some letters.</summary>
    public static bool BeginsWith(TaughtWord word, string letters) => word.Parts.FirstOrDefault() == Of(letters);

    private static string[] SoundsOf(string letters) => Sounds.GetValueOrDefault(letters) ?? [letters];
}
