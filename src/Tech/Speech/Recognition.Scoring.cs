using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.InteropServices;
using Tech.General;

namespace Tech.Speech;

// Scores the recognised speech against the sentence that the player was asked to say.
public static partial class Recognition
{
    /// <summary>The number of phonemes by which the compared speech may be longer than all pronunciations together.</summary>
    private const int AdditionalPhonemes = 2;

    private const float MinPhonemeSimilarity = 0.25f;

    /// <summary>The similarity from which a word that was heard may be another one that a child mispronounced, such as "hat" for "cat".</summary>
    private const float MispronunciationSimilarity = 0.5f;

    /// <summary>Limits the pronunciations that are compared, because a long sentence can have billions.</summary>
    private const int MaxPronunciations = 4096;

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

    /// <summary>Whether every word was recognised exactly as it is written. Despite its name, this ignores their order.</summary>
    /// <remarks>Recognised words are in lower case and without sentence punctuation, so "It's a cat." never passes, but "it's a cat" can.</remarks>
    public static bool DidSayAllTheCorrectWordsInTheCorrectOrder(
        string expectedSentence, List<RecognitionResult> results, out float bestPercentage)
    {
        var words = expectedSentence.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var passes = results.Count >= words.Length && Array.TrueForAll(words, word => results.Exists(result => result.Word == word));
        bestPercentage = passes ? 1 : 0;
        return passes;
    }

    /// <summary>Whether the speech sounded at least roughly like the sentence.</summary>
    public static bool CompareSentencePhonemes(string expectedSentence, List<RecognitionResult> results, out float bestPercentage)
    {
        // Phonemes are compared as numbers, which is much faster than comparing texts.
        var numbers = new Dictionary<string, int>();
        var pronunciations = Array.ConvertAll(PronunciationsOf(expectedSentence), static word => word.ToArray());
        var phonemes = Array.ConvertAll(pronunciations, word => Array.ConvertAll(word, ToNumbers));
        var spoken = results.SelectMany(result => ToNumbers(result.PhonemeString)).ToArray();

        // Ignore what was said long before the sentence. The window is as long as all pronunciations of the sentence together,
        // so it is longer than necessary if a word has several.
        var totalLength = Choices(pronunciations).Sum(choice => choice.Select((index, word) => phonemes[word][index].Length).Sum());
        var window = spoken.AsSpan(Math.Max(spoken.Length - totalLength - AdditionalPhonemes, 0));

        bestPercentage = float.MinValue;
        var sentence = new List<int>();
        foreach (var choice in Choices(pronunciations))
        {
            sentence.Clear();
            for (var word = 0; word < choice.Length; word++)
                sentence.AddRange(phonemes[word][choice[word]]);
            var expected = CollectionsMarshal.AsSpan(sentence);
            var distance = LevenshteinDistance.Compute(window, expected);
            bestPercentage = Math.Max(bestPercentage, 1 - (float)distance / Math.Max(window.Length, expected.Length));
        }

        return bestPercentage >= MinPhonemeSimilarity;

        int[] ToNumbers(string text) => Array.ConvertAll(text.Split(' '), phoneme =>
        {
            numbers.TryAdd(phoneme, numbers.Count);
            return numbers[phoneme];
        });
    }

    /// <summary>Returns a sentence's pronunciations as space-separated phonemes, with words that the dictionary lacks in lower case instead.</summary>
    public static List<string> StringToPhonemes(string inputString)
    {
        var pronunciations = PronunciationsOf(inputString);
        return [.. Choices(pronunciations).Select(choice => string.Join(' ', choice.Select((index, word) => pronunciations[word][index])))];
    }

    /// <summary>Returns the texts that are clearly not another one that was mispronounced, beginning with those that sound most like it.</summary>
    public static IEnumerable<string> FindDistinguishable(string text, IEnumerable<string> others) =>
        others.Select(other => (Text: other, Similarity: GetSpeakingAccuracy(text, [.. other.Split(' ').Select(static word => new RecognitionResult(word))])))
            .Where(static other => other.Similarity < MispronunciationSimilarity)
            .OrderByDescending(static other => other.Similarity)
            .Select(static other => other.Text);

    /// <param name="word">The word, in lower case.</param>
    public static bool IsValidWord(string word) => Recognizer.Pronunciations.ContainsKey(word);

    private static IReadOnlyList<string>[] PronunciationsOf(string sentence) =>
        Array.ConvertAll(sentence.Replace(",", "").Replace(".", "").Replace("?", "").Split(' '), static word =>
        {
            var clean = word.ToLowerInvariant();
            return Recognizer.Pronunciations.TryGetValue(clean, out var pronunciations) ? pronunciations : (IReadOnlyList<string>)[clean];
        });

    /// <summary>Enumerates every combination of the words' pronunciations as indices, reusing one array. The last word varies fastest.</summary>
    private static IEnumerable<int[]> Choices(IReadOnlyList<string>[] pronunciations)
    {
        var choice = new int[pronunciations.Length];
        for (var count = 0; count < MaxPronunciations; count++)
        {
            yield return choice;
            var word = pronunciations.Length - 1;
            while (word >= 0 && choice[word] == pronunciations[word].Count - 1)
            {
                choice[word] = 0;
                word--;
            }

            if (word < 0)
                yield break;
            choice[word]++;
        }
    }
}
