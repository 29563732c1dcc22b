using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Recorder.Speech;

/// <summary>Speaks texts as the speakers of <c>sounds/cast.json</c>: each sentence on its own, and slowly enough for a beginner.</summary>
internal sealed class Voice(SpeechModel model, EnglishPhonemes phonemes)
{
    /// <summary>The silence between two sentences. With the quiet ends of both, a child has half a second to take in the first one.</summary>
    private const double SentencePauseSeconds = 0.4;

    /// <summary>The fastest English that a beginner can follow.</summary>
    private const double MaxSyllablesPerSecond = 2.95;

    /// <summary>The shortest word on its own.</summary>
    private const double ShortestSeconds = 0.4;

    /// <summary>Vowels that are understood better, though another one would be right: in "moth", "horse", "catch", "ball", "zip" and "chess".</summary>
    private static readonly (string Old, string New)[] ClearerVowels =
        [("ɒθ", "ɔːθ"), ("oːs", "ɔɹs"), ("aʧ", "ɛʧ"), ("ɔːl", "ɔl"), ("ɪp", "ip"), ("ɛs", "es")];

    /// <summary>The first letter in the names of American voices.</summary>
    private const char AmericanPrefix = 'a';

    /// <summary>The second letter in the names of women's voices.</summary>
    private const char FemaleMark = 'f';

    private const string ClearFemaleVoices = "bf_emma bf_isabella";
    private const string ClearMaleVoice = "am_michael";

    /// <summary>The voices of the speech model that help other ones to be understood.</summary>
    public static readonly string[] ClearVoices = [.. ClearFemaleVoices.Split(' '), ClearMaleVoice];

    /// <summary>More stretching would be heard as an echo.</summary>
    private const double LargestStretch = 2;

    /// <summary>Even more slowly, the model puts a sound before the first word.</summary>
    private const double SlowestSpeed = 0.75;

    /// <summary>Speaks a text; returns null if that is not possible with this take.</summary>
    public AudioClip? Speak(Speaker speaker, Utterance utterance, Take take)
    {
        var samples = new List<float>();
        foreach (var sentence in utterance.SpeaksEnglish ? SentenceSplitter.Split(utterance.Text) : SplitSpanish(utterance.Text))
        {
            var part = utterance.SpeaksEnglish ? SpeakSentence(speaker, sentence, utterance.Culture, take) : SpeakSpanish(speaker, sentence, take);
            if (part is not { } spoken)
                return null;
            if (samples.Count > 0)
                samples.AddRange(new float[(int)(SentencePauseSeconds * Recording.Frequency)]);
            samples.AddRange(spoken);
        }

        if (speaker.MetallicEcho > 0)
            MetallicEcho.Add(CollectionsMarshal.AsSpan(samples), speaker.MetallicEcho);
        return AudioClip.Create("", [.. samples], 1, Recording.Frequency);
    }

    private float[]? SpeakSentence(Speaker speaker, string sentence, string culture, Take take)
    {
        var sounds = phonemes.Transcribe(sentence, culture);
        if (IsAmerican(speaker))
            sounds = AdaptBritishVowels(sounds, take.OpensVowels);
        if (take.ChangesVowels)
            sounds = ClearerVowels.Aggregate(sounds, static (result, vowel) => result.Replace(vowel.Old, vowel.New, StringComparison.Ordinal));
        var voice = take.AddsClearVoices ? $"{speaker.Voice} {(speaker.Voice![1] == FemaleMark ? ClearFemaleVoices : ClearMaleVoice)}" : speaker.Voice!;
        var question = take.FollowsQuestion ? QuestionIn(culture) : "";
        // A raised voice is played faster afterwards, so it speaks more slowly here.
        var samples = model.Speak(question + sounds, voice, Math.Max(SlowestSpeed, take.Speed / Math.Max(1, speaker.Raise))).Samples;
        if (take.FollowsQuestion)
        {
            if (SpeechEditor.FindAnswer(samples) is not { } start)
                return null;
            samples = samples[start..];
        }

        samples = SpeechEditor.Trim(samples);
        // The model lets its voice fall there, but the name of the letter is what the child should learn.
        if (EnglishPhonemes.EndsWithLetter(sentence))
            SpeechEditor.EvenOut(samples);
        var wantedSeconds = Math.Max(ShortestSeconds, EnglishPhonemes.CountSyllables(sounds) / MaxSyllablesPerSecond);
        var stretch = wantedSeconds * speaker.Raise / SpeechEditor.MeasureSpoken(samples);
        if (stretch > 1)
            samples = SpeechEditor.Stretch(samples, Math.Min(LargestStretch, stretch));
        var risesAtEnd = Melody.IsBareQuestion(sentence);
        if (speaker.Pitch > 0 || risesAtEnd)
            samples = Melody.Change(samples, speaker.Pitch / speaker.Raise, risesAtEnd);
        if (speaker.Raise != 1)
            samples = SpeechEditor.Raise(samples, speaker.Raise);
        return CutWrongEnd(samples, sounds);
    }

    /// <summary>Cuts off what the model adds to the last word: "gardens" for "garden", or "fork-uh".</summary>
    /// <remarks>Raising and stretching change the length by which this is found, so it comes after them.</remarks>
    /// <param name="sounds">The phonemes of the sentence.</param>
    /// <param name="leadSeconds">The silence that is kept before the speech.</param>
    public static float[] CutWrongEnd(float[] samples, string sounds, double leadSeconds = 0.05) =>
        WordEndCheck.FindFault(samples, EnglishPhonemes.LastWordOf(sounds)) is { } fault
            ? SpeechEditor.Trim(samples.AsSpan(..fault.Start), leadSeconds: leadSeconds)
            : samples;

    /// <summary>Splits a text into sentences, but leaves a single word with the next one: the model puts other sounds around "¡Hola!" on its own.</summary>
    private static IEnumerable<string> SplitSpanish(string text)
    {
        var singleWords = "";
        foreach (var sentence in SentenceSplitter.Split(text))
        {
            if (sentence.Contains(' '))
            {
                yield return singleWords + sentence;
                singleWords = "";
            }
            else
            {
                singleWords += sentence + " ";
            }
        }

        if (singleWords.Length > 0)
            yield return singleWords;
    }

    private float[] SpeakSpanish(Speaker speaker, string text, Take take) =>
        SentencePauses.Lengthen(SpeechEditor.Trim(model.Speak(SpanishPhonemes.Transcribe(text), speaker.Voice!, take.Speed).Samples), text);

    public static bool IsAmerican(Speaker speaker) => speaker.Voice!.StartsWith(AmericanPrefix);

    /// <summary>Replaces the British vowels that American voices say wrongly: "bear" would sound like "bad".</summary>
    public static string AdaptBritishVowels(string sounds, bool isOpen)
    {
        sounds = sounds.Replace("ɛː", "eə", StringComparison.Ordinal);
        return isOpen ? sounds.Replace("ɑː", "aː", StringComparison.Ordinal) : sounds.Replace("ɔː", "oː", StringComparison.Ordinal);
    }

    /// <summary>"What do you see", with a dash that makes the pause after it long enough to be found.</summary>
    public static string QuestionIn(string culture) => culture == Cultures.American ? "wˌʌT dʊ jʊ sˈi. — " : "wɒt dʊ juː sˈiː. — ";
}
