using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace Tech.Speech;

// Judges what was heard against the sentence that the child was asked to say.
public static partial class Recognition
{
    private const float EnoughPhonemes = 0.25f;

    /// <summary>Long sentences have thousands of millions.</summary>
    private const int MostSpellings = 4096;

    public static bool DidSay(string expectedSentence, List<RecognitionResult>? results) => DidSay(expectedSentence, results, out _);

    /// <param name="bestPercentage">How near the child came, 0 to 1.</param>
    public static bool DidSay(string expectedSentence, List<RecognitionResult>? results, out float bestPercentage)
    {
        bestPercentage = 0;
        return results != null
            && (DidSayAllTheCorrectWordsInTheCorrectOrder(expectedSentence, results, out bestPercentage)
                || CompareSentencePhonemes(expectedSentence, results, out bestPercentage));
    }

    public static float GetSpeakingAccuracy(string expectedSentence, List<RecognitionResult>? results)
    {
        DidSay(expectedSentence, results, out var percentage);
        return percentage;
    }

    /// <summary>Whether each word was heard. For all its name it takes them in any order.</summary>
    public static bool DidSayAllTheCorrectWordsInTheCorrectOrder(
        string expectedSentence, List<RecognitionResult> results, out float bestPercentage)
    {
        var words = expectedSentence.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var passes = results.Count >= words.Length && Array.TrueForAll(words, word => results.Exists(result => result.Word == word));
        bestPercentage = passes ? 1 : 0;
        return passes;
    }

    /// <summary>Whether it sounded at least a little like the sentence.</summary>
    public static bool CompareSentencePhonemes(string expectedSentence, List<RecognitionResult> results, out float bestPercentage)
    {
        // Numbers compare much faster than texts.
        var numbers = new Dictionary<string, int>();
        int[] ToNumbers(string phonemes) => Array.ConvertAll(phonemes.Split(' '), phoneme =>
        {
            numbers.TryAdd(phoneme, numbers.Count);
            return numbers[phoneme];
        });

        var ways = Array.ConvertAll(WaysToSay(expectedSentence), static word => word.ToArray());
        var spellings = Array.ConvertAll(ways, word => Array.ConvertAll(word, ToNumbers));
        var heard = results.SelectMany(result => ToNumbers(result.PhonemeString)).ToArray();
        var total = Choices(ways).Sum(choice => choice.Select((way, word) => spellings[word][way].Length).Sum());
        var window = heard.AsSpan(Math.Max(heard.Length - total - 2, 0));

        bestPercentage = float.MinValue;
        var spelling = new List<int>();
        foreach (var choice in Choices(ways))
        {
            spelling.Clear();
            for (var word = 0; word < choice.Length; word++)
                spelling.AddRange(spellings[word][choice[word]]);
            var expected = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(spelling);
            var distance = LevenshteinDistance.Compute(window, expected);
            bestPercentage = Math.Max(bestPercentage, 1 - (float)distance / Math.Max(window.Length, expected.Length));
        }

        return bestPercentage >= EnoughPhonemes;
    }

    /// <summary>The ways to say a sentence, in phonemes with blanks between. Words that the dictionary lacks stay as they are.</summary>
    public static List<string> StringToPhonemes(string inputString)
    {
        var ways = WaysToSay(inputString);
        return [.. Choices(ways).Select(choice => string.Join(' ', choice.Select((way, word) => ways[word][way])))];
    }

    /// <param name="word">In small letters.</param>
    public static bool IsValidWord(string word) => Recognizer.Pronunciations.ContainsKey(word);

    private static IReadOnlyList<string>[] WaysToSay(string sentence) =>
        Array.ConvertAll(sentence.Replace(",", "").Replace(".", "").Replace("?", "").Split(' '), static word =>
        {
            var clean = word.ToLowerInvariant();
            return Recognizer.Pronunciations.TryGetValue(clean, out var ways) ? ways : (IReadOnlyList<string>)[clean];
        });

    /// <summary>For each way to say the whole sentence the way of each word, always in the same array. The last word changes first.</summary>
    private static IEnumerable<int[]> Choices(IReadOnlyList<string>[] ways)
    {
        var choice = new int[ways.Length];
        for (var count = 0; count < MostSpellings; count++)
        {
            yield return choice;
            var word = ways.Length - 1;
            while (word >= 0 && ++choice[word] == ways[word].Count)
                choice[word--] = 0;
            if (word < 0)
                yield break;
        }
    }
}
