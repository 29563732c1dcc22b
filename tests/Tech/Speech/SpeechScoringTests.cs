/*
 * Checks the text side of speech recognition without audio: scoring a sentence, turning text into
 * phonemes and choosing words that sound different. The constructor installs a recogniser in the
 * static Recognition class that offers the small dictionary and hears nothing. The expected
 * numbers therefore follow from the few pronunciations in SmallSpeechDictionary, and changing a
 * word there can change them.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Speech;
using Tests.Support;
using Xunit;
using static Tests.Speech.SmallSpeechDictionary;

namespace Tests.Speech;

public sealed class SpeechScoringTests : FlowTestBase
{
    public SpeechScoringTests() => Recognition.Initialize(new DictionaryOnlyRecognizer());

    /// <summary>
    /// Scores are shares of phonemes. In "the cat", "cat" alone gives 3 of 5, or 0.6. In "It's a
    /// dog", the words "it's" and "a" give 4 of 7, or 0.5714. Order does not count, and one
    /// recognised "the" serves for both in "the the".
    /// </summary>
    [Theory]
    [InlineData("the cat", "cat dog the", true, 1)]
    [InlineData("the the", "the cat", true, 1)]
    [InlineData("the cat", "cat", true, 0.6f)]
    [InlineData("Cat", "cat", true, 1)]
    [InlineData("It's a dog", "it's a cat", true, 0.5714f)]
    [InlineData("a cat", "a dog", true, 0.25f)]
    [InlineData("the cat", "dog eight", false, 0.2f)]
    [InlineData("cat", "dog", false, 0)]
    [InlineData("cat", "", false, 0)]
    [InlineData("cat", null, false, 0)]
    public void DidSayScoresTheRecognisedWordsOfASentence(string sentence, string? recognised, bool isSaid, float score)
    {
        // A null text stays a null list and an empty text becomes an empty list, and both must
        // score 0.
        var results = recognised?.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static word => new RecognitionResult(word)).ToList();
        Assert.Equal(isSaid, Recognition.DidSay(sentence, results, out var percentage));
        Assert.Equal(score, percentage, 0.001f);
    }

    [Fact]
    public void StringToPhonemesReturnsAllPronunciationsUpToALimit()
    {
        // Two pronunciations of "read" times two of "the" make four, with the last word varying
        // fastest.
        Assert.Equal(["R IY D DH AH", "R IY D DH IY", "R EH D DH AH", "R EH D DH IY"], Recognition.StringToPhonemes("Read, the."));
        Assert.Equal(["x-ray K AE T"], Recognition.StringToPhonemes("X-ray cat"));
        // Sixty words with two pronunciations would make 2^60 combinations, so the result is cut
        // at 4096, which is 2^12.
        var many = Recognition.StringToPhonemes(string.Join(' ', Enumerable.Repeat("the", 60)));
        Assert.Equal(4096, many.Distinct().Count());
    }

    /// <summary>
    /// "eight" shares the pronunciation EY T with "ate" and is dropped, as is "ate" itself. "cat"
    /// comes before "dog" because it shares the T.
    /// </summary>
    [Fact]
    public void FindDistinguishableReturnsTheMostSimilarTextsFirstAndNoHomophones() =>
        Assert.Equal(["cat", "dog"], Recognition.FindDistinguishable("ate", ["dog", "eight", "cat", "ate"]));

    /// <summary>A recogniser that knows the dictionary of this test and recognises nothing.</summary>
    private sealed class DictionaryOnlyRecognizer : ISpeechRecognizer
    {
        public bool Ready => true;

        public IReadOnlyDictionary<string, List<SpokenWord>> Homonyms => Words.Homonyms;

        public IReadOnlyDictionary<string, List<string>> Pronunciations => Words;

        public List<RecognitionResult> Process(AudioClip clip, IEnumerable<string> grammarList) => [];

        public List<RecognitionResult> Process(byte[] data, IEnumerable<string> grammarList) => [];

        public List<RecognitionResult> ProcessAnswer(AudioClip clip, IEnumerable<string> expected, IEnumerable<string> others) => [];
    }
}
