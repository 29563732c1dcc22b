/*
 * Filters each channel, sums the squared results in steps of a tenth of a second, and averages
 * overlapping blocks of four steps through two gates into one figure. Measure drives this path and
 * keeps nothing between calls; each channel gets filters of its own, because a Biquad remembers
 * earlier samples. Peak stands apart and reads the unfiltered samples.
 */
using System;
using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>Loudness after ITU-R BS.1770, in LUFS, and peaks in dBFS.</summary>
public static class LoudnessMeter
{
    public const double Silence = -120;

    private const double Absolute = -70;

    /// <summary>Measures interleaved samples. What is shorter than a block of 0.4 s counts as followed by silence.</summary>
    public static double Measure(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        var step = frequency / 10;
        // Rounds up to whole steps, and to at least the four of one block: at 48000 Hz, 10000 mono
        // samples fill 3 steps of 4800 and count as 4.
        var pieces = Math.Max(4, (samples.Length / channels + step - 1) / step);
        var energy = new double[pieces];
        for (var channel = 0; channel < channels; channel++)
            AddEnergy(samples, channels, channel, frequency, step, energy);

        var blocks = new List<double>();
        // Neighbouring blocks share three steps, so 10 steps give 7 blocks. Channels are added,
        // not averaged.
        for (var i = 0; i + 4 <= pieces; i++)
            blocks.Add((energy[i] + energy[i + 1] + energy[i + 2] + energy[i + 3]) / (4 * step));
        var loud = Mean(blocks, Absolute);
        // The second gate lies 10 below the loudness of what passed the first: if that is -20,
        // blocks under -30 drop out.
        return loud <= 0 ? Silence : Decibels(Mean(blocks, Decibels(loud) - 10));
    }

    public static double Peak(ReadOnlySpan<float> samples)
    {
        var peak = 0f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        // A peak of 1 gives 0, and 0.5 about -6.
        return peak <= 0 ? Silence : 20 * Math.Log10(peak);
    }

    private static double Decibels(double power) => power <= 0 ? Silence : -0.691 + 10 * Math.Log10(power);

    private static double Mean(List<double> blocks, double gate)
    {
        double sum = 0;
        var count = 0;
        foreach (var block in blocks)
        {
            // Blocks are compared in decibels but averaged as powers.
            if (Decibels(block) < gate)
                continue;
            sum += block;
            count++;
        }

        return count == 0 ? 0 : sum / count;
    }

    private static void AddEnergy(ReadOnlySpan<float> samples, int channels, int channel, int frequency, int step, double[] energy)
    {
        var shelf = Shelf(frequency);
        var pass = HighPass(frequency);
        // Steps through the interleaved samples of one channel, while frame counts time for the
        // choice of the step.
        for (int i = channel, frame = 0; i < samples.Length; i += channels, frame++)
        {
            var value = pass.Next(shelf.Next(samples[i]));
            energy[frame / step] += value * value;
        }
    }

    /// <summary>The head makes high sounds louder.</summary>
    private static Biquad Shelf(int frequency)
    {
        const double Quality = 0.7071752369554196;
        var k = Math.Tan(Math.PI * 1681.974450955533 / frequency);
        var high = Math.Pow(10, 3.999843853973347 / 20);
        var middle = Math.Pow(high, 0.4996667741545416);
        var scale = 1 + k / Quality + k * k;
        return new Biquad(
            (high + middle * k / Quality + k * k) / scale,
            2 * (k * k - high) / scale,
            (high - middle * k / Quality + k * k) / scale,
            2 * (k * k - 1) / scale,
            (1 - k / Quality + k * k) / scale);
    }

    private static Biquad HighPass(int frequency)
    {
        const double Quality = 0.5003270373238773;
        var k = Math.Tan(Math.PI * 38.13547087602444 / frequency);
        var scale = 1 + k / Quality + k * k;
        // The weights 1, -2, 1 add up to zero, so a constant offset fades from the result.
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / scale, (1 - k / Quality + k * k) / scale);
    }

    private sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double _one;
        private double _two;

        public double Next(double value)
        {
            var result = b0 * value + _one;
            // Needs the old _two, so it must come before the next line.
            _one = b1 * value - a1 * result + _two;
            _two = b2 * value - a2 * result;
            return result;
        }
    }
}
