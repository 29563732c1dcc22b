using System;

namespace WrenfoldTools.Sound;

/// <summary>Calculations with the amplitude of samples.</summary>
internal static class Amplitude
{
    /// <summary>The factor that changes an amplitude by a number of decibels.</summary>
    public static double FromDecibels(double decibels) => Math.Pow(10, decibels / 20);

    public static float Peak(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    /// <summary>The indices of the first and the last sample that reach a threshold. In silence the first index lies behind the last.</summary>
    public static (int First, int Last) FindAudible(ReadOnlySpan<float> samples, float threshold)
    {
        var first = 0;
        while (first < samples.Length && Math.Abs(samples[first]) < threshold)
            first++;
        var last = samples.Length - 1;
        while (last > first && Math.Abs(samples[last]) < threshold)
            last--;
        return (first, last);
    }
}
