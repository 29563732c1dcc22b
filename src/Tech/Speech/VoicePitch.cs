using System;
using System.Buffers;
using System.Collections.Generic;

namespace Tech.Speech;

/// <summary>Measures the pitch of the voice in a recording.</summary>
internal static class VoicePitch
{
    private const double IntervalSeconds = 0.03;

    /// <summary>The share of the loudest voiced part's power below which a part does not count: it may be somebody in the background.</summary>
    private const double LoudShare = 0.1;

    /// <summary>The shortest sound that can be a spoken word. Coughs, claps and the wind in a microphone have no pitch, or only for moments.</summary>
    private const double ShortestVoiceSeconds = 0.06;

    /// <summary>Half the sample rate is enough for the pitch, and takes a quarter of the time.</summary>
    private const int SampleStep = 2;

    private const double Frequency = (double)Recognition.SampleRate / SampleStep;

    private static readonly PitchDetector Detector = new(Frequency, lowestHertz: 80, highestHertz: 550) { VoicedCorrelation = 0.7, SilentPower = 1e-6 };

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
        const int Interval = (int)(IntervalSeconds * Frequency);
        var voiced = new List<(double Power, double Hertz)>();
        var loudest = 0.0;
        for (var start = 0; start + Detector.SampleCount <= samples.Length; start += Interval)
        {
            if (Detector.Measure(samples.Slice(start, Detector.SampleCount)) is not { } hertz)
                continue;
            var power = PowerOf(samples.Slice(start, Interval));
            loudest = Math.Max(loudest, power);
            voiced.Add((power, hertz));
        }

        voiced.RemoveAll(part => part.Power < loudest * LoudShare);
        if (voiced.Count * IntervalSeconds < ShortestVoiceSeconds)
            return null;
        voiced.Sort(static (first, second) => first.Hertz.CompareTo(second.Hertz));
        return voiced[voiced.Count / 2].Hertz;
    }

    private static float PowerOf(ReadOnlySpan<float> samples)
    {
        var sum = 0f;
        foreach (var sample in samples)
            sum += sample * sample;
        return sum;
    }
}
