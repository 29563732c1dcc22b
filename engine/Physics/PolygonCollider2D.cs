using System.Numerics;

namespace GameEngine;

/// <summary>A flat shape with any corners.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    /// <summary>In order around the shape, either way.</summary>
    public Vector2[] Points { get; set; } = [];

    private protected override bool Contains(Vector2 point)
    {
        var inside = false;
        for (int i = 0, before = Points.Length - 1; i < Points.Length; before = i++)
        {
            var (a, b) = (Points[i], Points[before]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }

        return inside;
    }
}
