using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Computes the bounds of transformed rectangles.</summary>
internal static class TransformedBounds
{
    /// <summary>Returns the axis-aligned bounds of a rectangle after a transformation.</summary>
    public static Rect Of(Rect area, in Matrix4x4 matrix)
    {
        var centre = Vector2.Transform(area.Centre, matrix);
        var half = area.Size / 2;
        var extent = Vector2.Abs(new Vector2(matrix.M11, matrix.M12)) * MathF.Abs(half.X)
            + Vector2.Abs(new Vector2(matrix.M21, matrix.M22)) * MathF.Abs(half.Y);
        return new Rect(centre - extent, extent * 2);
    }
}
