using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using System.Text.RegularExpressions;
using WrenfoldTools.Code;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Converts English texts to the phonemes of the speech model, in either variety of English.</summary>
/// <remarks>
/// Words of <c>content/rules/pronunciations.tsv</c> are spoken as written there, which the lessons teach too, and all others as espeak-ng says.
/// </remarks>
internal sealed partial class EnglishPhonemes(PronunciationTable pronunciations)
{
    /// <summary>The symbols of espeak-ng, with those of the model. Each row is applied to the result of those before it.</summary>
    private static readonly (string Old, string New)[] Common =
    [
        ("a^ɪ^ə", "Iə"), ("a^ʊ^ə", "Wə"), ("a^ɪ", "I"), ("a^ʊ", "W"), ("e^ɪ", "A"), ("ɔ^ɪ", "Y"), ("d^ʒ", "ʤ"), ("t^ʃ", "ʧ"), ("ə^l", "ᵊl"), ("n̩", "ᵊn"),
        ("r", "ɹ"), ("ʔ", "t"),
    ];

    private static readonly (string Old, string New)[] British = [("ə^ʊ", "Q"), ("e^ə", "ɛː"), ("i^ə", "ɪə"), ("æ", "a")];

    private static readonly (string Old, string New)[] American =
        [("o^ʊ", "O"), ("ə^ʊ", "O"), ("ɜː", "ɜɹ"), ("ɚ", "əɹ"), ("ɾ", "T"), ("ɛ^ɹ", "ɛɹ"), ("ɹɹ", "ɹ"), ("ː", ""), ("oɹ", "ɔɹ")];

    /// <summary>What espeak-ng has said so far. Many speakers say the same texts.</summary>
    private static readonly ConcurrentDictionary<(string Text, string Voice), string> Spoken = new();

    /// <summary>Returns the phonemes of a sentence, with the punctuation marks that shape its melody.</summary>
    public string Transcribe(string sentence, string culture)
    {
        var phonemes = new StringBuilder();
        foreach (Match clause in Clause().Matches(Simplify(sentence)))
        {
            var words = Split(clause.Groups[1].Value);
            if (words.Length == 0)
                continue;
            // Without a mark at its end, the model swallows the last sound.
            var mark = clause.Groups[2].Value is [.., var last] ? last : '.';
            phonemes.Append(phonemes.Length > 0 ? " " : "").Append(TranscribeClause(words, culture)).Append(mark);
        }

        // The model swallows an unstressed "I", which espeak-ng also joins with a stressed word after it, as in "I am".
        return UnstressedI().Replace(phonemes.ToString(), "ˌI ");
    }

    /// <summary>Whether a text has the same phonemes in both varieties of English, so that one recording is right for both.</summary>
    public bool SoundsAlike(string text) => SentenceSplitter.Split(text).All(sentence =>
        Unify(Transcribe(sentence, Cultures.British)) == Unify(Transcribe(sentence, Cultures.American)));

    /// <summary>Counts the syllables in the phonemes of a text.</summary>
    public static int CountSyllables(string phonemes) => Vowel().Count(phonemes);

    /// <summary>Whether a sentence ends with the name of a letter, as in "The letter A."</summary>
    public static bool EndsWithLetter(string sentence) => FinalLetter().IsMatch(sentence);

    /// <summary>The last word in the phonemes of a sentence, without the mark after it.</summary>
    public static string LastWordOf(string phonemes) => phonemes.TrimEnd('.', '!', '?', ',', ';', ':').Split(' ')[^1];

    /// <summary>The words of a text, in which the pronunciation table is looked up.</summary>
    public static string[] WordsOf(string text) => [.. Clause().Matches(Simplify(text)).SelectMany(static clause => Split(clause.Groups[1].Value))];

    /// <summary>Replaces the symbols of espeak-ng by those of the model.</summary>
    public static string Convert(string ipa, string culture)
    {
        foreach (var (old, replacement) in Common.Concat(culture == Cultures.American ? American : British))
            ipa = ipa.Replace(old, replacement, StringComparison.Ordinal);
        ipa = ipa.Replace("^", "", StringComparison.Ordinal);
        return culture == Cultures.American ? ipa : FinalSchwa().Replace(FinalI().Replace(ipa, "i"), "ə");
    }

