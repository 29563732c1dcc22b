using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A keyframed value over time.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;
    private readonly float[] _slopes;

    /// <param name="keys">The keys, ordered by time.</param>
    /// <param name="period">The length of a loop in seconds. With 0, the curve does not loop, and holds its last value.</param>
    public Curve(IReadOnlyList<CurveKey> keys, float period = 0)
    {
        _keys = [.. keys];
        Period = period;
        _slopes = ComputeSlopes(_keys);
    }

    public float Period { get; }

    /// <summary>Evaluates the curve. Before the first key it returns that key's value, and without keys 0.</summary>
    public float At(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (Period > 0)
            time -= MathF.Floor(time / Period) * Period;
        var next = 0;
        while (next < _keys.Length && _keys[next].Time <= time)
            next++;
        if (next == 0 || next == _keys.Length)
            return _keys[Math.Max(next - 1, 0)].Value;
        return Interpolate(next - 1, time);
    }

    private float Interpolate(int index, float time)
    {
        ref readonly var from = ref _keys[index];
        ref readonly var to = ref _keys[index + 1];
        if (from.Step == CurveStep.Stepped)
            return from.Value;
        var length = to.Time - from.Time;
        var fraction = (time - from.Time) / length;
        if (from.Step == CurveStep.Straight)
            return from.Value + (to.Value - from.Value) * fraction;

        // A cubic Hermite spline.
        var remaining = 1 - fraction;
        return from.Value * remaining * remaining * (1 + 2 * fraction) + to.Value * fraction * fraction * (3 - 2 * fraction)
            + length * fraction * remaining * (_slopes[index] * remaining - _slopes[index + 1] * fraction);
    }

    // The slope is 0 at extremes and ends, and otherwise the harmonic mean of both neighbouring slopes, so that the curve never overshoots.
    private static float[] ComputeSlopes(CurveKey[] keys)
    {
        var slopes = new float[keys.Length];
        for (var i = 1; i < keys.Length - 1; i++)
        {
            var before = (keys[i].Value - keys[i - 1].Value) / (keys[i].Time - keys[i - 1].Time);
            var after = (keys[i + 1].Value - keys[i].Value) / (keys[i + 1].Time - keys[i].Time);
            if (before * after > 0)
                slopes[i] = 2 * before * after / (before + after);
        }

        return slopes;
    }
}
