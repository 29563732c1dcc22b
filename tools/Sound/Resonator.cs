using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Swings at one frequency when it is pushed.</summary>
public struct Resonator
{
    private double _push;
    private double _one;
    private double _two;
    private double _last;
    private double _before;
    private double _rest;
    private double _pushed;
    private double _pushedBefore;

    /// <param name="hertz">Where it swings.</param>
    /// <param name="width">How wide the band is that moves it: the narrower, the longer it swings.</param>
    /// <param name="isLoudAtRest">Lets what is far below pass as it is, like a tube; otherwise only its own frequency is heard.</param>
    public void Set(double hertz, double width, bool isLoudAtRest)
    {
        hertz = Math.Min(hertz, 20_000);
        var keep = Math.Exp(-Math.PI * width / BankFile.Frequency);
        _two = -keep * keep;
        _one = 2 * keep * Math.Cos(Math.Tau * hertz / BankFile.Frequency);
        _push = isLoudAtRest ? 1 - _one - _two : (1 - keep * keep) / 2;
        _rest = isLoudAtRest ? 0 : _push;
    }

    public double Next(double value)
    {
        var result = _push * value - _rest * _pushedBefore + _one * _last + _two * _before;
        _pushedBefore = _pushed;
        _pushed = value;
        _before = _last;
        _last = result;
        return result;
    }
}
