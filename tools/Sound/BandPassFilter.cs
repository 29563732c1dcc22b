/*
 * Filters a signal sample by sample through four chained smoothers. Their state carries over
 * between calls to Next, so each signal needs its own instance, and until Set is called the output
 * is 0.
 */
using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Lets a band of frequencies through; its borders may move while it works.</summary>
public sealed class BandPassFilter
{
    private double _low;
    private double _high;
    private double _one;
    private double _two;
    private double _three;
    private double _four;

    public void Set(double from, double to)
    {
        _low = Share(from);
        _high = Share(to);
    }

    public double Next(double value)
    {
        _one += (value - _one) * _high;
        _two += (_one - _two) * _high;
        _three += (_two - _three) * _low;
        // Subtracting the slow average leaves what changes faster than the lower border; the
        // fourth smoother repeats this for a steeper edge.
        var above = _two - _three;
        _four += (above - _four) * _low;
        return above - _four;
    }

    /// <summary>
    /// Turns a border into the share of the remaining distance that a smoother covers per sample: 0
    /// at 0 Hz, nearing 1 as it rises.
    /// </summary>
    private static double Share(double hertz) => 1 - Math.Exp(-Math.Tau * Math.Min(hertz, 20_000) / BankFile.Frequency);
}
