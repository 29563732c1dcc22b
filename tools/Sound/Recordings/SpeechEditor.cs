using System;
using System.Globalization;
using System.Linq;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Cuts, stretches and raises speech. All samples are mono, with the frequency of recordings.</summary>
internal static class SpeechEditor
{
    private const int FramesPerWindow = Recording.Frequency / 100;

    /// <summary>The level below the peak that counts as a pause between words, as a factor.</summary>
    private const float PauseLevel = 0.01f;

    /// <summary>The shortest pause, in windows of 10 ms.</summary>
    private const int ShortestPause = 10;

    /// <summary>Cuts off the silence at both ends. What is left begins and ends softly.</summary>
    /// <remarks>With a higher threshold, or a hard cut, a consonant is heard that is not there.</remarks>
    /// <param name="silence">The level that counts as silence, relative to the peak.</param>
    /// <param name="leadSeconds">The silence that is kept before the speech.</param>
    /// <param name="tailSeconds">The silence that is kept after it.</param>
    public static float[] Trim(ReadOnlySpan<float> samples, float silence = 0.004f, double leadSeconds = 0.05, double tailSeconds = 0.08)
    {
        const double FadeInSeconds = 0.03;
        const double FadeOutSeconds = 0.05;
        var (first, last) = Amplitude.FindAudible(samples, silence * Amplitude.Peak(samples));
        var start = Math.Max(0, first - Frames(leadSeconds));
        var end = Math.Min(samples.Length, last + Frames(tailSeconds));
        var kept = samples[start..Math.Max(start, end)].ToArray();
        Fade(kept.AsSpan(0, Math.Min(kept.Length, Frames(FadeInSeconds))));
        var tail = kept.AsSpan(Math.Max(0, kept.Length - Frames(FadeOutSeconds)));
        tail.Reverse();
        Fade(tail);
        tail.Reverse();
        return kept;
    }

    /// <summary>The seconds without pauses and without the quiet ends.</summary>
    public static double MeasureSpoken(ReadOnlySpan<float> samples)
    {
        var quiet = FindQuiet(samples);
        var pauses = 0;
        for (var start = 0; start < quiet.Length;)
        {
            var length = CountQuiet(quiet, start);
            var isEnd = start == 0 || start + length == quiet.Length;
            pauses += isEnd || length >= ShortestPause ? length : 0;
            start += length + 1;
        }

        return (quiet.Length - pauses) / 100.0;
    }

    /// <summary>Finds the pause between a question and its answer. Returns the frame in its middle, or null if there is no clear one.</summary>
    public static int? FindAnswer(ReadOnlySpan<float> samples)
    {
        var quiet = FindQuiet(samples);
        var longest = (Start: 0, Length: 0);
        // A pause at either end is none between the sentences.
        for (var start = Array.IndexOf(quiet, false); start < quiet.Length;)
        {
            var length = CountQuiet(quiet, start);
            if (length > longest.Length && start + length < quiet.Length)
                longest = (start, length);
            start += length + 1;
        }

        return longest.Length >= ShortestPause ? (longest.Start + longest.Length / 2) * FramesPerWindow : null;
    }

    /// <summary>Makes speech longer by a factor, without changing its pitch.</summary>
    public static float[] Stretch(float[] samples, double factor)
    {
        var format = new[] { "-f", "f32le", "-ar", $"{Recording.Frequency}", "-ac", "1" };
        var filter = string.Create(CultureInfo.InvariantCulture, $"atempo={1 / factor:0.####}");
        string[] arguments = ["-v", "error", .. format, "-i", "pipe:0", "-af", filter, .. format, "pipe:1"];
        var output = ExternalProgram.RunWith(MemoryMarshal.AsBytes(samples.AsSpan()).ToArray(), "ffmpeg", "ffmpeg", arguments);
        return MemoryMarshal.Cast<byte, float>(output).ToArray();
    }

    /// <summary>Makes soft words as loud as the loudest one. Silence and soft consonants stay soft.</summary>
    public static void EvenOut(Span<float> samples)
    {
        // An interval that is longer than a consonant, and shorter than a word.
        const double IntervalSeconds = 0.15;
        const double MaxGain = 4;
        var half = Frames(IntervalSeconds) / 2;
        var sums = new double[samples.Length + 1];
        for (var i = 0; i < samples.Length; i++)
            sums[i + 1] = sums[i] + samples[i] * samples[i];
        var levels = new double[samples.Length];
        for (var i = 0; i < samples.Length; i++)
            levels[i] = Math.Sqrt((sums[Math.Min(samples.Length, i + half)] - sums[Math.Max(0, i - half)]) / (2 * half));
        var loudest = levels.Max();
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)Math.Min(MaxGain, loudest / Math.Max(levels[i], loudest / (MaxGain * MaxGain)));
    }

    /// <summary>Plays speech faster by a factor, which raises pitch and formants, as those of a child are.</summary>
    public static float[] Raise(float[] samples, double factor) =>
        Resampler.ToMono(AudioClip.Create("", samples, 1, (int)(Recording.Frequency * factor)), Recording.Frequency);

    private static int Frames(double seconds) => (int)(seconds * Recording.Frequency);

    private static void Fade(Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)i / samples.Length;
    }

    /// <summary>Whether each window of 10 ms is quiet.</summary>
    private static bool[] FindQuiet(ReadOnlySpan<float> samples)
    {
        var threshold = PauseLevel * Amplitude.Peak(samples);
        var quiet = new bool[samples.Length / FramesPerWindow];
        for (var i = 0; i < quiet.Length; i++)
            quiet[i] = Amplitude.Peak(samples.Slice(i * FramesPerWindow, FramesPerWindow)) < threshold;
        return quiet;
    }

    private static int CountQuiet(bool[] quiet, int start) => quiet.Skip(start).TakeWhile(static isQuiet => isQuiet).Count();
}
