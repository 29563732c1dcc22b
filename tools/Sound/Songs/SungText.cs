using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>The phonemes of a sung phrase, whose vowels are assigned to their notes.</summary>
internal sealed partial class SungText
{
    private const double ConsonantSeconds = 0.08;

    /// <summary>Consonants take at most this share of the time between two vowels.</summary>
    private const double MaxConsonantShare = 0.5;

    private SungText(string phonemes, SungSyllable[] syllables)
    {
        Phonemes = phonemes;
        Syllables = syllables;
    }

    public string Phonemes { get; }

    public IReadOnlyList<SungSyllable> Syllables { get; }

    /// <summary>The end of the last note, in seconds from the first beat.</summary>
    public double End => Syllables[^1].Notes[^1].End;

    /// <exception cref="FormatException">A word has no vowel.</exception>
    public static SungText Create(IReadOnlyList<SungWord> words, EnglishPhonemes phonemes)
    {
        var sounds = Transcribe(words, phonemes);
        var syllables = new List<SungSyllable>();
        var wordStart = 0;
        for (var i = 0; i < words.Count; i++)
        {
            var vowels = Vowel().Matches(sounds[i]);
            if (vowels.Count == 0)
                throw new FormatException($"\"{words[i].Text}\" has no vowel to sing");
            foreach (var (vowel, notes) in vowels.Zip(ShareNotes(words[i], vowels.Count, isAlone: words.Count == 1 && !words[0].Text.Contains(' '))))
            {
                var start = wordStart + vowel.Index;
                var isDiphthong = vowel.Value.AsSpan().IndexOfAny("AIOQWY") >= 0;
                syllables.Add(new SungSyllable(start, start + vowel.Length, vowel.Value[0] is 'ˈ' or 'ˌ', isDiphthong, notes));
            }

            wordStart += sounds[i].Length + 1;
        }

        return new SungText(string.Join(' ', sounds) + ".", [.. syllables]);
    }

    /// <summary>Returns the phonemes with their approximate times in seconds from the first beat, before which the first consonants are sung.</summary>
    public IEnumerable<(double Start, char Phoneme)> Timeline()
    {
        for (var i = 0; i <= Syllables.Count; i++)
        {
            var isLast = i == Syllables.Count;
            var time = isLast ? End : Syllables[i].Notes[0].Start;
            var previous = i == 0 ? -SungPhrase.LeadSeconds : Syllables[i - 1].Notes[0].Start;
            var consonants = Phonemes[(i == 0 ? 0 : Syllables[i - 1].End)..(isLast ? Phonemes.Length : Syllables[i].Start)].Where(IsSound).ToArray();
            var length = Math.Min(ConsonantSeconds, (time - previous) * MaxConsonantShare / Math.Max(1, consonants.Length));
            for (var j = 0; j < consonants.Length; j++)
                yield return (time - (consonants.Length - j) * length, consonants[j]);
            if (!isLast)
                yield return (time, Phonemes[Syllables[i].Start..Syllables[i].End].First(IsSound));
        }
    }

    /// <summary>Whether a character is a sound, and no mark of stress or length.</summary>
    private static bool IsSound(char phoneme) => !" ˈˌː.".Contains(phoneme);

    /// <summary>Returns the phonemes of each word of the score, which can be several words, such as "a cat".</summary>
    private static string[] Transcribe(IReadOnlyList<SungWord> words, EnglishPhonemes phonemes)
    {
        // Commas would interrupt the phrase.
        var plain = words.Select(static word => NoLetter().Replace(word.Text, "").Trim()).ToArray();
        var counts = plain.Select(static word => word.Split(' ').Length).ToArray();
        var spoken = Pronounce(string.Join(' ', plain), phonemes).Split(' ');
        // espeak-ng joins some words, such as "that one". Then each is spoken as if it stood alone.
        if (spoken.Length != counts.Sum())
            return Array.ConvertAll(plain, word => Pronounce(word, phonemes));
        var result = new string[words.Count];
        var next = 0;
        for (var i = 0; i < words.Count; i++)
        {
            result[i] = string.Join(' ', spoken[next..(next + counts[i])]);
            next += counts[i];
        }

        return result;
    }

    private static string Pronounce(string text, EnglishPhonemes phonemes) => phonemes.Transcribe(text, Cultures.British).TrimEnd('.');

    /// <summary>Gives each syllable of a word a note. Remaining notes belong to the last syllable, and remaining syllables share the last note.</summary>
    /// <param name="isAlone">
    /// Whether a single word is the whole phrase, mostly one that a parameter chooses. Then remaining notes are not sung, because "duck" that is held for
    /// a second sounds like "dark".
    /// </param>
    private static IEnumerable<SungNote[]> ShareNotes(SungWord word, int syllables, bool isAlone)
    {
        var singleNotes = Math.Min(syllables, word.Notes.Count) - 1;
        for (var i = 0; i < singleNotes; i++)
            yield return [word.Notes[i]];
        if (syllables <= word.Notes.Count)
        {
            yield return [.. word.Notes.Skip(singleNotes).Take(isAlone ? 1 : word.Notes.Count)];
            yield break;
        }

        var last = word.Notes[^1];
        var sharing = syllables - singleNotes;
        for (var i = 0; i < sharing; i++)
            yield return [last with { Start = last.Start + last.Length * i / sharing, Length = last.Length / sharing }];
    }

    /// <summary>The vowel of a syllable, with the mark of its stress.</summary>
    [GeneratedRegex("[ˈˌ]?([AIOQWY]ə?|[ɪeʊ]ə|[aeiouɑɐɒæəɚɛɜɪɔʊʌᵊᵻ]ː?)")]
    private static partial Regex Vowel();

    [GeneratedRegex("[^A-Za-z' -]")]
    private static partial Regex NoLetter();
}
