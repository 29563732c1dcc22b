using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Makes speakers speak and sing, with the installed speech programs.</summary>
public sealed class SpeechSynthesizer(SoundCache cache)
{
    // Whoever increases one of these versions must also increase those of SoundStep and SpeechClipBuilder: the content build only looks at them.

    /// <summary>Increase it when the same speaker says the same sentence in another way.</summary>
    private const int SentenceVersion = 111;

    /// <summary>Increase it when the same speaker says the same word on its own in another way.</summary>
    private const int WordVersion = 141;

    /// <summary>Added to both versions for flite's voices. Increase it when only they speak in another way.</summary>
    private const int FliteVersion = 1;

    /// <summary>The highest amplitude that counts as silence in flite's speech: above its noise, but below an "h" or the end of a "t".</summary>
    private const float FliteSilence = 0.004f;

    /// <summary>Replaces <see cref="FliteSilence"/> for the voice "awb", whose recordings are noisier.</summary>
    private const float NoisySilence = 0.008f;

    private const float OtherSilence = 0.002f;

    /// <summary>The highest sample rate of speech. It keeps the whole "s", and takes a quarter less space than that of the voice model.</summary>
    private const int HighestFrequency = 24_000;

    /// <summary>The difference from the wanted pitch that is left uncorrected, because a correction costs some clarity.</summary>
    private const double LargestPitchErrorOctaves = 0.2;

    /// <summary>The silence between two sentences. With the quiet ends of both, a child has half a second to take in the first one.</summary>
    private const double SentencePauseSeconds = 0.46;

    /// <summary>The fastest English that a beginner can follow. Sentences that a voice would speak faster are stretched.</summary>
    private const double MaxSyllablesPerSecond = 2.95;

    /// <summary>The silence within a sentence, such as after a comma.</summary>
    private const double InnerPauseSeconds = 0.2;

    /// <summary>The shortest word on its own, which a beginner has to take in without a sentence around it.</summary>
    private const double ShortestWordSeconds = 0.4;

    /// <summary>The share of the wanted length that counts as long enough.</summary>
    private const double SufficientLengthShare = 0.97;

    private const int MaxAttempts = 3;

    /// <param name="text">Words, or phonemes between slashes, as in "/s/".</param>
    /// <param name="lexicon">An entry of flite's lexicon, for a word with another pronunciation than the speech program's.</param>
    public AudioClip Speak(Speaker speaker, string text, string? lexicon = null) =>
        AudioClip.Decode(cache.Get($"speech {speaker.DescribeSpeech(text)} {lexicon} {text}", () => SynthesizeSpeech(speaker, text, lexicon)));

    internal static int VersionFor(Speaker speaker, string text) =>
        (IsWord(text) ? WordVersion : SentenceVersion) + (speaker.Flite == null ? 0 : FliteVersion);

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

    /// <summary>Sings a phrase. Its first note begins <see cref="SingingSynthesizer.LeadSeconds"/> after the start of the clip.</summary>
    public AudioClip Sing(Speaker speaker, IReadOnlyList<SungWord> words)
    {
        var score = string.Join(' ', words.Select(static word => $"{word.Text} {string.Join(' ', word.Notes)}"));
        return AudioClip.Decode(cache.Get($"song {speaker.DescribeSinging()} {score}", () => ToFile(Finish(speaker, SingingSynthesizer.Sing(speaker, words)))));
    }

    private static byte[] SynthesizeSpeech(Speaker speaker, string text, string? lexicon)
    {
        if (text is ['/', .. var phonemes, '/'])
        {
            var sound = speaker.Flite == null
                ? PhonemeSynthesizer.Speak(phonemes, StyleOf(speaker))
                : CorrectPitch(speaker, SpeakWithFlite(speaker, text, lexicon, 1));
            return FinishSpeech(speaker, TrimSilence(sound, SilenceOf(speaker)));
        }

        // Each sentence is spoken on its own: the programs hardly pause between sentences, and run short ones together.
        var sentences = SentenceSplitter.Split(text).Select(sentence => SpeakSentence(speaker, sentence, lexicon, IsWord(text))).ToArray();
        var pause = new float[(int)(SentencePauseSeconds * speaker.FormantShift * sentences[0].Frequency)];
        var samples = new List<float>();
        foreach (var sentence in sentences)
        {
            if (samples.Count > 0)
                samples.AddRange(pause);
            samples.AddRange(sentence.Data);
        }

        return FinishSpeech(speaker, AudioClip.Create("", samples.ToArray(), 1, sentences[0].Frequency));
    }

