using System;
using System.Numerics;
using GameEngine;

namespace Client.Physicals;

/// <summary>The part of the view that a name tag covers, in metres for each metre of distance from the camera.</summary>
/// <param name="Distance">The distance of the named actor, in metres; 0 for an object, whose tag hides those of actors because it teaches a word.</param>
internal readonly record struct NameTagArea(Vector2 Centre, Vector2 HalfSize, float Distance)
{
    /// <summary>Half the width and half the height of a child's face with its hair, in metres.</summary>
    private const float HalfFace = 0.3f;

    /// <summary>The place right below the middle of the board, to which the tail of an object's tag points.</summary>
    public NameTagArea BelowTail => this with { Centre = Centre - new Vector2(0, 2 * HalfSize.Y), HalfSize = new Vector2(0, HalfSize.Y) };

    /// <param name="width">The width of the tag at its original scale, in metres.</param>
    /// <param name="letterHeights">The sum of the font sizes of all lines, in metres.</param>
    /// <param name="actor">The position of the named actor; null for an object.</param>
    public static NameTagArea Of(Camera camera, in NameTagPlacement placement, float width, float letterHeights, Vector3? actor)
    {
        var view = camera.Transform;
        var offset = placement.Position - view.Position;
        var depth = Vector3.Dot(offset, view.Forward);
        var centre = new Vector2(Vector3.Dot(offset, view.Right), Vector3.Dot(offset, view.Up));
        // A board is about twice as high as its letters.
        var halfSize = new Vector2(width / 2, letterHeights) * placement.Scale;
        return new NameTagArea(centre / depth, halfSize / depth, actor is { } position ? Vector3.Distance(position, view.Position) : 0);
    }

    /// <summary>Whether this tag covers a part of another one that is farther away.</summary>
    public bool Hides(in NameTagArea other)
    {
        var gap = Vector2.Abs(Centre - other.Centre) - HalfSize - other.HalfSize;
        return HalfSize.X > 0 && Distance < other.Distance && gap.X < 0 && gap.Y < 0;
    }

    /// <summary>
    /// The height by which this tag must rise in order not to cover the face of an actor, in metres for each metre of distance from the camera.
    /// </summary>
    public float RiseAboveFace(Camera camera, Vector3 topOfActor) => RiseAbove(camera, topOfActor - camera.Transform.Up * HalfFace, HalfFace);

    /// <summary>The height by which this tag must rise in order not to cover a round thing, in metres for each metre of distance from the camera.</summary>
    public float RiseAbove(Camera camera, Vector3 middle, float radius)
    {
        var view = camera.Transform;
        var offset = middle - view.Position;
        var depth = Vector3.Dot(offset, view.Forward);
        if (depth <= 0)
            return 0;
        var halfSize = radius / depth;
        var height = Vector3.Dot(offset, view.Up) / depth;
        var isBeside = MathF.Abs(Centre.X - Vector3.Dot(offset, view.Right) / depth) > HalfSize.X + halfSize;
        var isBelow = Centre.Y + HalfSize.Y < height - halfSize;
        return isBeside || isBelow ? 0 : MathF.Max(0, height + halfSize - (Centre.Y - HalfSize.Y));
    }
}
