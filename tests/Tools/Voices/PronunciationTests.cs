/*
 * Checks the way from text to phonemes, and what is built on it: counting syllables and comparing
 * heard words with the expected ones. The tables come from strings, so a test controls which words
 * have their own pronunciation.
 */
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests how texts become phonemes, and which of them sound alike.</summary>
public sealed class PronunciationTests
{
    /// <summary>
    /// A row has the words, a tab and their sounds, with a bar between the sounds of two words.
    /// </summary>
    private static readonly EnglishPhonemes Phonemes = new(TableOf("one\tw ˈʌ n\nclose your eyes\tk l ˈəʊ z | j ɔː ɹ | ˈaɪ z\n"));

    /// <summary>
    /// The result writes some double vowels as one letter: the table's əʊ comes out as Q and aɪ as
    /// I.
    /// </summary>
    [Theory]
    [InlineData("That one.", "ðˈat wˈʌn.")]
    [InlineData("Close your eyes!", "klˈQz jɔːɹ ˈIz!")]
    public void WordsWithTheirOwnPronunciationKeepItWhereOthersAreJoined(string text, string phonemes) =>
        Assert.Equal(phonemes, Phonemes.Transcribe(text, Cultures.British));

    [Theory]
    [InlineData("It's a lion.", 4)]
    [InlineData("crying", 2)]
    [InlineData("flowers", 2)]
    [InlineData("ear", 1)]
    [InlineData("The bear is here.", 4)]
    public void TwoVowelsInARowAreTwoSyllables(string text, int syllables) =>
        Assert.Equal(syllables, EnglishPhonemes.CountSyllables(Phonemes.Transcribe(text, Cultures.British)));

    /// <summary>
    /// Spelling, case, punctuation, digits and word breaks do not count as errors, but one
    /// different vowel does, as in chick and check.
    /// </summary>
    [Theory]
    [InlineData("Meet Sue.", "Meat, sue", 0)]
    [InlineData("Ten buses", "10 buses.", 0)]
    [InlineData("Goodnight", "Good night!", 0)]
    [InlineData("It's a chick.", "It's a check.", 1)]
    [InlineData("There's a glass.", "Is a glass", 1)]
    public void HeardWordsAreCountedIfTheySoundDifferent(string text, string heard, int errors) =>
        Assert.Equal(errors, new HeardWords(Phonemes).CountErrors(text, heard, Cultures.British));

    /// <summary>
    /// The g of the keyboard and the phonetic ɡ look alike but are different characters, and the
    /// table accepts the second.
    /// </summary>
    [Theory]
    [InlineData("hat\tæ t\nhat\tæ t", 2, "\"hat\" has a row already")]
    [InlineData("open your big book\tə", 1, "\"open your big book\" has more than 3 words")]
    [InlineData("dog\td ɒ g", 1, "the speech model does not know the sound \"g\": write \"ɡ\"")]
    [InlineData("dog", 1, "a row has the words, a tab and their sounds, and can have a tab and the American sounds")]
    public void MistakeInThePronunciationsIsReportedWithItsLine(string table, int line, string mistake)
    {
        var fault = Assert.Throws<ContentException>(() => TableOf(table));
        Assert.Equal((mistake, PronunciationTable.File, line), (fault.Message, fault.File, fault.Line));
    }

    private static PronunciationTable TableOf(string table) => new(new SoundSources(_ => table, static _ => null, static _ => []));
}
