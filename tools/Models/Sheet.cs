using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Something flat on the ground: a path, a pond, a rug. It has the outline of its shapes, melted together.</summary>
internal sealed class Sheet
{
    public required string Name { get; init; }

    public required string Colour { get; init; }

    /// <summary>How far its upper side lies above the ground.</summary>
    public required float Height { get; init; }

    /// <summary>The radius of the corners where shapes meet.</summary>
    public required float Soft { get; init; }

    /// <summary>How much wider it is than its shapes.</summary>
    public required float Wider { get; init; }

    /// <summary>The distance between the round bulges along its rim, in metres; 0 for a plain rim. Foam has them.</summary>
    public float Scallop { get; init; }

    /// <summary>Where it lies, and how it is turned: wallpaper is a sheet that stands up.</summary>
    public required Vector3 Place { get; init; }

    public required Quaternion Turn { get; init; }

    public required IReadOnlyList<Shape> Shapes { get; init; }

    /// <summary>The path of a repeating picture that gives it a surface, or null.</summary>
    public string? Picture { get; init; }

    /// <summary>The length in metres that one copy of the picture covers.</summary>
    public float Tile { get; init; } = 2.4f;

    /// <summary>The metres per second by which the picture moves, for water; null if it lies still.</summary>
    public Vector2? Flow { get; init; }

    /// <summary>How far its outline may differ from the exact curve, in metres.</summary>
    public float Grid { get; init; } = 0.01f;
}
