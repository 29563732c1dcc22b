using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;

namespace WrenfoldTools.Sound;

/// <summary>Converts Ukrainian text with marked stress to phonemes, because espeak-ng by itself pronounces most Ukrainian words wrongly.</summary>
/// <remarks>The phonemes are those of the Macedonian voice: it has the sounds of Ukrainian, and does not change them by rules of its own.</remarks>
internal static partial class UkrainianPhonemes
{
    /// <summary>The mark after a stressed vowel.</summary>
    private const char StressMark = '\u0301';

    private const string Vowels = "аеєиіїоуюя";
    private const string Consonant = "[бвгґджзклмнпрстфхцчш]";

    /// <summary>Words of one syllable that have no stress, unless it is marked. All others have it without a mark.</summary>
    private static readonly HashSet<string> UnstressedWords =
    [
        "а", "бо", "від", "він", "для", "до", "за", "зі", "і", "із", "їм", "ми", "на", "нам", "не", "по", "про", "та", "ти", "то", "у", "це", "чи", "що",
        "щоб", "я", "як",
    ];

    /// <summary>Replacements that turn a written word into its sounds, in this order.</summary>
    private static readonly (Regex Written, string Spoken)[] SoundRules =
    [
        // Groups of consonants that are not spoken as they are written. A colon makes the consonant before it long.
        (new("ться"), "ц:ьа"),
        (new("шся"), "сься"),
        (new("чц"), "ц:"),
        (new("г(?=[кт])"), "х"),
        (new("щ"), "шч"),

        // Letters that stand for "й" and a vowel, or for a vowel after a soft consonant, which gets "ь".
        (new("ї"), "йі"),
        (new($"(?<!{Consonant})(?=[єюя])"), "й"),
        (new($"(?<={Consonant})(?=[єюя])|(?<=[дзлнстц])(?=і)"), "ь"),
        (new("є"), "е"),
        (new("ю"), "у"),
        (new("я"), "а"),

        // Before a consonant and at the end of a word, "в" sounds like an English "w".
        (new("в(?![аеиіоуйь])"), "w"),

        // The phonemes for a stress, for soft consonants before a vowel, and for those before a consonant or at the end of a word.
        (new($"([аеиіоу]){StressMark}"), "'$1"),
        (new("ь(?='?[аеиіоу])"), "|;"),
        (new("(?<=[дт])ь"), ";"),
        (new("(?<=[лн])ь"), "^"),
    ];

    private static readonly Dictionary<char, string> Phonemes = new()
    {
        ['а'] = "a",
        ['б'] = "b",
        ['в'] = "v",
        // The phoneme "h" is voiceless, and would sound like "х".
        ['г'] = "Q",
        ['ґ'] = "g",
        ['д'] = "d",
        ['е'] = "E",
        ['ж'] = "Z",
        ['з'] = "z",
        ['и'] = "y",
        ['і'] = "i",
        ['й'] = "j",
        ['к'] = "k",
        ['л'] = "l",
        ['м'] = "m",
        ['н'] = "n",
        ['о'] = "O",
        ['п'] = "p",
        ['р'] = "R",
        ['с'] = "s",
        ['т'] = "t",
        ['у'] = "u",
        ['ф'] = "f",
        ['х'] = "x",
        ['ц'] = "ts",
        ['ч'] = "tS",
        ['ш'] = "S",
        ['ь'] = "",
        ['’'] = "",
    };

    /// <summary>Returns the text with each word as phonemes in double brackets, which is how espeak-ng takes them. The punctuation stays.</summary>
    public static string Transcribe(string text)
    {
        var joined = WordWithoutVowel().Replace(text.ToLowerInvariant(), "$1");
        return Word().Replace(joined, static word => $"[[{TranscribeWord(word.Value)}]]");
    }

    private static string TranscribeWord(string word)
    {
        var hasKnownStress = word.Count(Vowels.Contains) == 1 && !word.Contains(StressMark) && !UnstressedWords.Contains(word);
        var sounds = hasKnownStress ? Vowel().Replace(word, $"$0{StressMark}") : word;
        foreach (var (written, spoken) in SoundRules)
            sounds = written.Replace(sounds, spoken);
        return string.Concat(sounds.Select(static sound => Phonemes.GetValueOrDefault(sound, sound.ToString())));
    }

    /// <summary>A word such as "в" and the blank after it. It is spoken as a part of the next word.</summary>
    [GeneratedRegex(@"(?<![\p{L}\p{M}’])([бвжзй]) (?=\p{L})")]
    private static partial Regex WordWithoutVowel();

    [GeneratedRegex(@"[\p{L}\p{M}’]+")]
    private static partial Regex Word();

    [GeneratedRegex($"[{Vowels}]")]
    private static partial Regex Vowel();
}
