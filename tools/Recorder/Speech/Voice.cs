using System;
using System.Collections.Generic;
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

    /// <summary>The first letter in the names of American voices.</summary>
    private const char AmericanPrefix = 'a';

    /// <summary>More stretching would be heard as an echo.</summary>
    private const double LargestStretch = 1.8;

    /// <summary>Speaks a text; returns null if that is not possible with this take.</summary>
    public AudioClip? Speak(Speaker speaker, Utterance utterance, Take take)
    {
        var samples = new List<float>();
        foreach (var sentence in SentenceSplitter.Split(utterance.Text))
        {
            if (SpeakSentence(speaker, sentence, utterance.Culture, take) is not { } spoken)
                return null;
            if (samples.Count > 0)
                samples.AddRange(new float[(int)(SentencePauseSeconds * Recording.Frequency)]);
            samples.AddRange(spoken);
        }

        if (speaker.MetallicEcho > 0)
            SpeechSynthesizer.AddMetallicEcho(CollectionsMarshal.AsSpan(samples), Recording.Frequency, speaker.MetallicEcho);
        return AudioClip.Create("", [.. samples], 1, Recording.Frequency);
    }

    private float[]? SpeakSentence(Speaker speaker, string sentence, string culture, Take take)
    {
        var sounds = phonemes.Transcribe(sentence, culture);
        if (speaker.Voice!.StartsWith(AmericanPrefix) && !take.OpensVowel)
            sounds = sounds.Replace("ɔː", "oː", StringComparison.Ordinal);
        var voice = take.AddedVoice == null ? speaker.Voice : $"{speaker.Voice} {take.AddedVoice}";
        var question = take.FollowsQuestion ? QuestionIn(culture) : "";
        var samples = model.Speak(question + sounds, voice, take.Speed);
        if (take.FollowsQuestion)
        {
            if (SpeechEditor.FindAnswer(samples) is not { } start)
                return null;
            samples = samples[start..];
        }

        samples = SpeechEditor.Trim(samples);
        var wantedSeconds = Math.Max(ShortestSeconds, EnglishPhonemes.CountSyllables(sounds) / MaxSyllablesPerSecond);
        var stretch = wantedSeconds * speaker.Raise / SpeechEditor.MeasureSpoken(samples);
        if (stretch > 1)
            samples = SpeechEditor.Stretch(samples, Math.Min(LargestStretch, stretch));
        var risesAtEnd = Melody.IsBareQuestion(sentence);
        if (speaker.Pitch > 0 || risesAtEnd)
            samples = Melody.Change(samples, speaker.Pitch / speaker.Raise, risesAtEnd);
        return speaker.Raise == 1 ? samples : SpeechEditor.Raise(samples, speaker.Raise);
    }

    private static string QuestionIn(string culture) => culture == Cultures.American ? "wˌʌT dʊ jʊ sˈi? " : "wɒt dʊ juː sˈiː? ";
}
