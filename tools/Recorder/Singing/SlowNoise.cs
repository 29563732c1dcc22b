using System;
using WrenfoldTools.Sound;

namespace Recorder.Singing;

/// <summary>Small random movements: a smooth curve between -1 and 1 that reaches a new random value in each interval.</summary>
internal sealed class SlowNoise
{
    private readonly double[] _values;
    private readonly double _interval;

    /// <param name="seconds">The length of the curve.</param>
    /// <param name="interval">The seconds between two random values.</param>
    public SlowNoise(SeededRandom random, double seconds, double interval)
    {
        _interval = interval;
        _values = new double[(int)(seconds / interval) + 2];
        for (var i = 0; i < _values.Length; i++)
            _values[i] = random.Between(-1, 1);
    }

    public double At(double time)
    {
        var place = Math.Clamp(time / _interval, 0, _values.Length - 1.001);
        var index = (int)place;
        var share = 0.5 - 0.5 * Math.Cos(Math.PI * (place - index));
        return double.Lerp(_values[index], _values[index + 1], share);
    }
}
