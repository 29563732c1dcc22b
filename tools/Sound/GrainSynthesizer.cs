using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Many tiny sounds strewn over a time: bubbles in water, or crumbs of something dry that break, rub and fall.</summary>
public static class GrainSynthesizer
{
    /// <summary>Air that is closed in sings higher as it nears the surface, and the smaller it is, the sooner it is silent.</summary>
    public static void Bubbles(Span<float> samples, double[] band, double rate, bool wraps, SeededRandom chance)
    {
        for (var left = Count(samples, rate, chance); left > 0; left--)
        {
            var hertz = band[0] * Math.Pow(band[^1] / band[0], chance.Next());
            var damping = 0.043 * hertz + 0.0014 * Math.Pow(hertz, 1.5);
            var rise = chance.Next() < 0.5 ? 0 : chance.Between(0.02, 0.12);
            var level = Math.Pow(chance.Next(), 2) * Math.Pow(band[0] / hertz, 0.4);
            Add(samples, hertz, rise, damping, level, wraps, chance);
        }
    }

    /// <param name="samples">Where they fall.</param>
    /// <param name="band">The lowest and the highest, in Hz.</param>
    /// <param name="rate">How many in a second.</param>
    /// <param name="ring">How long each is heard, in ms.</param>
    /// <param name="wraps">Whether the end runs into the beginning.</param>
    /// <param name="chance">Places them.</param>
    public static void Crumbs(Span<float> samples, double[] band, double rate, double ring, bool wraps, SeededRandom chance)
    {
        for (var left = Count(samples, rate, chance); left > 0; left--)
        {
            var hertz = band[0] * Math.Pow(band[^1] / band[0], chance.Next());
            // Many are small and few large.
            Add(samples, hertz, 0, 5000 / ring, Math.Pow(chance.Next(), 4), wraps, chance);
        }
    }

    private static int Count(Span<float> samples, double rate, SeededRandom chance) =>
        (int)Math.Max(1, rate * samples.Length / BankFile.Frequency * chance.Between(0.95, 1.05));

    private static void Add(Span<float> samples, double hertz, double rise, double damping, double level, bool wraps, SeededRandom chance)
    {
        var at = chance.Below(samples.Length);
        var length = AudioBuffer.FramesOf(Math.Min(7 / damping, 0.5));
        var keep = Math.Exp(-damping / BankFile.Frequency);
        double phase = 0;
        for (var i = 0; i < length; i++)
        {
            if (at == samples.Length)
            {
                if (!wraps)
                    return;
                at = 0;
            }

            phase += hertz * (1 + rise * damping * i / BankFile.Frequency) / BankFile.Frequency;
            samples[at++] += (float)(level * Math.Sin(Math.Tau * phase));
            level *= keep;
        }
    }
}
