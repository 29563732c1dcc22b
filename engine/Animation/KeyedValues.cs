using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Keyframes for several properties that share their key times, such as the joints in a sequence of poses.</summary>
/// <remarks>Either all of the values are rotations or none, and likewise for sprites. Two keys at the same time create a jump.</remarks>
public sealed class KeyedValues
{
    private readonly float[] _times;

    /// <summary>The values, unless they are rotations.</summary>
    private readonly Vector4[] _values = [];

    /// <summary>The rotations. 16 bits for each component are exact to a hundredth of a degree.</summary>
    private readonly PackedVectors? _rotations;

    private readonly PackedVectors _slopes;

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
        if (IsRotation)
            _rotations = new PackedVectors(values);
        else
            _values = values;
        _slopes = new PackedVectors(slopes);
    }

    public IReadOnlyList<AnimatedValue> Targets { get; }

    public ReadOnlySpan<float> Times => _times;

    internal bool IsRotation { get; }

    internal bool IsSprite { get; }

    public Vector4 ValueAt(int key, int target) => ValueAt(key * Targets.Count + target);

    /// <summary>Returns a copy of all values, in the order in which the constructor expects them.</summary>
    public Vector4[] CopyValues() => _rotations?.ToArray() ?? [.. _values];

    /// <summary>Returns a copy of all slopes, in the order in which the constructor expects them.</summary>
    public Vector4[] CopySlopes() => _slopes.ToArray();

    /// <summary>Adds the values at a time to a pose.</summary>
    /// <param name="time">The time in seconds.</param>
    /// <param name="slots">The slot of each target in the pose.</param>
    /// <param name="weight">The weight with which the values are added.</param>
    internal void Sample(float time, Pose pose, int[] slots, float weight)
    {
        var next = 0;
        while (next < _times.Length && _times[next] <= time)
            next++;
        var from = Math.Max(next - 1, 0);
        if (!IsSprite && next > 0 && next < _times.Length && _slopes.Length > 0)
        {
            Interpolate(from, time, pose, slots, weight);
            return;
        }

        for (var i = 0; i < slots.Length; i++)
            Add(pose, slots[i], ValueAt(from, i), weight);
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
        var a = from * Targets.Count;
        var b = a + Targets.Count;
        for (var i = 0; i < slots.Length; i++)
        {
            var value = ValueAt(a + i) * weightA + ValueAt(b + i) * weightB + _slopes[a + i] * slopeWeightA + _slopes[b + i] * slopeWeightB;
            Add(pose, slots[i], value, weight);
        }
    }

    private void Add(Pose pose, int slot, Vector4 value, float weight)
    {
        if (IsSprite)
            pose.AddSprite(slot, value.X, weight);
        else if (IsRotation)
            pose.AddRotation(slot, value, weight);
        else
            pose.AddVector(slot, value, weight);
    }

    private Vector4 ValueAt(int index) => _rotations != null ? _rotations[index] : _values[index];
}
