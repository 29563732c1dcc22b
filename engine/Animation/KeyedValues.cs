using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Keyframes for several properties that share their key times, such as the joints in a sequence of poses.</summary>
/// <remarks>Either all of the values are rotations or none, and likewise for sprites. Two keys at the same time create a jump.</remarks>
public sealed class KeyedValues
{
    private readonly float[] _times;
    private readonly Vector4[] _values;
    private readonly Vector4[] _slopes;

    /// <param name="targets">The animated properties.</param>
    /// <param name="times">The times of the keys in seconds, in ascending order.</param>
    /// <param name="values">The values of all targets at the first key, followed by those at the second key, and so on.</param>
    /// <param name="slopes">The change per second of each value. If it is empty, the values are not interpolated.</param>
    public KeyedValues(AnimatedValue[] targets, float[] times, Vector4[] values, Vector4[] slopes)
    {
        if (times.Length == 0 || values.Length != targets.Length * times.Length || (slopes.Length != 0 && slopes.Length != values.Length))
            throw new ArgumentException("There must be one value for each target at each time.", nameof(values));
        Targets = targets;
        IsRotation = targets.Length > 0 && targets[0].IsRotation;
        IsSprite = targets.Length > 0 && targets[0].IsSprite;
        _times = times;
        _values = values;
        _slopes = slopes;
    }

    public IReadOnlyList<AnimatedValue> Targets { get; }

    internal bool IsRotation { get; }

    internal bool IsSprite { get; }

    public ReadOnlySpan<float> Times => _times;

    public ReadOnlySpan<Vector4> Values => _values;

    public ReadOnlySpan<Vector4> Slopes => _slopes;

    /// <summary>Adds the values at a time to a pose.</summary>
    /// <param name="time">The time in seconds.</param>
    /// <param name="pose">The pose.</param>
    /// <param name="slots">The slot of each target in the pose.</param>
    /// <param name="weight">The weight with which the values are added.</param>
    internal void Sample(float time, Pose pose, int[] slots, float weight)
    {
        var next = 0;
        while (next < _times.Length && _times[next] <= time)
            next++;
        var from = Math.Max(next - 1, 0);
        if (IsSprite)
        {
            for (var i = 0; i < slots.Length; i++)
                pose.AddSprite(slots[i], ValuesAt(_values, from)[i].X, weight);
            return;
        }

        if (next == 0 || next == _times.Length || _slopes.Length == 0)
            pose.Add(ValuesAt(_values, from), slots, weight, IsRotation);
        else
            Interpolate(from, time, pose, slots, weight);
    }

    private void Interpolate(int from, float time, Pose pose, int[] slots, float weight)
    {
        var length = _times[from + 1] - _times[from];
        var fraction = (time - _times[from]) / length;
        var remaining = 1 - fraction;
        var weightB = fraction * fraction * (3 - 2 * fraction);
        var weightA = 1 - weightB;
        var slopeWeightA = length * fraction * remaining * remaining;
        var slopeWeightB = -length * fraction * fraction * remaining;
        var a = ValuesAt(_values, from);
        var b = ValuesAt(_values, from + 1);
        var slopeA = ValuesAt(_slopes, from);
        var slopeB = ValuesAt(_slopes, from + 1);
        for (var i = 0; i < slots.Length; i++)
        {
            var value = a[i] * weightA + b[i] * weightB + slopeA[i] * slopeWeightA + slopeB[i] * slopeWeightB;
            if (IsRotation)
                pose.AddRotation(slots[i], value, weight);
            else
                pose.AddVector(slots[i], value, weight);
        }
    }

    private ReadOnlySpan<Vector4> ValuesAt(Vector4[] rows, int key) => rows.AsSpan(key * Targets.Count, Targets.Count);
}
