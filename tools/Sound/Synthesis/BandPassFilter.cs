using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A band-pass filter made of four one-pole filters. Its cutoff frequencies may change while it runs.</summary>
public sealed class BandPassFilter
{
    private const double HighestCutoffHertz = 20_000;

    private double _lowCutoffFactor;
    private double _highCutoffFactor;
    private double _lowPass1;
    private double _lowPass2;
    private double _highPass1;
    private double _highPass2;

    /// <summary>Sets both cutoff frequencies, in hertz.</summary>
    public void SetBand(double low, double high)
    {
        _lowCutoffFactor = SmoothingFactor(low);
        _highCutoffFactor = SmoothingFactor(high);
    }

    /// <summary>Filters the next sample.</summary>
    public double Process(double sample)
    {
        _lowPass1 += (sample - _lowPass1) * _highCutoffFactor;
        _lowPass2 += (_lowPass1 - _lowPass2) * _highCutoffFactor;
        _highPass1 += (_lowPass2 - _highPass1) * _lowCutoffFactor;
        var highPassed = _lowPass2 - _highPass1;
        _highPass2 += (highPassed - _highPass2) * _lowCutoffFactor;
        return highPassed - _highPass2;
    }

    private static double SmoothingFactor(double cutoff) => 1 - Math.Exp(-Math.Tau * Math.Min(cutoff, HighestCutoffHertz) / BankFile.Frequency);
}
