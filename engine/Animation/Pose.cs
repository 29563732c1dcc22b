using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A pose that is being blended. It has a weighted sum and a total weight for each property of a <see cref="ClipSet"/>.</summary>
internal sealed class Pose
{
    /// <summary>The difference from 1 up to which a total weight counts as complete.</summary>
    private const float WeightTolerance = 1e-4f;

    private Vector4[] _sums = [];
    private float[] _weights = [];
    private int _count;

    /// <summary>The values by slot. They are valid after <see cref="Complete"/>.</summary>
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

    /// <summary>Adds a sprite id. Only the one with the highest weight is kept. At any weight above 0, it replaces the sprite of the layer below.</summary>
    public void AddSprite(int slot, float id, float weight)
    {
        if (weight <= 0 || weight < _sums[slot].Z)
            return;
        _sums[slot] = new Vector4(id, 0, weight, 0);
        _weights[slot] = 1;
    }

    /// <summary>Adds another pose with a weight.</summary>
    public void Add(Pose other, float weight, ClipSet set)
    {
        for (var slot = 0; slot < _count; slot++)
        {
            if (set.Values[slot].IsSprite)
            {
                AddSprite(slot, other._sums[slot].X, other._sums[slot].Z * weight);
                continue;
            }

            var addedWeight = other._weights[slot] * weight;
            if (addedWeight <= 0)
                continue;
            var sum = other._sums[slot] * weight;
            if (slot < set.RotationCount && Vector4.Dot(_sums[slot], sum) < 0)
                sum = -sum;
            _sums[slot] += sum;
            _weights[slot] += addedWeight;
        }
    }

    /// <summary>Brings the weight of each value to 1, and normalises the rotations.</summary>
    /// <remarks>What is missing comes from the pose of the layers below, or from the object's original values. A larger sum is scaled down.</remarks>
    public void Complete(ReadOnlySpan<Vector4> below, int rotationCount)
    {
        for (var slot = 0; slot < _count; slot++)
        {
            var missing = 1 - _weights[slot];
            if (missing > WeightTolerance)
            {
                var remainder = below[slot] * missing;
                if (slot < rotationCount && Vector4.Dot(_sums[slot], remainder) < 0)
                    remainder = -remainder;
                _sums[slot] += remainder;
            }
            else if (missing < -WeightTolerance && slot >= rotationCount)
            {
                _sums[slot] /= _weights[slot];
            }

            if (slot < rotationCount)
                _sums[slot] = Vector4.Normalize(_sums[slot]);
            _weights[slot] = 1;
        }
    }

    /// <summary>Blends a complete pose towards other values. Sprites change as soon as the fraction reaches 0.5.</summary>
    public void BlendTowards(ReadOnlySpan<Vector4> goal, float fraction, ClipSet set)
    {
        if (!(fraction > 0))
            return;
        var rotationCount = set.RotationCount;
        for (var slot = 0; slot < _count; slot++)
        {
            if (set.Values[slot].IsSprite)
            {
                if (fraction >= 0.5f)
                    _sums[slot] = goal[slot];
                continue;
            }

            var isOpposite = slot < rotationCount && Vector4.Dot(_sums[slot], goal[slot]) < 0;
            _sums[slot] = Vector4.Lerp(_sums[slot], isOpposite ? -goal[slot] : goal[slot], fraction);
            if (slot < rotationCount)
                _sums[slot] = Vector4.Normalize(_sums[slot]);
        }
    }

    public void CopyFrom(Pose other)
    {
        Clear(other._count);
        Array.Copy(other._sums, _sums, _count);
        Array.Copy(other._weights, _weights, _count);
    }

    /// <summary>Returns a copy with the slots of another clip set. Properties that only the new set has get no weight.</summary>
    public Pose Convert(ClipSet from, ClipSet to)
    {
        var converted = new Pose();
        converted.Clear(to.Values.Length);
        for (var slot = 0; slot < _count; slot++)
        {
            var newSlot = Array.IndexOf(to.Values, from.Values[slot]);
            if (newSlot < 0)
                continue;
            converted._sums[newSlot] = _sums[slot];
            converted._weights[newSlot] = _weights[slot];
        }

        return converted;
    }
}
