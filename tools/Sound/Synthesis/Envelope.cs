using System;

namespace WrenfoldTools.Sound;

/// <summary>Curves that control frequency and level over the course of a sound, whose position runs from 0 to 1.</summary>
public static class Envelope
{
    /// <summary>The frequency at a position between evenly spaced frequencies, which change exponentially.</summary>
    public static double FrequencyAt(double[] frequencies, double position)
    {
        if (frequencies.Length == 1)
            return frequencies[0];
        var (index, share) = Locate(frequencies, position);
        return frequencies[index] * Math.Pow(frequencies[index + 1] / frequencies[index], share);
    }

    /// <summary>The level at a position between evenly spaced levels, which change linearly.</summary>
    public static double LevelAt(double[] levels, double position)
    {
        if (levels.Length == 1)
            return levels[0];
        var (index, share) = Locate(levels, position);
        return levels[index] + (levels[index + 1] - levels[index]) * share;
    }

    /// <summary>Creates a slow, irregular wave from 0 to 1 that ends as it began, for sounds that loop.</summary>
    /// <param name="crests">The approximate number of crests.</param>
    /// <param name="random">Shifts the partial waves.</param>
    public static Func<double, double> CreateSwell(double crests, SeededRandom random)
    {
        // The cycles and amplitudes of the two waves that make the first one irregular, relative to that.
        const double SlowCycles = 0.6;
        const double FastCycles = 1.7;
        const double SlowAmplitude = 0.5;
        const double FastAmplitude = 0.4;

        // The three waves seldom peak together, so their range is taken as a little less than twice the sum of their amplitudes.
        const double Range = 3.4;
        var phase1 = random.NextDouble();
        var phase2 = random.NextDouble();
        var phase3 = random.NextDouble();
        // Whole numbers of cycles, so that the loop closes.
        var cycles = Math.Round(crests);
        var slowCycles = Math.Max(1, Math.Round(crests * SlowCycles));
        var fastCycles = Math.Round(crests * FastCycles) + 1;
        return position =>
        {
            var sum = Math.Sin(Math.Tau * (position * cycles + phase1))
                + SlowAmplitude * Math.Sin(Math.Tau * (position * slowCycles + phase2))
                + FastAmplitude * Math.Sin(Math.Tau * (position * fastCycles + phase3));
            return Math.Clamp(0.5 + sum / Range, 0, 1);
        };
    }

    private static (int Index, double Share) Locate(double[] values, double position)
    {
        var place = position * (values.Length - 1);
        var index = Math.Min((int)place, values.Length - 2);
        return (index, place - index);
    }
}