    private static AudioClip SpeakSentence(Speaker speaker, string sentence, string? lexicon, bool isWord)
    {
        if (speaker.Espeak != null)
            return TrimSilence(SpeakWithEspeak(speaker, sentence), SilenceOf(speaker));
        // An entry of the lexicon finds its word only as it is written.
        if (lexicon == null)
            sentence = speaker.SpellForVoice(sentence);
        var labels = EnglishTextAnalyzer.Analyze(sentence, lexicon);
        var shortestSeconds = ShortestSeconds(labels, isWord) * speaker.FormantShift;
        var pauseSeconds = InnerPauseSeconds * speaker.FormantShift;
        if (speaker.Flite != null)
            return SpeakSlowlyWithFlite(speaker, sentence, lexicon, shortestSeconds + EnglishTextAnalyzer.CountPauses(labels) * pauseSeconds);
        // In a word on its own, the diphthong in "coin" is clearest as the model speaks it. Stretched, it falls apart into two vowels.
        // The one at the end of "boy" needs the time.
        var keepsDiphthong = isWord && labels.Contains("-oy+", StringComparison.Ordinal) && !labels.Contains("-oy+pau", StringComparison.Ordinal);
        var stretch = (keepsDiphthong ? 1 : speaker.DurationStretch) * speaker.FormantShift;
        var timedLabels = HtsVoice.SetLength(labels, naturalSeconds => Math.Max(naturalSeconds * stretch, shortestSeconds), pauseSeconds);
        var style = StyleOf(speaker) with { AmplifiesEnd = isWord, CorrectsVowels = !keepsDiphthong };
        return TrimSilence(HtsVoice.Speak(timedLabels, style), OtherSilence);
    }

    /// <summary>The shortest time for the words of a sentence, without the pauses between them.</summary>
    private static double ShortestSeconds(string labels, bool isWord)
    {
        var seconds = EnglishTextAnalyzer.CountSyllables(labels) / MaxSyllablesPerSecond;
        return isWord ? Math.Max(seconds, ShortestWordSeconds) : seconds;
    }

    /// <summary>Speaks a sentence, and repeats it more slowly until it is long enough. The pauses at its ends do not follow the stretch exactly.</summary>
    private static AudioClip SpeakSlowlyWithFlite(Speaker speaker, string sentence, string? lexicon, double shortestSeconds)
    {
        var stretch = speaker.DurationStretch;
        for (var attempt = 1; ; attempt++)
        {
            var clip = SpeakWithFlite(speaker, sentence, lexicon, stretch);
            var seconds = TrimSilence(clip, SilenceOf(speaker)).Length;
            if (seconds >= shortestSeconds * SufficientLengthShare || attempt == MaxAttempts)
                return TrimSilence(CorrectPitch(speaker, clip), SilenceOf(speaker));
            stretch *= shortestSeconds / seconds;
        }
    }

    private static bool IsWord(string text) => !text.Contains(' ');

    private static float SilenceOf(Speaker speaker) => speaker.Flite switch
    {
        null => OtherSilence,
        "awb" => NoisySilence,
        _ => FliteSilence,
    };

    /// <summary>Applies the speaker's effects. The formants are shifted by a higher sample rate, for which the speech was made slower and lower.</summary>
    private static AudioClip Finish(Speaker speaker, AudioClip clip)
    {
        var samples = clip.Data.ToArray();
        if (speaker.TrebleDecibels > 0)
            RaiseTreble(samples, clip.Frequency, speaker.TrebleDecibels);
        if (speaker.MetallicEcho > 0)
            AddMetallicEcho(samples, clip.Frequency, speaker.MetallicEcho);
        return AudioClip.Create("", samples, 1, (int)(clip.Frequency * speaker.FormantShift));
    }

