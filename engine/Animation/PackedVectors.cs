/*
 * Compresses an array of Vector4 into one ulong per vector, made of four signed 16-bit step
 * counts. The constructor derives the step from the largest absolute component, and the indexer
 * multiplies the counts by it to restore approximate values. Write and Read move the step and the
 * packed numbers unchanged, so saving loses no further precision.
 */
using System;
using System.IO;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace GameEngine;

/// <summary>Stores vectors with 16 bits for each component, which halves their memory. They share one scale, so much smaller ones lose precision.</summary>
internal sealed class PackedVectors
{
    private readonly ulong[] _packed;

    /// <summary>The value of one step of a component.</summary>
    private readonly float _step;

    public PackedVectors(ReadOnlySpan<Vector4> vectors)
    {
        var largest = 0f;
        foreach (var vector in vectors)
        {
            var size = Vector4.Abs(vector);
            largest = MathF.Max(largest, MathF.Max(MathF.Max(size.X, size.Y), MathF.Max(size.Z, size.W)));
        }

        // The largest component maps to 32767 steps: with a largest of 2, a step is about 0.00006.
        // If all components are zero, 1 avoids a division by zero.
        _step = largest > 0 ? largest / short.MaxValue : 1;
        _packed = new ulong[vectors.Length];
        for (var i = 0; i < vectors.Length; i++)
        {
            var steps = vectors[i] / _step;
            _packed[i] = Vector64.Create(Round(steps.X), Round(steps.Y), Round(steps.Z), Round(steps.W)).AsUInt64().ToScalar();
        }
    }

    private PackedVectors(float step, ulong[] packed)
    {
        _step = step;
        _packed = packed;
    }

    public int Length => _packed.Length;

    public Vector4 this[int index]
    {
        get
        {
            // Widening keeps the sign of each count and uses just the lower four shorts, so the
            // undefined upper half doesn't matter.
            var steps = Vector128.WidenLower(Vector128.CreateScalarUnsafe(_packed[index]).AsInt16());
            return Vector128.ConvertToSingle(steps).AsVector4() * _step;
        }
    }

    /// <summary>Reads vectors that <see cref="Write"/> wrote.</summary>
    public static PackedVectors Read(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadNumbers<ulong>());

    public void Write(BinaryWriter writer)
    {
        // Read expects the step first, then the numbers.
        writer.Write(_step);
        writer.WriteNumbers<ulong>(_packed);
    }

    public Vector4[] ToArray()
    {
        var vectors = new Vector4[Length];
        for (var i = 0; i < vectors.Length; i++)
            vectors[i] = this[i];
        return vectors;
    }

    private static short Round(float steps) => (short)MathF.Round(steps);
}
