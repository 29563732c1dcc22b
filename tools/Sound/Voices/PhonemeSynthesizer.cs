using System;
using System.Globalization;
using System.Text;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Speaks single phonemes as teachers do: it holds those that can be held, and lets a little breath or a short vowel follow most others.</summary>
internal static class PhonemeSynthesizer
{
    private const double SilenceSeconds = 0.1;
    private const double VowelSeconds = 0.45;

    // The voice model distorts the start and the end of a consonant that is spoken without a vowel, for these times.
    private const double DistortedStartSeconds = 0.2;
    private const double DistortedEndSeconds = 0.08;

    /// <summary>The length of the fades at both ends of a cut consonant.</summary>
    private const double FadeSeconds = 0.05;

    /// <param name="phonemes">The text between the slashes: "m", "k s" for the letter x, "ao 250" for a vowel of 250 ms, or "pau" for silence.</param>
    public static AudioClip Speak(string phonemes, HtsStyle style)
    {
        var vowelSeconds = VowelSeconds;
        if (phonemes.Split(' ') is [var vowel, var milliseconds] && int.TryParse(milliseconds, out var length))
        {
            phonemes = vowel;
            vowelSeconds = length / 1000.0;
        }

        if (phonemes == "pau")
            return AudioClip.Create("", new float[(int)(SilenceSeconds * HtsVoice.Frequency)], 1, HtsVoice.Frequency);
        var clip = HtsVoice.Speak(CreateLabels(phonemes, vowelSeconds), style);
        return IsHeldConsonant(phonemes) ? CutDistortion(clip) : clip;
    }

    private static AudioClip CutDistortion(AudioClip clip)
    {
        var start = (int)((SilenceSeconds + DistortedStartSeconds) * clip.Frequency);
        var end = (int)((SilenceSeconds + DistortedEndSeconds) * clip.Frequency);
        var samples = clip.Data[start..^end].ToArray();
        var fadeFrames = (int)(clip.Frequency * FadeSeconds);
        for (var i = 0; i < fadeFrames; i++)
        {
            samples[i] *= (float)i / fadeFrames;
            samples[^(i + 1)] *= (float)i / fadeFrames;
        }

        return AudioClip.Create("", samples, 1, clip.Frequency);
    }

    private static bool IsHeldConsonant(string phoneme) =>
        phoneme is "m" or "n" or "ng" or "l" or "r" or "f" or "v" or "s" or "z" or "sh" or "zh" or "th" or "dh";

    private static string CreateLabels(string phonemes, double vowelSeconds)
    {
        var labels = new StringBuilder();
        long time = 0;
        // These consonants cannot be heard without a vowel.
        var text = phonemes is "b" or "d" or "g" or "jh" or "hh" ? $"/{phonemes} ax/" : $"/{phonemes}/";
        foreach (var line in EnglishTextAnalyzer.Analyze(text).Split('\n', StringSplitOptions.RemoveEmptyEntries))
        {
            var cells = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var naturalTicks = long.Parse(cells[1], CultureInfo.InvariantCulture) - long.Parse(cells[0], CultureInfo.InvariantCulture);
            var seconds = SecondsOf(HtsVoice.PhonemeIn(cells[2]), phonemes, naturalTicks, vowelSeconds);
            var end = time + HtsVoice.ToTicks(seconds);
            labels.Append(CultureInfo.InvariantCulture, $"{time} {end} {cells[2]}\n");
            time = end;
        }

        return labels.ToString();
    }

    /// <param name="phoneme">One of the spoken phonemes.</param>
    /// <param name="phonemes">All phonemes that were asked for.</param>
    /// <param name="naturalTicks">The length of the phoneme in ordinary speech.</param>
    /// <param name="vowelSeconds">The length of a vowel on its own.</param>
    private static double SecondsOf(string phoneme, string phonemes, long naturalTicks, double vowelSeconds)
    {
        // The vowel that makes a consonant audible.
        const double HelpingVowelSeconds = 0.06;
        const double ShortestPlosiveSeconds = 0.1;
        const double SemivowelSeconds = 0.25;
        const double HeldConsonantSeconds = 0.45;

        // In a group such as "k s", a phoneme without a rule of its own, here the "s", takes longer than in ordinary speech.
        const double StretchInGroup = 1.5;
        const double ShortestInGroupSeconds = 0.15;
        var isSingle = !phonemes.Contains(' ');
        return phoneme switch
        {
            "pau" => SilenceSeconds,
            "ax" when phonemes != "ax" && isSingle => HelpingVowelSeconds,
            "p" or "t" or "k" or "b" or "d" or "g" or "ch" or "jh" or "hh" => Math.Max(ShortestPlosiveSeconds, naturalTicks / HtsVoice.LabelTicksPerSecond),
            "w" or "y" => SemivowelSeconds,
            _ when IsHeldConsonant(phonemes) => DistortedStartSeconds + HeldConsonantSeconds + DistortedEndSeconds,
            _ when isSingle => vowelSeconds,
            _ => Math.Max(ShortestInGroupSeconds, StretchInGroup * naturalTicks / HtsVoice.LabelTicksPerSecond),
        };
    }
}
