using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A 2D circular collider.</summary>
public sealed class CircleCollider2D : Collider2D
{
    /// <summary>The number of corners of the outline, which deviates from the circle by less than 1%.</summary>
    private const int Corners = 24;

    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    private protected override bool Contains(Vector2 point) => point.LengthSquared() <= Radius * Radius;

    private protected override Vector2[] ComputeCorners()
    {
        var corners = new Vector2[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Corners);
            corners[i] = new Vector2(cosine, sine) * Radius;
        }

        return corners;
    }
}
