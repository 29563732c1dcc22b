using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Animators;

namespace WrenfoldTools.Models;

/// <summary>A model as described by its source file, before it is meshed.</summary>
internal sealed class Model
{
    /// <summary>The depth in another part, in grid cells, from which a point counts as hidden.</summary>
    /// <remarks>It is not 0, because both surfaces become less exact when they are simplified.</remarks>
    private const float HiddenDepth = 0.3f;

    /// <summary>The depth below the ground, in metres, from which a point counts as hidden.</summary>
    private const float HiddenDepthInGround = 0.02f;

    private Part[]? _hidingParts;

    /// <summary>The rig whose joints move the model, or null.</summary>
    public required Rig? Rig { get; init; }

    /// <summary>Whether the model stands on the ground, which hides everything below it and darkens its foot.</summary>
    public required bool StandsOnGround { get; init; }

    /// <summary>Whether the model has a second mesh with more triangles for close views.</summary>
    public bool HasFineMesh => Rig != null;

    /// <summary>The strength of the baked ambient occlusion, from 0 to 1.</summary>
    public required float ShadowStrength { get; init; }

    /// <summary>The lengths in metres that one copy of the material's repeating texture covers along each axis; null if the model has plain colours.</summary>
    public Vector3? Tile { get; init; }

    /// <summary>A direction towards which the normals of a tiled model are bent, so that the walls of a room are lit alike; zero for none.</summary>
    public Vector3 Facing { get; init; }

    public required IReadOnlyList<Part> Parts { get; init; }

    public required IReadOnlyList<Sheet> Sheets { get; init; }

    public required IReadOnlyList<Patch> Patches { get; init; }

    public required Palette Palette { get; init; }

    /// <summary>The parts of all models that are worn together with this one. They occlude its ambient light.</summary>
    public required IReadOnlyList<Part> WornWith { get; init; }

    /// <summary>The parts in <see cref="WornWith"/> that are always there, so that everything inside them can be removed.</summary>
    public required IReadOnlyList<Part> AlwaysWornWith { get; init; }

    /// <summary>The indices of the joints that move the model, in the order of the mesh's bones.</summary>
    public required IReadOnlyList<int> Joints { get; init; }

    /// <summary>Whether a point of a part can never be seen, because it is inside another part that moves with it or below the ground.</summary>
    public bool Hides(Vector3 point, Part part)
    {
        if (part.IsLoose)
            return false;
        _hidingParts ??= [.. Parts, .. AlwaysWornWith];
        foreach (var other in _hidingParts)
        {
            if (other != part && !other.IsLoose && IsInside(point, other) && MoveTogether(part, other, point))
                return true;
        }

        return StandsOnGround && point.Y < -HiddenDepthInGround;
    }

    /// <summary>Whether a point is usually covered by something that is worn with the model.</summary>
    public bool IsCovered(Vector3 point) => Rig != null && WornWith.Any(other => IsInside(point, other));

    private static bool IsInside(Vector3 point, Part part) => part.Distance(point) < -part.Grid * HiddenDepth;

    private bool MoveTogether(Part part, Part other, Vector3 point)
    {
        if (Rig == null)
            return true;
        var joint = part.JointAt(point);
        var otherJoint = other.JointAt(point);
        return joint == otherJoint || Rig.ParentOf(joint) == otherJoint;
    }
}
