/*
 * Checks the text that Speaker.SpellForVoice hands to a voice: phonemes in double brackets for
 * some words, and ordinary text for the rest. What is replaced depends on the properties of the
 * Speaker, so each test creates its own.
 */
using System.Collections.Generic;
using WrenfoldTools.Sound;
using Xunit;

namespace Tests.Voices;

/// <summary>Tests what a voice gets to read where it would pronounce the written words wrongly.</summary>
public sealed class VoiceSpellingTests
{
    [Theory]
    [InlineData("Молоде\u0301ць!", "[[mOlOd'Ets]]!")]
    [InlineData("Твоя\u0301 че\u0301рга.", "[[tvOj'a]] [[tS'ERQa]].")]
    [InlineData("Сядь, будь ла\u0301ска", "[[s|;'ad;]], [[b'ud;]] [[l'aska]]")]
    [InlineData("З’я\u0301виться в не\u0301ї", "[[zj'avyts:|;a]] [[wn'Eji]]")]
    [InlineData("що ще, що\u0301?", "[[StSO]] [[StS'E]], [[StS'O]]?")]
    public void UkrainianWordsBecomePhonemesWithTheRightStress(string text, string phonemes) =>
        Assert.Equal(phonemes, new Speaker { Espeak = "mk", SpeaksUkrainian = true }.SpellForVoice(text));

    [Fact]
    public void SpeakerSaysAWholeWordWithItsOwnPhonemes()
    {
        // The keys are in lower case, yet "Тебе" at the start of a sentence matches. The "к"
        // within "кукле" stays, as only whole words are replaced.
        var speaker = new Speaker { Espeak = "ru", Pronunciations = new Dictionary<string, string> { ["к"] = "k", ["тебе"] = "t;ib;'e" } };
        Assert.Equal("[[t;ib;'e]] помочь? Иди [[k]] кукле.", speaker.SpellForVoice("Тебе помочь? Иди к кукле."));
    }

    /// <summary>
    /// The lower-case "says" continues the sentence, so the mark becomes a comma; before "Mia" it
    /// stays.
    /// </summary>
    [Theory]
    [InlineData("\"Help!\" says Mia.", "\"Help,\" says Mia.")]
    [InlineData("\"Help!\" Mia runs.", "\"Help!\" Mia runs.")]
    public void EnglishVoicePausesAfterAnExclamationWithinASentence(string text, string spelling) =>
        Assert.Equal(spelling, new Speaker().SpellForVoice(text));
}
