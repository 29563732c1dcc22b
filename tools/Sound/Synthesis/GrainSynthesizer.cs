using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Synthesises sounds from many short decaying tones at random times: bubbles in water, and dry things that break, rub or fall.</summary>
/// <remarks>A grain that reaches over the end of a loop continues at its start.</remarks>
public static class GrainSynthesizer
{
    private const double LongestGrainSeconds = 0.5;

    /// <summary>After this many time constants, a grain has decayed by 60 dB.</summary>
    private const double TimeConstantsPerGrain = 7;

    private const double RisingBubbleShare = 0.5;

    // The share by which the pitch of a bubble rises within one time constant.
    private const double MinPitchRise = 0.02;
    private const double MaxPitchRise = 0.12;

    /// <summary>The power of the frequency with which bubbles get quieter.</summary>
    private const double BubbleLevelSlope = 0.4;

    /// <summary>Adds bubbles. The pitch of some of them rises, as that of a bubble near the surface does, and small ones decay sooner.</summary>
    /// <param name="samples">The samples to which the bubbles are added.</param>
    /// <param name="band">The lowest and the highest frequency in hertz.</param>
    /// <param name="rate">The number of bubbles in a second.</param>
    /// <param name="isLoop">Whether the samples are played in a loop.</param>
    /// <param name="random">Chooses the time, pitch and level of each bubble.</param>
    public static void AddBubbles(Span<float> samples, double[] band, double rate, bool isLoop, SeededRandom random)
    {
        for (var remaining = CountGrains(samples, rate, random); remaining > 0; remaining--)
        {
            var hertz = RandomFrequency(band, random);
            // The damping of air bubbles in water, which lose sound and heat faster the smaller they are.
            var damping = 0.043 * hertz + 0.0014 * Math.Pow(hertz, 1.5);
            var isRising = random.NextDouble() >= 1 - RisingBubbleShare;
            var pitchRise = isRising ? random.Between(MinPitchRise, MaxPitchRise) : 0;
            var level = Math.Pow(random.NextDouble(), 2) * Math.Pow(band[0] / hertz, BubbleLevelSlope);
            AddGrain(samples, hertz, pitchRise, damping, level, isLoop, random);
        }
    }

    /// <summary>Adds dry crackling.</summary>
    /// <param name="samples">The samples to which the grains are added.</param>
    /// <param name="band">The lowest and the highest frequency in hertz.</param>
    /// <param name="rate">The number of grains in a second.</param>
    /// <param name="decaySeconds">The time in which a grain becomes inaudible.</param>
    /// <param name="isLoop">Whether the samples are played in a loop.</param>
    /// <param name="random">Chooses the time, pitch and level of each grain.</param>
    public static void AddCrackle(Span<float> samples, double[] band, double rate, double decaySeconds, bool isLoop, SeededRandom random)
    {
        // A grain has become inaudible after about five time constants.
        const double TimeConstantsOfCrackle = 5;
        for (var remaining = CountGrains(samples, rate, random); remaining > 0; remaining--)
        {
            var hertz = RandomFrequency(band, random);
            // The power makes most grains quiet and a few loud.
            var level = Math.Pow(random.NextDouble(), 4);
            AddGrain(samples, hertz, pitchRise: 0, damping: TimeConstantsOfCrackle / decaySeconds, level, isLoop, random);
        }
    }

    private static int CountGrains(Span<float> samples, double rate, SeededRandom random) =>
        (int)Math.Max(1, rate * samples.Length / BankFile.Frequency * random.Between(0.95, 1.05));

    private static double RandomFrequency(double[] band, SeededRandom random) => band[0] * Math.Pow(band[^1] / band[0], random.NextDouble());

    private static void AddGrain(Span<float> samples, double hertz, double pitchRise, double damping, double level, bool isLoop, SeededRandom random)
    {
        var frame = random.NextIndex(samples.Length);
        var length = AudioBuffer.FramesIn(Math.Min(TimeConstantsPerGrain / damping, LongestGrainSeconds));
        var decayFactor = Math.Exp(-damping / BankFile.Frequency);
        double phase = 0;
        for (var i = 0; i < length; i++)
        {
            if (frame == samples.Length)
            {
                if (!isLoop)
                    return;
                frame = 0;
            }

            phase += hertz * (1 + pitchRise * damping * i / BankFile.Frequency) / BankFile.Frequency;
            samples[frame] += (float)(level * Math.Sin(Math.Tau * phase));
            level *= decayFactor;
            frame++;
        }
    }
}
