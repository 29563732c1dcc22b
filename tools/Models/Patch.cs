using System.Collections.Generic;
using System.Numerics;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Models;

/// <summary>A decal projected onto the parts of a model, in one colour or with a whole texture: an eye, a mouth, a sign.</summary>
internal sealed record Patch
{
    /// <summary>The JSON element that describes it, for messages.</summary>
    public required JToken Source { get; init; }

    /// <summary>The name of its colour in the palette; null if it shows a texture.</summary>
    public required string? Colour { get; init; }

    /// <summary>The distance from the surface, which keeps the simplified parts below from showing through, in metres.</summary>
    public required float Lift { get; init; }

    /// <summary>The centre of the patch before it is projected, in front of the surface.</summary>
    public required Vector3 Centre { get; init; }

    /// <summary>Half of the width and height, in metres.</summary>
    public required Vector2 HalfSize { get; init; }

    /// <summary>The rotation from the z axis to the direction in which the patch is projected.</summary>
    public required Quaternion Rotation { get; init; }

    public required PatchForm Form { get; init; }

    /// <summary>The joint that moves the patch; null if it moves with the parts below.</summary>
    public required string? Joint { get; init; }

    /// <summary>The parts onto which it is projected.</summary>
    public required IReadOnlyList<Part> Below { get; init; }
}
