using System.Collections.Generic;
using System.Numerics;
using WrenfoldTools.Animators;

namespace WrenfoldTools.Models;

/// <summary>A model as its author wrote it.</summary>
internal sealed class Model
{
    public required Rig? Rig { get; init; }

    /// <summary>Whether the ground keeps light away from its foot.</summary>
    public required bool StandsOnGround { get; init; }

    /// <summary>How dark corners get; 0 for walls, whose few corners would darken all of them.</summary>
    public required float ShadeStrength { get; init; }

    public required IReadOnlyList<Part> Parts { get; init; }

    public required IReadOnlyList<Sheet> Sheets { get; init; }

    public required IReadOnlyList<Patch> Patches { get; init; }

    /// <summary>What stands beside it when it is in use, and so keeps light away.</summary>
    public required IReadOnlyList<Part> Beside { get; init; }

    public required Palette Palette { get; init; }

    /// <summary>Whether a place on one part is hidden for ever: within another part, or in the ground that the thing stands on.</summary>
    /// <remarks>What has a rig can be undressed and may jump, so nothing of it counts as hidden.</remarks>
    public bool Hides(Vector3 place, Part part)
    {
        if (Rig != null)
            return false;
        foreach (var other in Parts)
        {
            if (other != part && other.Distance(place) < -other.Grid * 0.6f)
                return true;
        }

        return StandsOnGround && place.Y < -0.02f;
    }

    /// <summary>The joints that move any of it, in the order of the mesh's bones.</summary>
    public required IReadOnlyList<int> Joints { get; init; }
}
