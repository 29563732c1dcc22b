using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Sings, and speaks what has no recording. All English speakers have the same voice, with a pitch and a size of their own.</summary>
public sealed class SpeechSynthesizer(SoundCache cache)
{
    /// <summary>The highest amplitude that counts as silence.</summary>
    private const float Silence = 0.002f;

    /// <summary>The highest sample rate of speech. It keeps the whole "s", and takes a quarter less space than that of the voice model.</summary>
    private const int HighestFrequency = 24_000;

    /// <summary>The silence between two sentences. With the quiet ends of both, a child has half a second to take in the first one.</summary>
    private const double SentencePauseSeconds = 0.46;

    /// <summary>The variance of the pitch, relative to that of the model's speaker.</summary>
    private const double IntonationRange = 1.2;

    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    public AudioClip Speak(Speaker speaker, string text) =>
        AudioClip.Decode(cache.Get($"speech {speaker.SyntheticVoice} {text}", () => ToFile(LimitFrequency(SynthesizeSpeech(speaker, text)))));

    /// <summary>Sings a phrase. Its first note begins <see cref="SingingSynthesizer.LeadSeconds"/> after the start of the clip.</summary>
    public AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        var score = string.Join(' ', words.Select(static word => $"{word.Text} {string.Join(' ', word.Notes)}"));
        return AudioClip.Decode(cache.Get($"song {speaker.SyntheticVoice} {score}", () => ToFile(Finish(speaker, SingingSynthesizer.Sing(speaker, words)))));
    }

    /// <summary>Returns speech as a mono clip whose sample rate is not higher than speech needs.</summary>
    internal static AudioClip LimitFrequency(AudioClip speech)
    {
        var frequency = Math.Min(speech.Frequency, HighestFrequency);
        return AudioClip.Create("", Resampler.ToMono(speech, frequency), 1, frequency);
    }

    /// <summary>Shortens the silence before and after the words to a fixed length, and fades what is left in and out.</summary>
    internal static AudioClip TrimSilence(AudioClip clip, float silence)
    {
        // The silence that is kept before and after the words.
        const double LeadSeconds = 1 / 60.0;
        const double TailSeconds = 0.05;
        const double FadeSeconds = 0.005;
        // Wrenfold lowers music and effects during an added silence before the words. Otherwise they would cover a short sound such as "k".
        const double AddedSeconds = 0.02;
        var samples = clip.Data;
        var frequency = clip.Frequency;
        var (first, last) = Amplitude.FindAudible(samples, silence);
        first = Math.Max(0, first - (int)(frequency * LeadSeconds));
        last = Math.Min(samples.Length, last + (int)(frequency * TailSeconds));
        var kept = samples[first..Math.Max(first, last)].ToArray();
        var fadeSamples = frequency * (float)FadeSeconds;
        for (var i = 0; i < Math.Min((int)fadeSamples, kept.Length / 2); i++)
        {
            kept[i] *= i / fadeSamples;
            kept[^(i + 1)] *= i / fadeSamples;
        }

        return AudioClip.Create("", [.. new float[(int)(frequency * AddedSeconds)], .. kept], 1, frequency);
    }

    private static AudioClip SynthesizeSpeech(Speaker speaker, string text)
    {
        if (text is ['/', .. var phonemes, '/'])
            return Finish(speaker, TrimSilence(PhonemeSynthesizer.Speak(phonemes, StyleOf(speaker)), Silence));

        // Each sentence is spoken on its own: the programs hardly pause between sentences, and run short ones together.
        var sentences = SentenceSplitter.Split(text).Select(sentence => TrimSilence(SpeakSentence(speaker, sentence), Silence)).ToArray();
        var frequency = sentences[0].Frequency;
        var pause = new float[(int)(SentencePauseSeconds * speaker.FormantShift * frequency)];
        var samples = new List<float>();
        foreach (var sentence in sentences)
        {
            if (samples.Count > 0)
                samples.AddRange(pause);
            samples.AddRange(sentence.Data);
        }

        return Finish(speaker, AudioClip.Create("", samples.ToArray(), 1, frequency));
    }

    private static AudioClip SpeakSentence(Speaker speaker, string sentence)
    {
        if (speaker.Espeak != null)
            return SpeakWithEspeak(speaker.Espeak, sentence);
        var labels = EnglishTextAnalyzer.Analyze(sentence);
        return HtsVoice.Speak(HtsVoice.Stretch(labels, speaker.DurationStretch * speaker.FormantShift), StyleOf(speaker));
    }

    private static AudioClip SpeakWithEspeak(string voice, string sentence)
    {
        // The program's scale for the pitch runs from 0 to 99.
        const string WordsPerMinute = "150";
        const string Pitch = "65";
        return AudioClip.Decode(ExternalProgram.Run("espeak-ng", "espeak-ng", "-v", voice, "-s", WordsPerMinute, "-p", Pitch, "--stdout", "--", sentence));
    }

    /// <summary>The style in which the voice model speaks, before <see cref="Finish"/> raises the pitch together with the formants.</summary>
    private static HtsStyle StyleOf(Speaker speaker) => new(speaker.Hz / speaker.FormantShift, IntonationRange)
    {
        FormantEmphasis = 0.2,
        ConsonantDecibels = 4,
        PresenceGain = 5,
        CorrectsVowels = true,
    };

    /// <summary>Applies the speaker's effects. The formants are shifted by a higher sample rate, for which the speech was made slower and lower.</summary>
    private static AudioClip Finish(Speaker speaker, AudioClip clip)
    {
        var samples = clip.Data.ToArray();
        if (speaker.MetallicEcho > 0)
            AddMetallicEcho(samples, clip.Frequency, speaker.MetallicEcho);
        return AudioClip.Create("", samples, 1, (int)(clip.Frequency * speaker.FormantShift));
    }

    private static byte[] ToFile(AudioClip clip) => WaveFile.Write(clip.Data, 1, clip.Frequency);

    /// <summary>Adds a short echo that repeats itself, which sounds like a voice in a tin can.</summary>
    internal static void AddMetallicEcho(Span<float> samples, int frequency, double strength)
    {
        const double DelaySeconds = 0.0062;
        const float Feedback = 0.9f;

        // The echo makes the voice louder, which this compensates.
        const float OutputGain = 0.7f;
        var delayLine = new float[(int)(frequency * DelaySeconds)];
        for (var i = 0; i < samples.Length; i++)
        {
            ref var delayed = ref delayLine[i % delayLine.Length];
            var value = samples[i] + delayed * (float)strength;
            delayed = value * Feedback;
            samples[i] = value * OutputGain;
        }
    }
}
