using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>Draws one value of a movement through its keys.</summary>
/// <remarks>
/// A smooth key is flat where the value turns round and flows on where it passes through, number by number; so nothing
/// swings beyond its keys by accident, but only where a key asks for it.
/// </remarks>
public sealed class MotionPath
{
    private const float Beyond = 0.14f;
    private const float ArrivesAt = 0.62f;
    private const float DrawsBackUntil = 0.28f;

    private readonly List<MotionKey> _keys = [];
    private readonly Vector4[] _slopes;
    private readonly float _period;

    /// <param name="keys">In the order of their times.</param>
    /// <param name="period">The length of a loop, or 0.</param>
    public MotionPath(IReadOnlyList<MotionKey> keys, float period = 0)
    {
        _period = period;
        foreach (var key in keys)
            Add(key);
        if (period > 0 && _keys[^1].Time < period)
            Add(new MotionKey(period + _keys[0].Time, _keys[0].Value, _keys[0].Ease));
        _slopes = new Vector4[_keys.Count];
        for (var i = 0; i < _keys.Count; i++)
            _slopes[i] = SlopeAt(i);
    }

    public Vector4 At(float time)
    {
        if (_period > 0)
        {
            time -= MathF.Floor(time / _period) * _period;
            if (time < _keys[0].Time)
                time += _period;
        }

        var next = _keys.FindIndex(key => key.Time > time);
        if (next < 0)
            return _keys[^1].Value;
        if (next == 0)
            return _keys[0].Value;
        var from = _keys[next - 1];
        var to = _keys[next];
        if (to.Ease.HasFlag(MotionEase.Step))
            return from.Value;
        var length = to.Time - from.Time;
        var share = (time - from.Time) / length;
        if (to.Ease.HasFlag(MotionEase.Straight))
            return Vector4.Lerp(from.Value, to.Value, share);
        return Between(from.Value, _slopes[next - 1], to.Value, _slopes[next], length, share);
    }

    /// <summary>The value at a share of the way between two keys, which it passes at their slopes.</summary>
    internal static Vector4 Between(Vector4 from, Vector4 slopeFrom, Vector4 to, Vector4 slopeTo, float length, float share)
    {
        var left = 1 - share;
        var ofTo = share * share * (3 - 2 * share);
        return from * (1 - ofTo) + to * ofTo + length * share * left * (slopeFrom * left - slopeTo * share);
    }

    private void Add(MotionKey key)
    {
        if (_keys.Count > 0)
        {
            var from = _keys[^1];
            var way = key.Value - from.Value;
            var length = key.Time - from.Time;
            if (key.Ease.HasFlag(MotionEase.Anticipate))
                _keys.Add(new MotionKey(from.Time + length * DrawsBackUntil, from.Value - way * Beyond));
            if (key.Ease.HasFlag(MotionEase.Overshoot))
                _keys.Add(new MotionKey(from.Time + length * ArrivesAt, key.Value + way * Beyond));
        }

        _keys.Add(key with { Ease = key.Ease & (MotionEase.Straight | MotionEase.Step) });
    }

    private Vector4 SlopeAt(int index)
    {
        var isFirst = index == 0;
        var isLast = index == _keys.Count - 1;
        if (_keys.Count < 2 || ((isFirst || isLast) && _period <= 0))
            return Vector4.Zero;
        // The first and the last key of a loop are one.
        var before = SlopeBetween(isFirst ? _keys.Count - 2 : index - 1);
        var after = SlopeBetween(isLast ? 0 : index);
        return new Vector4(
            Gentle(before.X, after.X),
            Gentle(before.Y, after.Y),
            Gentle(before.Z, after.Z),
            Gentle(before.W, after.W));
    }

    private Vector4 SlopeBetween(int index) =>
        (_keys[index + 1].Value - _keys[index].Value) / MathF.Max(_keys[index + 1].Time - _keys[index].Time, 1e-4f);

    private static float Gentle(float before, float after) => before * after > 0 ? 2 * before * after / (before + after) : 0;
}
