using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Finds the pauses between spoken sentences, and lengthens them where a voice runs the sentences together.</summary>
internal static class SentencePauses
{
    /// <summary>The pause in which a child takes in the last sentence.</summary>
    private const double WantedSeconds = 0.5;

    private const double ShortestSeconds = 0.05;

    /// <summary>The level of a pause, relative to the peak.</summary>
    private const float Silence = 0.02f;

    /// <summary>The seconds by which a pause must be longer than another if it is a second further away from where the text suggests it.</summary>
    private const double DistanceWeight = 0.25;

    private const int FramesPerWindow = Recording.Frequency / 100;

    /// <param name="samples">Mono speech with the frequency of recordings.</param>
    /// <param name="text">What it says.</param>
    public static float[] Lengthen(float[] samples, string text)
    {
        var result = new List<float>(samples.Length);
        var copied = 0;
        foreach (var (start, length) in FindAll(samples, text))
        {
            var middle = start + length / 2;
            result.AddRange(samples.AsSpan(copied..middle));
            result.AddRange(new float[Math.Max(0, (int)(WantedSeconds * Recording.Frequency) - length)]);
            copied = middle;
        }

        result.AddRange(samples.AsSpan(copied));
        return [.. result];
    }

    /// <summary>Cuts speech into its sentences, in the middle of the pauses between them.</summary>
    public static IReadOnlyList<float[]> Split(float[] samples, string text)
    {
        int[] cuts = [0, .. FindAll(samples, text).Select(static pause => pause.Start + pause.Length / 2), samples.Length];
        return [.. cuts.Zip(cuts.Skip(1), (start, end) => samples[start..end])];
    }

    /// <summary>Finds the pause after each sentence but the last: the longest one near the place that the length of the sentence suggests.</summary>
    private static IEnumerable<(int Start, int Length)> FindAll(float[] samples, string text)
    {
        var sentences = SentenceSplitter.Split(text);
        var pauses = FindPauses(samples);
        var letters = 0;
        foreach (var sentence in sentences.SkipLast(1))
        {
            letters += sentence.Length;
            var expected = (double)samples.Length * letters / sentences.Sum(static part => part.Length);
            if (pauses.Count == 0)
                yield break;
            var pause = pauses.MaxBy(pause => pause.Length - Math.Abs(pause.Start + pause.Length / 2 - expected) * DistanceWeight);
            yield return pause;
            pauses.RemoveAll(other => other.Start <= pause.Start);
        }
    }

    private static List<(int Start, int Length)> FindPauses(float[] samples)
    {
        var pauses = new List<(int Start, int Length)>();
        var threshold = Silence * Amplitude.Peak(samples);
        var start = 0;
        for (var window = 0; window + FramesPerWindow <= samples.Length; window += FramesPerWindow)
        {
            if (Amplitude.Peak(samples.AsSpan(window, FramesPerWindow)) < threshold)
                continue;
            // The silence before the first word is no pause.
            if (start > 0 && window - start >= ShortestSeconds * Recording.Frequency)
                pauses.Add((start, window - start));
            start = window + FramesPerWindow;
        }

        return pauses;
    }
}
