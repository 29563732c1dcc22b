using System;
using System.Globalization;
using System.Numerics;

namespace GameEngine;

/// <summary>An axis-aligned rectangle, measured from its lower left corner.</summary>
public struct Rect(float x, float y, float width, float height) : IEquatable<Rect>
{
    public float X = x;
    public float Y = y;
    public float Width = width;
    public float Height = height;

    public Rect(Vector2 position, Vector2 size) : this(position.X, position.Y, size.X, size.Y)
    {
    }

    public readonly float Right => X + Width;

    public readonly float Top => Y + Height;

    public readonly Vector2 Position => new(X, Y);

    public readonly Vector2 Size => new(Width, Height);

    public readonly Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public static Rect FromCorners(Vector2 lowerLeft, Vector2 upperRight) => new(lowerLeft, upperRight - lowerLeft);

    /// <summary>Whether a point lies in the rectangle, which includes its lower and left edges but not its upper and right ones.</summary>
    public readonly bool Contains(Vector2 point) =>
        point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    public readonly bool Overlaps(Rect other) =>
        other.X < Right && other.Right > X && other.Y < Top && other.Top > Y;

    public static bool operator ==(Rect a, Rect b) => a.Equals(b);

    public static bool operator !=(Rect a, Rect b) => !a.Equals(b);

    public readonly bool Equals(Rect other) =>
        X == other.X && Y == other.Y && Width == other.Width && Height == other.Height;

    public override readonly bool Equals(object? other) => other is Rect rect && Equals(rect);

    public override readonly int GetHashCode() => HashCode.Combine(X, Y, Width, Height);

    public override readonly string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"(x:{X:F2}, y:{Y:F2}, width:{Width:F2}, height:{Height:F2})");
}
