using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>A value that changes in steps over time.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;
    private readonly float _period;

    /// <param name="keys">The keys, ordered by time.</param>
    /// <param name="period">The length of a loop in seconds. With 0, the curve does not loop, and holds its last value.</param>
    public Curve(IReadOnlyList<CurveKey> keys, float period = 0)
    {
        _keys = [.. keys];
        _period = period;
    }

    /// <summary>Evaluates the curve. Before the first key it returns that key's value, and without keys 0.</summary>
    public float At(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (_period > 0)
            time -= MathF.Floor(time / _period) * _period;
        var next = 1;
        while (next < _keys.Length && _keys[next].Time <= time)
            next++;
        return _keys[next - 1].Value;
    }
}
