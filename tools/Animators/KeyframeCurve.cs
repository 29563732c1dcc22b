using System;
using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Animators;

/// <summary>Interpolates one animated value between its keyframes.</summary>
/// <remarks>
/// Each component is monotone between two smooth keys: its slope is 0 at a key where it changes direction. So nothing moves beyond its keys
/// unless their easing says so.
/// </remarks>
public sealed class KeyframeCurve
{
    /// <summary>The distance that an anticipating or overshooting value goes beyond a key, as a share of the change.</summary>
    private const float ExcessShare = 0.14f;

    /// <summary>The part of the time between two keys after which an anticipating value turns round.</summary>
    private const float AnticipationEnd = 0.28f;

    /// <summary>The part of the time between two keys after which an overshooting value turns round.</summary>
    private const float OvershootStart = 0.62f;

    private readonly List<Keyframe> _keys = [];
    private readonly Vector4[] _slopes;
    private readonly float _period;

    /// <param name="keys">The keyframes, ordered by time.</param>
    /// <param name="period">The length of a loop in seconds, or 0.</param>
    public KeyframeCurve(IReadOnlyList<Keyframe> keys, float period = 0)
    {
        _period = period;
        foreach (var key in keys)
            Add(key);
        if (period > 0 && _keys[^1].Time < period)
            Add(new Keyframe(period + keys[0].Time, keys[0].Value, keys[0].Easing));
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
        if (to.Easing.HasFlag(KeyEasing.Step))
            return from.Value;
        var length = to.Time - from.Time;
        var progress = (time - from.Time) / length;
        if (to.Easing.HasFlag(KeyEasing.Straight))
            return Vector4.Lerp(from.Value, to.Value, progress);
        return Interpolate(from.Value, _slopes[next - 1], to.Value, _slopes[next], length, progress);
    }

    /// <summary>Cubic Hermite interpolation between two values with the given slopes.</summary>
    /// <param name="length">The time between the values, in the unit of the slopes.</param>
    /// <param name="progress">The part of that time that has passed, from 0 to 1.</param>
    internal static Vector4 Interpolate(Vector4 from, Vector4 fromSlope, Vector4 to, Vector4 toSlope, float length, float progress)
    {
        var left = 1 - progress;
        var weight = progress * progress * (3 - 2 * progress);
        return from * (1 - weight) + to * weight + length * progress * left * (fromSlope * left - toSlope * progress);
    }

    /// <summary>Adds a key, and before it those that its easing needs.</summary>
    private void Add(Keyframe key)
    {
        if (_keys.Count > 0)
        {
            var from = _keys[^1];
            var change = key.Value - from.Value;
            var length = key.Time - from.Time;
            if (key.Easing.HasFlag(KeyEasing.Anticipate))
                _keys.Add(new Keyframe(from.Time + length * AnticipationEnd, from.Value - change * ExcessShare));
            if (key.Easing.HasFlag(KeyEasing.Overshoot))
                _keys.Add(new Keyframe(from.Time + length * OvershootStart, key.Value + change * ExcessShare));
        }

        _keys.Add(key with { Easing = key.Easing & (KeyEasing.Straight | KeyEasing.Step) });
    }

    private Vector4 SlopeAt(int index)
    {
        var isFirst = index == 0;
        var isLast = index == _keys.Count - 1;
        if (_keys.Count < 2 || ((isFirst || isLast) && _period <= 0))
            return Vector4.Zero;
        // The first and the last key of a loop are the same moment.
        var before = SlopeBetween(isFirst ? _keys.Count - 2 : index - 1);
        var after = SlopeBetween(isLast ? 0 : index);
        return new Vector4(
            MonotoneSlope(before.X, after.X),
            MonotoneSlope(before.Y, after.Y),
            MonotoneSlope(before.Z, after.Z),
            MonotoneSlope(before.W, after.W));
    }

    private Vector4 SlopeBetween(int index) =>
        (_keys[index + 1].Value - _keys[index].Value) / MathF.Max(_keys[index + 1].Time - _keys[index].Time, 1e-4f);

    /// <summary>The harmonic mean of the slopes on both sides of a key, or 0 where the value changes direction.</summary>
    private static float MonotoneSlope(float before, float after) => before * after > 0 ? 2 * before * after / (before + after) : 0;
}
