using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Animators;

namespace WrenfoldTools.Models;

/// <summary>A model as its author wrote it.</summary>
internal sealed class Model
{
    /// <summary>How many cells deep a place must lie in another part, since both surfaces are rougher in the end.</summary>
    private const float HiddenDepth = 0.3f;

    private Part[]? _hiders;

    public required Rig? Rig { get; init; }

    /// <summary>Whether the ground keeps light away from its foot.</summary>
    public required bool StandsOnGround { get; init; }

    /// <summary>Whether it is built a second time with more triangles, for when it is seen from near.</summary>
    public required bool HasFineMesh { get; init; }

    /// <summary>How dark corners get; 0 for walls, whose few corners would darken all of them.</summary>
    public required float ShadowStrength { get; init; }

    /// <summary>The length in metres that one copy of its material's repeating picture covers; 0 for a model with a palette.</summary>
    public float Tile { get; init; }

    /// <summary>A direction towards which the normals of a tiled model are bent, so that the walls of a room are lit alike; zero for none.</summary>
    public Vector3 Facing { get; init; }

    public required IReadOnlyList<Part> Parts { get; init; }

    public required IReadOnlyList<Sheet> Sheets { get; init; }

    public required IReadOnlyList<Patch> Patches { get; init; }

    /// <summary>What stands beside it when it is in use, and so keeps light away.</summary>
    public required IReadOnlyList<Part> Beside { get; init; }

    public required Palette Palette { get; init; }

    /// <summary>Those of them that it is never worn without, and that may therefore hide what lies in them.</summary>
    public required IReadOnlyList<Part> Below { get; init; }

    /// <summary>Whether a place on one part is hidden for ever: within another part that moves with it, or in the ground that the thing stands on.</summary>
    public bool Hides(Vector3 place, Part part)
    {
        if (part.IsLoose)
            return false;
        foreach (var other in _hiders ??= [.. Parts, .. Below])
        {
            if (other != part && !other.IsLoose && other.Distance(place) < -other.Grid * HiddenDepth && MoveTogether(part, other, place))
                return true;
        }

        return StandsOnGround && place.Y < -0.02f;
    }

    /// <summary>Whether a place lies under something that is usually worn with the model.</summary>
    public bool Covers(Vector3 place) => Rig != null && Beside.Any(other => other.Distance(place) < -other.Grid * HiddenDepth);

    private bool MoveTogether(Part part, Part other, Vector3 place)
    {
        if (Rig == null)
            return true;
        var own = part.JointAt(place);
        var theirs = other.JointAt(place);
        return own == theirs || Rig.ParentOf(own) == theirs;
    }

    /// <summary>The joints that move any of it, in the order of the mesh's bones.</summary>
    public required IReadOnlyList<int> Joints { get; init; }
}
