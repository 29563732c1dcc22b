using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A thin piece pressed onto other parts, in one colour or with one picture across it: an eye, a mouth, a sign.</summary>
internal sealed class Patch
{
    /// <summary>Its colour in the palette; null if it shows a picture.</summary>
    public required string? Colour { get; init; }

    /// <summary>How far the whole piece stands off, so that simplified surfaces below never come through.</summary>
    public required float Lift { get; init; }

    /// <summary>In front of the surface, where the middle of the picture is.</summary>
    public required Vector3 Centre { get; init; }

    /// <summary>Half of its width and height.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>Turns the picture, which looks along z at first.</summary>
    public required Quaternion Turn { get; init; }

    public required PatchForm Form { get; init; }

    public required string? Joint { get; init; }

    /// <summary>The parts that it lies on.</summary>
    public required IReadOnlyList<Part> Below { get; init; }
}
