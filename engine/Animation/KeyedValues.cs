using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Animated values that share their key times, such as the joints in a sequence of poses.</summary>
/// <remarks>Either all values are rotations or none is, and likewise for sprites. Two keys at the same time make a sharp corner.</remarks>
public sealed class KeyedValues
{
    private readonly float[] _times;
    private readonly Vector4[] _values;
    private readonly Vector4[] _slopes;

    /// <param name="targets">The animated properties.</param>
    /// <param name="times">The times of the keys in seconds, rising.</param>
    /// <param name="values">For each key the values of all targets.</param>
    /// <param name="slopes">The rates of change per second at each key; if empty, the values step from key to key.</param>
    public KeyedValues(AnimatedValue[] targets, float[] times, Vector4[] values, Vector4[] slopes)
    {
        if (times.Length == 0 || values.Length != targets.Length * times.Length || (slopes.Length != 0 && slopes.Length != values.Length))
            throw new ArgumentException("There must be a value for each target at each time.", nameof(values));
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
    internal void Sample(float time, Pose pose, int[] slots, float weight)
    {
        var next = 0;
        while (next < _times.Length && _times[next] <= time)
            next++;
        var from = Math.Max(next - 1, 0);
        if (IsSprite)
        {
            for (var i = 0; i < slots.Length; i++)
                pose.AddSprite(slots[i], Row(_values, from)[i].X, weight);
            return;
        }

        if (next == 0 || next == _times.Length || _slopes.Length == 0)
            pose.Add(Row(_values, from), slots, weight, IsRotation);
        else
            Between(from, time, pose, slots, weight);
    }

    private void Between(int from, float time, Pose pose, int[] slots, float weight)
    {
        var length = _times[from + 1] - _times[from];
        var share = (time - _times[from]) / length;
        var left = 1 - share;
        var ofTo = share * share * (3 - 2 * share);
        var ofFrom = 1 - ofTo;
        var ofFromSlope = length * share * left * left;
        var ofToSlope = -length * share * share * left;
        var a = Row(_values, from);
        var b = Row(_values, from + 1);
        var slopeA = Row(_slopes, from);
        var slopeB = Row(_slopes, from + 1);
        for (var i = 0; i < slots.Length; i++)
        {
            var value = a[i] * ofFrom + b[i] * ofTo + slopeA[i] * ofFromSlope + slopeB[i] * ofToSlope;
            if (IsRotation)
                pose.AddRotation(slots[i], value, weight);
            else
                pose.AddVector(slots[i], value, weight);
        }
    }

    private ReadOnlySpan<Vector4> Row(Vector4[] rows, int key) => rows.AsSpan(key * Targets.Count, Targets.Count);
}
