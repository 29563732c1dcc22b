using System.Numerics;

namespace GameEngine;

/// <summary>A corner of a path that a search tries.</summary>
internal sealed class PathCorner(Vector2 position, PathCorner? previous)
{
    public readonly Vector2 Position = position;

    /// <summary>The corner before, or null at the start of the path.</summary>
    public readonly PathCorner? Previous = previous;

    /// <summary>The length in metres of the path from its start to this corner.</summary>
    public readonly float Length = previous?.LengthTo(position) ?? 0;

    /// <summary>Returns the length of the path if it goes straight from this corner to a point.</summary>
    public float LengthTo(Vector2 point) => Length + Vector2.Distance(Position, point);
}
