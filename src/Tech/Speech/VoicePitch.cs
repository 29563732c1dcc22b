using System;
using System.Buffers;
using System.Collections.Generic;

namespace Tech.Speech;

/// <summary>Measures the pitch of the voice in a recording, by autocorrelation.</summary>
internal static class VoicePitch
{
    private const double LowestHertz = 80;
    private const double HighestHertz = 550;

    /// <summary>The compared samples. They must cover a whole period of the lowest pitch.</summary>
    private const double WindowSeconds = 0.02;

    private const double IntervalSeconds = 0.03;

    /// <summary>The correlation between two periods from which a sound counts as voiced.</summary>
    private const double VoicedCorrelation = 0.7;

    /// <summary>A multiple of the period correlates as well as the period itself, so the shortest one that comes this close to the best is taken.</summary>
    private const double NearlyBest = 0.9;

    /// <summary>The share of the loudest voiced part's power below which a part does not count: it may be somebody in the background.</summary>
    private const double LoudShare = 0.1;

    private const double SilentPower = 1e-6;

    /// <summary>The shortest sound that can be a spoken word. Coughs, claps and the wind in a microphone have no pitch, or only for moments.</summary>
    private const double ShortestVoiceSeconds = 0.06;

    /// <summary>Every second sample is enough for the pitch, and takes a quarter of the time.</summary>
    private const int SampleStep = 2;

    private const double Frequency = (double)Recognition.SampleRate / SampleStep;

    /// <returns>The median pitch in hertz; null if nobody speaks.</returns>
    public static double? Measure(ReadOnlySpan<short> recording)
    {
        var samples = ArrayPool<float>.Shared.Rent(recording.Length / SampleStep);
        var count = recording.Length / SampleStep;
        for (var i = 0; i < count; i++)
            samples[i] = (recording[SampleStep * i] + recording[SampleStep * i + 1]) / (2f * short.MaxValue);
        var pitch = MeasureVoice(samples.AsSpan(0, count));
        ArrayPool<float>.Shared.Return(samples);
        return pitch;
    }

    private static double? MeasureVoice(ReadOnlySpan<float> samples)
    {
        const int Window = (int)(WindowSeconds * Frequency);
        const int Interval = (int)(IntervalSeconds * Frequency);
        const int Longest = (int)(Frequency / LowestHertz);
        var voiced = new List<(double Power, double Hertz)>();
        var loudest = 0.0;
        for (var start = 0; start + Window + Longest <= samples.Length; start += Interval)
        {
            var power = Product(samples.Slice(start, Window), samples.Slice(start, Window)) / Window;
            if (power < SilentPower || MeasureAt(samples.Slice(start, Window + Longest), Window) is not { } hertz)
                continue;
            loudest = Math.Max(loudest, power);
            voiced.Add((power, hertz));
        }

        voiced.RemoveAll(part => part.Power < loudest * LoudShare);
        if (voiced.Count * IntervalSeconds < ShortestVoiceSeconds)
            return null;
        voiced.Sort(static (first, second) => first.Hertz.CompareTo(second.Hertz));
        return voiced[voiced.Count / 2].Hertz;
    }

    /// <param name="samples">A window, followed by as many samples as the longest period has.</param>
    private static double? MeasureAt(ReadOnlySpan<float> samples, int window)
    {
        const int Shortest = (int)(Frequency / HighestHertz);
        var longest = samples.Length - window;
        Span<double> correlations = stackalloc double[longest + 1];
        var first = samples[..window];
        var firstPower = Product(first, first);
        var second = samples.Slice(Shortest, window);
        var secondPower = Product(second, second);
        var best = 0.0;
        for (var lag = Shortest; lag <= longest; lag++)
        {
            var power = firstPower * secondPower;
            correlations[lag] = power > 0 ? Product(first, samples.Slice(lag, window)) / Math.Sqrt(power) : 0;
            best = Math.Max(best, correlations[lag]);
            // The next window loses a sample at its start and gains one at its end.
            if (lag < longest)
                secondPower += (samples[lag + window] * samples[lag + window]) - (samples[lag] * samples[lag]);
        }

        if (best < VoicedCorrelation)
            return null;
        var period = Shortest;
        while (correlations[period] < best * NearlyBest)
            period++;
        while (period < longest && correlations[period + 1] > correlations[period])
            period++;
        return Frequency / period;
    }

    private static float Product(ReadOnlySpan<float> first, ReadOnlySpan<float> second)
    {
        var sum = 0f;
        for (var i = 0; i < first.Length; i++)
            sum += first[i] * second[i];
        return sum;
    }
}
