using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Lessons;

/// <summary>What each letter says first when children meet it, and the words in which they hear it.</summary>
internal static class LetterSounds
{
    public const int MostWords = 4;

    /// <summary>Where the sound is not written like the letter.</summary>
    private static readonly Dictionary<char, string> Sounds = new()
    {
        ['a'] = "a æ",
        ['c'] = "c k",
        ['e'] = "e ɛ",
        ['g'] = "g ɡ",
        ['i'] = "i ɪ",
        ['j'] = "j dʒ",
        ['o'] = "o ɒ",
        ['q'] = "qu kw",
        ['r'] = "r ɹ",
        ['u'] = "u ʌ",
        ['x'] = "x ks",
        ['y'] = "y j",
    };

    /// <summary>The letter and its sound, as words name their parts.</summary>
    public static string Of(char letter) => Sounds.GetValueOrDefault(letter, $"{letter} {letter}");

    /// <summary>Words with the sound in all kinds of English: first those that begin with it, the shortest first.</summary>
    /// <param name="others">Letters whose sounds must not be heard in the words.</param>
    public static TaughtWord[] WordsWith(char letter, IEnumerable<TaughtWord> words, int count = MostWords, IEnumerable<char>? others = null)
    {
        var foreignSounds = (others ?? []).Where(other => other != letter).Select(static other => SoundOf(Of(other))).ToHashSet();
        return
        [
            .. words.Where(word => word.Phonics.ContainsKey(Of(letter)))
                .Where(word => !word.Phonics.Keys.Any(part => foreignSounds.Contains(SoundOf(part))))
                .OrderByDescending(word => word.Text[0] == letter).ThenBy(static word => word.Text.Length)
                .Take(count),
        ];
    }

    private static string SoundOf(string part) => part.Split(' ')[1];
}
