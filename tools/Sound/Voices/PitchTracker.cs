using System;
using System.Linq;
using System.Runtime.Intrinsics;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Measures the pitch of a voice over time, by autocorrelation.</summary>
internal static class PitchTracker
{
    /// <summary>The seconds between two values of the pitch.</summary>
    public const double IntervalSeconds = 0.005;

    private const double LowestHertz = 60;
    private const double HighestHertz = 400;

    /// <summary>The length of the compared samples, which must cover a whole period of the lowest pitch.</summary>
    private const double WindowSeconds = 0.02;

    /// <summary>The correlation between two periods from which a sound counts as voiced.</summary>
    private const double VoicedCorrelation = 0.6;

    /// <summary>A multiple of the period correlates as well as the period itself, so the shortest one that comes this close to the best is taken.</summary>
    private const double NearlyBest = 0.9;

    private const double SilentPower = 1e-5;

    /// <summary>Returns the natural logarithm of the pitch every <see cref="IntervalSeconds"/>, and 0 where the clip is unvoiced.</summary>
    /// <param name="clip">A mono clip.</param>
    public static float[] Track(AudioClip clip)
    {
        var samples = clip.Data;
        var pitch = new float[(int)(clip.Length / IntervalSeconds) + 1];
        for (var i = 0; i < pitch.Length; i++)
            pitch[i] = MeasureAt(samples, (int)(i * IntervalSeconds * clip.Frequency), clip.Frequency);
        return pitch;
    }

    /// <summary>Returns the mean pitch in hertz of the voiced parts, or 0 if there are none.</summary>
    public static double MeanOf(float[] logPitch)
    {
        var voiced = logPitch.Where(static value => value > 0).ToArray();
        return voiced.Length == 0 ? 0 : Math.Exp(voiced.Average());
    }

    private static float MeasureAt(ReadOnlySpan<float> samples, int centre, int frequency)
    {
        // Whole vectors, which need no loop for a rest.
        var window = (int)(WindowSeconds * frequency) / Vector256<float>.Count * Vector256<float>.Count;
        var shortest = (int)(frequency / HighestHertz);
        var longest = (int)(frequency / LowestHertz);
        var start = centre - (window + longest) / 2;
        if (start < 0 || start + window + longest > samples.Length)
            return 0;
        Span<double> correlations = stackalloc double[longest + 1];
        var best = 0.0;
        for (var lag = shortest; lag <= longest; lag++)
        {
            correlations[lag] = Correlate(samples.Slice(start, window), samples.Slice(start + lag, window));
            best = Math.Max(best, correlations[lag]);
        }

        if (best < VoicedCorrelation)
            return 0;
        var period = shortest;
        while (correlations[period] < best * NearlyBest)
            period++;
        while (period < longest && correlations[period + 1] > correlations[period])
            period++;
        return (float)Math.Log((double)frequency / period);
    }

    private static double Correlate(ReadOnlySpan<float> first, ReadOnlySpan<float> second)
    {
        var products = Vector256<float>.Zero;
        var firstSquares = Vector256<float>.Zero;
        var secondSquares = Vector256<float>.Zero;
        for (var i = 0; i < first.Length; i += Vector256<float>.Count)
        {
            var one = Vector256.Create(first[i..]);
            var other = Vector256.Create(second[i..]);
            products += one * other;
            firstSquares += one * one;
            secondSquares += other * other;
        }

        var firstPower = Vector256.Sum(firstSquares);
        var secondPower = Vector256.Sum(secondSquares);
        var silence = SilentPower * first.Length;
        return firstPower < silence || secondPower < silence ? 0 : Vector256.Sum(products) / Math.Sqrt((double)firstPower * secondPower);
    }
}