    /// <summary>Returns what espeak-ng says for a text, in the symbols of the model.</summary>
    private static string Pronounce(string text, string culture)
    {
        var voice = culture == Cultures.American ? "en-us" : "en-gb-x-rp";
        var ipa = Spoken.GetOrAdd((text, voice), static key =>
            Encoding.UTF8.GetString(ExternalProgram.Run("espeak-ng", "espeak-ng", "-v", key.Voice, "-q", "--ipa", "--tie=^", "--", key.Text)));
        return Convert(ipa.Replace('\n', ' ').Trim(), culture);
    }

    /// <summary>Writes phonemes alike that differ only in the notation of the two varieties.</summary>
    private static string Unify(string phonemes) => Stress().Replace(phonemes, "").Replace("iː", "i", StringComparison.Ordinal)
        .Replace("uː", "u", StringComparison.Ordinal).Replace('æ', 'a').Replace('T', 't');

    private static string[] Split(string clause) => clause.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private string TranscribeClause(string[] words, string culture)
    {
        var text = string.Join(' ', words);
        var own = pronunciations.FindIn(words, culture);
        if (own.Count == 0)
            return Pronounce(text, culture);
        var spoken = Pronounce(text, culture).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // espeak-ng joins short words, as in "that one". Then the words with their own pronunciation are spoken apart from the others.
        return spoken.Length == words.Length ? Replace(spoken, own) : SpeakApart(words, own, culture);
    }

    private static string Replace(string[] spoken, IReadOnlyList<(int First, int Count, string Phonemes)> own)
    {
        foreach (var (first, count, phonemes) in own)
        {
            spoken[first] = phonemes;
            Array.Fill(spoken, "", first + 1, count - 1);
        }

        return string.Join(' ', spoken.Where(static word => word.Length > 0));
    }

    private static string SpeakApart(string[] words, IReadOnlyList<(int First, int Count, string Phonemes)> own, string culture)
    {
        var pieces = new List<string>();
        var next = 0;
        foreach (var (first, count, phonemes) in own)
        {
            if (first > next)
                pieces.Add(Pronounce(string.Join(' ', words[next..first]), culture));
            pieces.Add(phonemes);
            next = first + count;
        }

        if (next < words.Length)
            pieces.Add(Pronounce(string.Join(' ', words[next..]), culture));
        return string.Join(' ', pieces);
    }

    /// <summary>Leaves only marks that the model speaks: a dash is a short pause, as a comma is, and the dot of "Mr." is none.</summary>
    private static string Simplify(string sentence)
    {
        var text = Title().Replace(sentence.Replace('’', '\'').Replace("…", ",", StringComparison.Ordinal), "$1");
        return NoWord().Replace(Dash().Replace(text, ", "), " ");
    }

    [GeneratedRegex("([^.!?,;:]*)([.!?,;:]*)")]
    private static partial Regex Clause();

    /// <summary>One vowel. Two in a row are two syllables, as in "lion", except for those of "ear", "tour" and "bear".</summary>
    [GeneratedRegex("[ɪʊe]ə|[AIOQWYaeiouɑɐɒæəɚɛɜɪɔʊʌᵊᵻ]ː?")]
    private static partial Regex Vowel();

    [GeneratedRegex("letter [A-Z][.!?]*$")]
    private static partial Regex FinalLetter();

    /// <summary>The end of "water", but not the article "a".</summary>
    [GeneratedRegex("(?<=[^ ˈˌ])ɐ(?= |$)")]
    private static partial Regex FinalSchwa();

    /// <summary>The end of "happy".</summary>
    [GeneratedRegex("(?<=[^ ˈˌ])ɪ(?= |$)")]
    private static partial Regex FinalI();

    [GeneratedRegex("(?<= |^)I( |(?=ˈ))")]
    private static partial Regex UnstressedI();

    [GeneratedRegex("[ˈˌ]")]
    private static partial Regex Stress();

    [GeneratedRegex(@"\b(Mr|Mrs|Ms|Dr)\.")]
    private static partial Regex Title();

    [GeneratedRegex(" ?[–—] ?| - ")]
    private static partial Regex Dash();

    [GeneratedRegex("[\"“”()*_]")]
    private static partial Regex NoWord();
}
