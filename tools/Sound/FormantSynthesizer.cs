using System;
using System.Collections.Generic;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>A voice without words: pulses or breath that sound through a mouth which moves, or through a body which creaks.</summary>
public sealed class FormantSynthesizer
{
    /// <summary>How loud each mouth is, and its three lowest resonances in a grown person.</summary>
    private static readonly Dictionary<string, double[]> Mouths = new()
    {
        ["ah"] = [1, 790, 1220, 2600],
        ["uh"] = [0.9, 620, 1190, 2400],
        ["ae"] = [1, 690, 1660, 2490],
        ["eh"] = [0.9, 550, 1770, 2490],
        ["ee"] = [0.7, 290, 2250, 2950],
        ["oh"] = [0.9, 480, 850, 2500],
        ["oo"] = [0.7, 320, 800, 2250],
        ["er"] = [0.8, 480, 1350, 1700],
        ["m"] = [0.3, 250, 1000, 2200],
        ["n"] = [0.3, 270, 1500, 2500],
        ["r"] = [0.6, 330, 1060, 1400],
        ["-"] = [0, 400, 1200, 2500],
    };

    /// <summary>Pulses a second, along the way; without them there is only breath.</summary>
    public double[] Hz { get; init; } = [];

    public double Ms { get; init; } = 400;

    /// <summary>The mouths that it goes through, as in "m oo:3 m": a number says how much longer one takes.</summary>
    public string Mouth { get; init; } = "uh";

    /// <summary>Resonances that stay as they are, in place of a mouth: wood, tin, a box.</summary>
    public double[] Body { get; init; } = [];

    /// <summary>How often the body swings before it rests.</summary>
    public double Ring { get; init; } = 8;

    /// <summary>1 is a grown person; a mouse is smaller, a cow larger.</summary>
    public double Size { get; init; } = 1;

    /// <summary>From a pure voice at 0 to a hoarse one at 1.</summary>
    public double Rough { get; init; } = 0.1;

    public double Breath { get; init; } = 0.05;

    /// <summary>From soft at 0 to shrill at 1.</summary>
    public double Bright { get; init; } = 0.5;

    /// <summary>Times a second, and how far the voice then shakes: its pitch and its level.</summary>
    public double[] Wobble { get; init; } = [0, 0, 0];

    public float[] Sound(double ratio, SeededRandom chance)
    {
        var samples = new float[AudioBuffer.FramesOf(Ms / 1000)];
        var mouths = Body.Length > 0 ? [] : ReadMouths();
        var tubes = new Resonator[Body.Length > 0 ? Body.Length : 4];
        var level = 1.0;
        double phase = 0, pace = 1, force = 1;
        for (var i = 0; i < samples.Length; i++)
        {
            var share = (double)i / samples.Length;
            if (i % 32 == 0)
                level = Body.Length > 0 ? SetBody(tubes, ratio) : SetMouth(tubes, mouths, share);
            var shake = Math.Sin(Math.Tau * Wobble[0] * i / BankFile.Frequency);
            var value = 0.0;
            if (Hz.Length > 0)
            {
                phase += Envelope.Along(Hz, share) * ratio * pace * (1 + Wobble[1] * shake) / BankFile.Frequency;
                if (phase >= 1)
                {
                    phase -= 1;
                    pace = 1 + Rough * chance.Between(-0.12, 0.12);
                    force = 1 - Rough * chance.Next();
                }

                value = Pulse(phase) * force;
            }

            value += chance.Noise() * Breath * (Hz.Length > 0 && phase > 0.6 ? 0.3 : 1);
            value *= 1 - (Wobble.Length > 2 ? Wobble[2] * (0.5 + 0.5 * shake) : 0);
            samples[i] = (float)(Through(tubes, value) * level);
        }

        return samples;
    }

    /// <summary>Air that streams out slowly and is cut off quickly; the quicker, the brighter.</summary>
    private double Pulse(double phase)
    {
        const double Open = 0.45;
        var close = 0.3 - 0.24 * Bright;
        return phase < Open ? Math.Sin(Math.PI * phase / Open) * close / Open
            : phase < Open + close ? -Math.Sin(Math.PI * (phase - Open) / close)
            : 0;
    }

    private double Through(Resonator[] tubes, double value)
    {
        if (Body.Length == 0)
        {
            foreach (ref var tube in tubes.AsSpan())
                value = tube.Next(value);
            return value;
        }

        var sum = 0.0;
        foreach (ref var tube in tubes.AsSpan())
            sum += tube.Next(value);
        return sum;
    }

    private double SetBody(Resonator[] tubes, double ratio)
    {
        for (var i = 0; i < tubes.Length; i++)
            tubes[i].Set(Body[i] * ratio, Body[i] * ratio / Ring, isLoudAtRest: false);
        return 1;
    }

    private double SetMouth(Resonator[] tubes, (double At, double[] Mouth)[] mouths, double share)
    {
        var next = 0;
        while (next < mouths.Length - 1 && mouths[next].At < share)
            next++;
        var from = mouths[Math.Max(0, next - 1)];
        var to = mouths[next];
        var way = to.At <= from.At ? 1 : Math.Clamp((share - from.At) / (to.At - from.At), 0, 1);
        way = way * way * (3 - 2 * way);
        for (var i = 0; i < 3; i++)
        {
            var hertz = (from.Mouth[i + 1] + (to.Mouth[i + 1] - from.Mouth[i + 1]) * way) / Size;
            tubes[i].Set(hertz, 50 + hertz / 14, isLoudAtRest: true);
        }

        tubes[3].Set(3500 / Size, 300 / Size, isLoudAtRest: true);
        return from.Mouth[0] + (to.Mouth[0] - from.Mouth[0]) * way;
    }

    /// <summary>Each mouth is reached in the middle of its time.</summary>
    private (double At, double[] Mouth)[] ReadMouths()
    {
        var words = Mouth.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var mouths = new (double At, double[] Mouth)[words.Length];
        double sum = 0;
        for (var i = 0; i < words.Length; i++)
        {
            var pieces = words[i].Split(':');
            var length = pieces.Length > 1 ? double.Parse(pieces[1], System.Globalization.CultureInfo.InvariantCulture) : 1;
            mouths[i] = (sum + length / 2, Mouths.GetValueOrDefault(pieces[0]) ?? throw new ContentException($"there is no mouth \"{pieces[0]}\""));
            sum += length;
        }

        for (var i = 0; i < mouths.Length; i++)
            mouths[i].At /= sum;
        return mouths;
    }
}