    private static byte[] FinishSpeech(Speaker speaker, AudioClip clip) => ToFile(LimitFrequency(Finish(speaker, clip)));

    private static byte[] ToFile(AudioClip clip) => WaveFile.Write(clip.Data, 1, clip.Frequency);

    /// <summary>The style in which the voice model speaks, before <see cref="Finish"/> raises the pitch together with the formants.</summary>
    private static HtsStyle StyleOf(Speaker speaker) =>
        new((speaker.Hz > 0 ? speaker.Hz : HtsVoice.MeanPitch) / speaker.FormantShift, speaker.IntonationRange)
        {
            FormantEmphasis = 0.2,
            ConsonantDecibels = 4,
            PresenceGain = 5,
            CorrectsVowels = true,
        };

    private static AudioClip SpeakWithFlite(Speaker speaker, string text, string? lexicon, double stretch)
    {
        if (lexicon != null)
        {
            // A lexicon entry cannot stand for several words, such as "ice cream".
            (text, var phonemes) = EnglishTextAnalyzer.ReplaceWord(text, lexicon);
            lexicon = EnglishTextAnalyzer.PlaceholderWord + EnglishTextAnalyzer.LexiconSeparator + phonemes;
        }

        return FliteCommand.Speak(new FliteText(speaker.Flite!, text, lexicon)
        {
            DurationStretch = Rounded(stretch * speaker.FormantShift),
            Hertz = Rounded(speaker.Hz / speaker.FormantShift),
        });

        // The cached sounds were made with three decimals.
        static float Rounded(double value) => (float)Math.Round(value, 3);
    }

    /// <summary>Shifts a clip to a mean pitch, because some of flite's voices ignore the one that was asked for.</summary>
    private static AudioClip CorrectPitch(Speaker speaker, AudioClip clip)
    {
        if (speaker.Hz == 0)
            return clip;
        var hertz = speaker.Hz / speaker.FormantShift;
        var logPitch = PitchTracker.Track(clip);
        var ratio = hertz / PitchTracker.MeanOf(logPitch);
        if (!double.IsFinite(ratio) || Math.Abs(Math.Log2(ratio)) < LargestPitchErrorOctaves)
            return clip;
        var lastPitch = 0.0;
        var samples = PitchShifter.Shift(clip, logPitch, PitchTracker.IntervalSeconds, time =>
        {
            var value = logPitch[Math.Min((int)(time / PitchTracker.IntervalSeconds), logPitch.Length - 1)];
            if (value > 0)
                lastPitch = Math.Exp(value);
            return Math.Max(lastPitch * ratio, hertz / 2);
        });
        return AudioClip.Create("", samples, 1, clip.Frequency);
    }

    private static AudioClip SpeakWithEspeak(Speaker speaker, string text)
    {
        const double SlowWordsPerMinute = 150;

        // The program's scale for the pitch runs from 0 to 99.
        const double LowestHertz = 60;
        const double HertzPerStep = 1.6;
        const int HighestPitch = 99;
        const int DefaultPitch = 60;
        var wordsPerMinute = (int)(SlowWordsPerMinute / (speaker.DurationStretch * speaker.FormantShift));
        var pitch = speaker.Hz > 0 ? (int)Math.Clamp((speaker.Hz / speaker.FormantShift - LowestHertz) / HertzPerStep, 0, HighestPitch) : DefaultPitch;
        return EspeakEngine.Speak(speaker.Espeak!, wordsPerMinute, pitch, speaker.SpellForVoice(text));
    }

    /// <summary>Makes high frequencies louder, the highest by the given decibels.</summary>
    private static void RaiseTreble(Span<float> samples, int frequency, double decibels)
    {
        const double CutoffHertz = 4000;

        // Leaves room for the louder consonants.
        const float OutputGain = 0.5f;
        var smoothing = (float)(1 - Math.Exp(-Math.Tau * CutoffHertz / frequency));
        var gain = (float)Amplitude.FromDecibels(decibels) - 1;
        var low = 0f;
        var middle = 0f;
        foreach (ref var sample in samples)
        {
            low += (sample - low) * smoothing;
            middle += (sample - low - middle) * smoothing;
            sample = (sample + (sample - low - middle) * gain) * OutputGain;
        }
    }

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
