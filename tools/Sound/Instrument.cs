using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A timbre: struck wood and metal as decaying partials, plucked strings, and things that are blown.</summary>
public sealed class Instrument
{
    /// <summary>Ratio to the note, level, and seconds until it has died away by 60 dB, at middle C.</summary>
    public double[][] Partials { get; init; } = [];

    /// <summary>The short noise of the mallet, as a level.</summary>
    public double Knock { get; init; }

    /// <summary>For plucked strings: what is left after each pass, just below 1.</summary>
    public double String { get; init; }

    /// <summary>How dull the pluck or the knock is, from 0 to 1.</summary>
    public double Soft { get; init; } = 0.3;

    /// <summary>For what is blown or bowed: seconds until it has its full level. It then sounds as long as the note.</summary>
    public double Swell { get; init; }

    public double Vibrato { get; init; }

    /// <summary>Breath in the tone, as a level.</summary>
    public double Breath { get; init; }

    public double Db { get; init; }

    /// <summary>One note; its tail comes on top of the length.</summary>
    public float[] Play(double hertz, double seconds, SeededRandom chance)
    {
        var samples = String > 0 ? Pluck(hertz, chance) : Swell > 0 ? Blow(hertz, seconds, chance) : Strike(hertz, chance);
        var gain = (float)Math.Pow(10, Db / 20);
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= gain;
        return samples;
    }

    private float[] Strike(double hertz, SeededRandom chance)
    {
        // Small bars die away sooner than large ones.
        var size = Math.Pow(261.6 / hertz, 0.5);
        var longest = 0.05;
        foreach (var partial in Partials)
            longest = Math.Max(longest, partial[2] * size);
        var samples = new float[AudioBuffer.FramesOf(longest)];
        foreach (var partial in Partials)
        {
            var frequency = hertz * partial[0];
            if (frequency < 18_000)
                AddPartial(samples, frequency, partial[1], partial[2] * size);
        }

        AddKnock(samples, hertz, chance);
        FadeIn(samples, 0.0015);
        FadeOut(samples, 0.02);
        return samples;
    }

    private static void AddPartial(Span<float> samples, double frequency, double level, double decay)
    {
        var turn = Math.Tau * frequency / BankFile.Frequency;
        var keep = Math.Pow(0.001, 1 / (decay * BankFile.Frequency));
        // A resonator: two multiplications a sample in place of a sine.
        var pole = 2 * keep * Math.Cos(turn);
        double one = 0, two = -level * Math.Sin(turn) / keep;
        var square = keep * keep;
        for (var i = 0; i < samples.Length; i++)
        {
            var value = pole * one - square * two;
            two = one;
            one = value;
            samples[i] += (float)value;
        }
    }

    private void AddKnock(Span<float> samples, double hertz, SeededRandom chance)
    {
        if (Knock <= 0)
            return;
        var band = new BandPassFilter();
        band.Set(Math.Max(200, hertz * 0.8), Math.Min(9000, 1200 + hertz * (4 - 3 * Soft)));
        var length = Math.Min(samples.Length, AudioBuffer.FramesOf(0.03));
        for (var i = 0; i < length; i++)
            samples[i] += (float)(band.Next(chance.Noise()) * Knock * 2 * Math.Exp(-i / (0.005 * BankFile.Frequency)));
    }

    private float[] Pluck(double hertz, SeededRandom chance)
    {
        var period = BankFile.Frequency / hertz;
        // The loop's own softening filter delays by half a sample.
        var whole = (int)(period - 0.5 - 0.1);
        var rest = period - 0.5 - whole;
        var tuning = (1 - rest) / (1 + rest);
        var line = Excite(whole, chance);
        var seconds = Math.Clamp(Math.Log(0.001) / Math.Log(String) * period / BankFile.Frequency, 0.3, 5);
        var samples = new float[AudioBuffer.FramesOf(seconds)];
        double last = 0, before = 0, after = 0;
        for (int i = 0, at = 0; i < samples.Length; i++, at = at + 1 == whole ? 0 : at + 1)
        {
            var value = line[at];
            samples[i] = (float)value;
            var soft = (value + last) * 0.5 * String;
            last = value;
            after = tuning * soft + before - tuning * after;
            before = soft;
            line[at] = after;
        }

        FadeOut(samples, seconds * 0.3);
        return samples;
    }

    private double[] Excite(int length, SeededRandom chance)
    {
        var line = new double[length];
        double low = 0, sum = 0;
        for (var pass = 0; pass < 2; pass++)
        {
            for (var i = 0; i < length; i++)
            {
                low += (chance.Noise() - low) * (1 - Soft * 0.9);
                line[i] = low;
            }
        }

        // Plucked at a fifth of its length the string lacks its harshest partials.
        var place = Math.Max(1, length / 5);
        var plucked = new double[length];
        for (var i = 0; i < length; i++)
        {
            plucked[i] = line[i] - line[(i + place) % length];
            sum += plucked[i] * plucked[i];
        }

        var scale = 0.35 / Math.Sqrt(Math.Max(sum / length, 1e-9));
        for (var i = 0; i < length; i++)
            plucked[i] *= scale;
        return plucked;
    }

    private float[] Blow(double hertz, double seconds, SeededRandom chance)
    {
        var release = 0.12;
        var samples = new float[AudioBuffer.FramesOf(seconds + release)];
        var band = new BandPassFilter();
        band.Set(hertz * 0.9, Math.Min(hertz * 4, 9000));
        double phase = chance.Next();
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (double)i / BankFile.Frequency;
            var wobble = Vibrato * Math.Min(1, time / 0.4) * Math.Sin(Math.Tau * 5.2 * time);
            phase += hertz * (1 + wobble * 0.012) / BankFile.Frequency;
            var value = band.Next(chance.Noise()) * Breath;
            foreach (var partial in Partials)
                value += partial[1] * Math.Sin(Math.Tau * phase * partial[0]);
            var level = Math.Min(1, time / Swell) * Math.Clamp((seconds + release - time) / release, 0, 1);
            samples[i] = (float)(value * level * (1 + wobble * 0.1));
        }

        return samples;
    }

    private static void FadeIn(Span<float> samples, double seconds)
    {
        var length = Math.Min(samples.Length, AudioBuffer.FramesOf(seconds));
        for (var i = 0; i < length; i++)
            samples[i] *= (float)i / length;
    }

    private static void FadeOut(Span<float> samples, double seconds)
    {
        var length = Math.Min(samples.Length, AudioBuffer.FramesOf(seconds));
        for (var i = 0; i < length; i++)
            samples[^(i + 1)] *= (float)i / length;
    }
}
