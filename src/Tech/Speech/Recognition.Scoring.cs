using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;

namespace Tech.Speech;

// Scores the recognised speech against the sentence that the player was asked to say.
public static partial class Recognition
{
    private const float EnoughPhonemes = 0.25f;

    /// <summary>Limits the pronunciations that are compared, because a long sentence can have billions.</summary>
    private const int MostSpellings = 4096;

    public static bool DidSay(string expectedSentence, List<RecognitionResult>? results) => DidSay(expectedSentence, results, out _);

    /// <param name="bestPercentage">The similarity of the best match, from 0 to 1.</param>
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

    /// <summary>Whether every word was recognised. Despite its name, this ignores their order.</summary>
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

    /// <summary>Returns a sentence's pronunciations as space-separated phonemes. Words missing from the dictionary are left unchanged.</summary>
    public static List<string> StringToPhonemes(string inputString)
    {
        var ways = WaysToSay(inputString);
        return [.. Choices(ways).Select(choice => string.Join(' ', choice.Select((way, word) => ways[word][way])))];
    }

    /// <param name="word">The word, in lower case.</param>
    public static bool IsValidWord(string word) => Recognizer.Pronunciations.ContainsKey(word);

    private static IReadOnlyList<string>[] WaysToSay(string sentence) =>
        Array.ConvertAll(sentence.Replace(",", "").Replace(".", "").Replace("?", "").Split(' '), static word =>
        {
            var clean = word.ToLowerInvariant();
            return Recognizer.Pronunciations.TryGetValue(clean, out var ways) ? ways : (IReadOnlyList<string>)[clean];
        });

    /// <summary>Enumerates every combination of the words' pronunciations as indices, reusing one array. The last word varies fastest.</summary>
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
