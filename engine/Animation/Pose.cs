using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A pose being blended: the weighted sum and total weight for each property of a <see cref="ClipSet"/>.</summary>
internal sealed class Pose
{
    private Vector4[] _sums = [];
    private float[] _weights = [];
    private int _count;

    public ReadOnlySpan<Vector4> Values => _sums.AsSpan(0, _count);

    public void Clear(int count)
    {
        if (_sums.Length < count)
        {
            _sums = new Vector4[count];
            _weights = new float[count];
        }

        _count = count;
        Array.Clear(_sums, 0, count);
        Array.Clear(_weights, 0, count);
    }

    public void AddVector(int slot, Vector4 value, float weight)
    {
        _sums[slot] += value * weight;
        _weights[slot] += weight;
    }

    /// <summary>Adds a rotation, negating the quaternion if that brings it closer to the sum.</summary>
    public void AddRotation(int slot, Vector4 value, float weight)
    {
        ref var sum = ref _sums[slot];
        sum += value * (Vector4.Dot(sum, value) < 0 ? -weight : weight);
        _weights[slot] += weight;
    }

    /// <summary>Adds a sprite id. Only the one with the highest weight is kept.</summary>
    public void AddSprite(int slot, float number, float weight)
    {
        if (weight <= 0 || weight < _sums[slot].Z)
            return;
        _sums[slot] = new Vector4(number, 0, weight, 0);
        _weights[slot] = 1;
    }

    public void Add(ReadOnlySpan<Vector4> values, int[] slots, float weight, bool rotations)
    {
        for (var i = 0; i < slots.Length; i++)
        {
            if (rotations)
                AddRotation(slots[i], values[i], weight);
            else
                AddVector(slots[i], values[i], weight);
        }
    }

    /// <summary>Adds another pose, complete or not, with a weight.</summary>
    public void Add(Pose other, float weight, ClipSet set)
    {
        for (var slot = 0; slot < _count; slot++)
        {
            if (set.Values[slot].IsSprite)
            {
                AddSprite(slot, other._sums[slot].X, other._sums[slot].Z * weight);
                continue;
            }

            var share = other._weights[slot] * weight;
            if (share <= 0)
                continue;
            var sum = other._sums[slot] * weight;
            if (slot < set.RotationCount && Vector4.Dot(_sums[slot], sum) < 0)
                sum = -sum;
            _sums[slot] += sum;
            _weights[slot] += share;
        }
    }

    /// <summary>Fills any weight below 1 from the underlying values, and normalises the rotations.</summary>
    public void Complete(ReadOnlySpan<Vector4> below, int rotations)
    {
        for (var slot = 0; slot < _count; slot++)
        {
            var missing = 1 - _weights[slot];
            if (missing > 1e-4f)
            {
                var through = below[slot] * missing;
                if (slot < rotations && Vector4.Dot(_sums[slot], through) < 0)
                    through = -through;
                _sums[slot] += through;
            }
            else if (missing < -1e-4f && slot >= rotations)
            {
                _sums[slot] /= _weights[slot];
            }

            if (slot < rotations)
                _sums[slot] = Vector4.Normalize(_sums[slot]);
            _weights[slot] = 1;
        }
    }

    /// <summary>Blends a complete pose towards other values.</summary>
    public void BlendTowards(ReadOnlySpan<Vector4> goal, float share, int rotations)
    {
        for (var slot = 0; slot < _count && share > 0; slot++)
        {
            var isFar = slot < rotations && Vector4.Dot(_sums[slot], goal[slot]) < 0;
            _sums[slot] = Vector4.Lerp(_sums[slot], isFar ? -goal[slot] : goal[slot], share);
            if (slot < rotations)
                _sums[slot] = Vector4.Normalize(_sums[slot]);
        }
    }

    public void CopyFrom(Pose other)
    {
        Clear(other._count);
        Array.Copy(other._sums, _sums, _count);
        Array.Copy(other._weights, _weights, _count);
    }
}
