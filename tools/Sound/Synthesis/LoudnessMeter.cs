using System;
using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>Measures the loudness of samples in LUFS, as ITU-R BS.1770 defines it, and their peak in dBFS.</summary>
public static class LoudnessMeter
{
    /// <summary>The value of a completely silent sound, for both loudness and peak.</summary>
    public const double Silence = -120;

    /// <summary>Blocks that are quieter than this do not count, in LUFS.</summary>
    private const double AbsoluteGate = -70;

    /// <summary>The difference from the mean at which blocks stop counting, in decibels.</summary>
    private const double RelativeGate = 10;

    private const double LoudnessOfUnitPower = -0.691;

    /// <summary>Measures interleaved samples. A sound that is shorter than a block of 0.4 s is measured as if silence followed it.</summary>
    public static double Measure(ReadOnlySpan<float> samples, int channels, int frequency)
    {
        // Blocks of 0.4 s begin every 0.1 s.
        const int StepsPerSecond = 10;
        const int StepsPerBlock = 4;
        var stepFrames = frequency / StepsPerSecond;
        var steps = Math.Max(StepsPerBlock, (samples.Length / channels + stepFrames - 1) / stepFrames);
        var energy = new double[steps];
        for (var channel = 0; channel < channels; channel++)
            AddEnergy(samples, channels, channel, frequency, stepFrames, energy);

        var blocks = new List<double>();
        for (var i = 0; i + StepsPerBlock <= steps; i++)
        {
            var sum = 0.0;
            foreach (var step in energy.AsSpan(i, StepsPerBlock))
                sum += step;
            blocks.Add(sum / (StepsPerBlock * stepFrames));
        }

        var mean = MeanAbove(AbsoluteGate, blocks);
        return mean <= 0 ? Silence : ToLoudness(MeanAbove(Math.Max(AbsoluteGate, ToLoudness(mean) - RelativeGate), blocks));
    }

    /// <summary>Measures the peak in dBFS.</summary>
    public static double Peak(ReadOnlySpan<float> samples)
    {
        var peak = Amplitude.Peak(samples);
        return peak <= 0 ? Silence : 20 * Math.Log10(peak);
    }

    private static double ToLoudness(double power) => power <= 0 ? Silence : LoudnessOfUnitPower + 10 * Math.Log10(power);

    private static double MeanAbove(double gate, List<double> blocks)
    {
        double sum = 0;
        var count = 0;
        foreach (var block in blocks)
        {
            if (ToLoudness(block) < gate)
                continue;
            sum += block;
            count++;
        }

        return count == 0 ? 0 : sum / count;
    }

    private static void AddEnergy(ReadOnlySpan<float> samples, int channels, int channel, int frequency, int stepFrames, double[] energy)
    {
        var shelf = CreateHighShelf(frequency);
        var highPass = CreateHighPass(frequency);
        var frame = 0;
        for (var i = channel; i < samples.Length; i += channels)
        {
            var value = highPass.Process(shelf.Process(samples[i]));
            energy[frame / stepFrames] += value * value;
            frame++;
        }
    }

    /// <summary>The first filter of the standard, which imitates the effect of the head on high frequencies.</summary>
    private static Biquad CreateHighShelf(int frequency)
    {
        const double CornerHertz = 1681.974450955533;
        const double GainDecibels = 3.999843853973347;
        const double MiddleExponent = 0.4996667741545416;
        const double Quality = 0.7071752369554196;
        var k = Math.Tan(Math.PI * CornerHertz / frequency);
        var high = Amplitude.FromDecibels(GainDecibels);
        var middle = Math.Pow(high, MiddleExponent);
        var scale = 1 + k / Quality + k * k;
        return new Biquad(
            (high + middle * k / Quality + k * k) / scale,
            2 * (k * k - high) / scale,
            (high - middle * k / Quality + k * k) / scale,
            2 * (k * k - 1) / scale,
            (1 - k / Quality + k * k) / scale);
    }

    /// <summary>The second filter of the standard, which removes very low frequencies.</summary>
    private static Biquad CreateHighPass(int frequency)
    {
        const double CornerHertz = 38.13547087602444;
        const double Quality = 0.5003270373238773;
        var k = Math.Tan(Math.PI * CornerHertz / frequency);
        var scale = 1 + k / Quality + k * k;
        return new Biquad(1, -2, 1, 2 * (k * k - 1) / scale, (1 - k / Quality + k * k) / scale);
    }

    /// <summary>A second-order filter in transposed direct form II.</summary>
    private sealed class Biquad(double b0, double b1, double b2, double a1, double a2)
    {
        private double _state1;
        private double _state2;

        public double Process(double sample)
        {
            var result = b0 * sample + _state1;
            _state1 = b1 * sample - a1 * result + _state2;
            _state2 = b2 * sample - a2 * result;
            return result;
        }
    }
}
