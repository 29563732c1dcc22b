using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A flat surface on the ground or on a wall, such as a path, a pond, a rug or wallpaper. Its outline is that of its shapes together.</summary>
internal sealed class Sheet
{
    public required string Name { get; init; }

    /// <summary>The name of its colour in the palette.</summary>
    public required string Colour { get; init; }

    /// <summary>The height of the surface above the ground, or its distance from the wall, in metres.</summary>
    public required float Height { get; init; }

    /// <summary>The radius of the corners between shapes, in metres.</summary>
    public required float Soft { get; init; }

    /// <summary>The distance by which the outline is larger than the shapes, in metres.</summary>
    public required float Wider { get; init; }

    /// <summary>The distance between round bulges along the outline, as on foam, in metres; 0 for a plain outline.</summary>
    public float Scallop { get; init; }

    public required Vector3 Position { get; init; }

    public required Quaternion Rotation { get; init; }

    public required IReadOnlyList<Shape> Shapes { get; init; }

    /// <summary>The path of a repeating texture, or null for a plain colour.</summary>
    public string? Picture { get; init; }

    /// <summary>The length in metres that one copy of the texture covers.</summary>
    public required float Tile { get; init; }

    /// <summary>The speed of a moving texture in metres per second, for water; null if it does not move.</summary>
    public Vector2? Flow { get; init; }

    /// <summary>The strength of cloud shadows on a sheet with a picture, from 0 to 1.</summary>
    public float Clouds { get; init; } = 1;

    /// <summary>The greatest distance between the simplified outline and the exact curve, in metres.</summary>
    public required float Grid { get; init; }
}
