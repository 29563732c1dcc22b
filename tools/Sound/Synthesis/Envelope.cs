using System;

namespace WrenfoldTools.Sound;

/// <summary>Curves that control frequency and level over the course of a sound, whose position runs from 0 to 1.</summary>
public static class Envelope
{
    /// <summary>Returns the frequency at a position. The given ones are spread evenly over the sound, with exponential interpolation between them.</summary>
    public static double FrequencyAt(double[] frequencies, double position)
    {
        if (frequencies.Length == 1)
            return frequencies[0];
        var (index, share) = Locate(frequencies, position);
        return frequencies[index] * Math.Pow(frequencies[index + 1] / frequencies[index], share);
    }

    /// <summary>Returns the level at a position. The given ones are spread evenly over the sound, with linear interpolation between them.</summary>
    public static double LevelAt(double[] levels, double position)
    {
        if (levels.Length == 1)
            return levels[0];
        var (index, share) = Locate(levels, position);
        return levels[index] + (levels[index + 1] - levels[index]) * share;
    }

    private static (int Index, double Share) Locate(double[] values, double position)
    {
        var place = position * (values.Length - 1);
        var index = Math.Min((int)place, values.Length - 2);
        return (index, place - index);
    }
}
