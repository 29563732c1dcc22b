/*
 * Supplies a rectangle's hit test and corners to Collider2D, which keeps the corners until Set
 * discards them.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A 2D rectangular collider.</summary>
public sealed class BoxCollider2D : Collider2D
{
    public Vector2 Size { get; set => Set(ref field, value); } = Vector2.One;

    private protected override bool Contains(Vector2 point) =>
        MathF.Abs(point.X) * 2 <= MathF.Abs(Size.X) && MathF.Abs(point.Y) * 2 <= MathF.Abs(Size.Y);

    private protected override Vector2[] ComputeCorners()
    {
        var half = Size / 2;
        // A size of (2, 4) gives (-1, -2), (1, -2), (1, 2) and (-1, 2).
        return [-half, new(half.X, -half.Y), half, new(-half.X, half.Y)];
    }
}
