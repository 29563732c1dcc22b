using System.Numerics;

namespace GameEngine;

/// <summary>A 2D polygon collider.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    /// <summary>The corners in order around the shape, clockwise or counterclockwise.</summary>
    public Vector2[] Points { get; set => Set(ref field, value); } = [];

    private protected override bool Contains(Vector2 point) => Outline2D.Contains(Points, point);

    private protected override Vector2[] ComputeCorners() => Points;
}
