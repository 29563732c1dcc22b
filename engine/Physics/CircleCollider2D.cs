using System.Numerics;

namespace GameEngine;

/// <summary>A flat disc.</summary>
public sealed class CircleCollider2D : Collider2D
{
    public float Radius { get; set; } = 0.5f;

    private protected override bool Contains(Vector2 point) => point.LengthSquared() <= Radius * Radius;
}
