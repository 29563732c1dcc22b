using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The position, rotation and scale at which a name tag is legible: in front of all scenery, inside the view and below the HUD's counters.</summary>
/// <param name="Scale">The factor by which the tag's original scale is multiplied.</param>
internal readonly record struct NameTagPlacement(Vector3 Position, Quaternion Rotation, float Scale)
{
    /// <summary>The tag's distance from the camera, as a fraction of the distance of the named object. Scenery cannot cover a tag this close.</summary>
    public const float DistanceFraction = 0.35f;

    /// <summary>
    /// The smallest font size, in pixels of a view that is <see cref="ReferenceViewHeight"/> high. Only a tag that would be cut off at the side is smaller.
    /// </summary>
    public const float MinLetterPixels = 21;

    /// <summary>The highest position for the tag of an object, as a fraction of the way from the view's centre to its top edge.</summary>
    private const float HighestObjectTag = 0.68f;

    /// <summary>The lowest position for the tag of an object, as a fraction of the way from the view's centre to its lower edge.</summary>
    private const float LowestObjectTag = 0.88f;

    /// <summary>
    /// The highest position for the tag of an actor, as a fraction of the way from the view's centre to its top edge. The name floats a little above it.
    /// </summary>
    private const float HighestActorTop = 0.58f;

    /// <summary>The greatest distance by which the name of an actor is lowered over the actor's face, in metres.</summary>
    private const float MaxActorTagLowering = 0.5f;

    /// <summary>The distance from the side of the view within which an object's tag shrinks and disappears, in metres.</summary>
    private const float FadeAtSideMetres = 0.15f;

    public static float ReferenceViewHeight => GameCanvas.ReferenceResolution.Y;

    /// <param name="letterHeight">The font size at the tag's original scale, in metres.</param>
    /// <param name="width">The width of the tag at its original scale, in metres.</param>
    public static NameTagPlacement ForActor(Camera camera, Vector3 topOfActor, float letterHeight, float width) =>
        Towards(camera, BelowCounters(camera, topOfActor, HighestActorTop, MaxActorTagLowering), letterHeight, width);

    /// <summary>Places the tag of an object, which moves aside where it would not fit between the sides of the view.</summary>
    /// <inheritdoc cref="ForActor"/>
    public static NameTagPlacement ForObject(Camera camera, Vector3 tagPosition, float letterHeight, float width)
    {
        var position = AboveLowerEdge(camera, BelowCounters(camera, tagPosition, HighestObjectTag, float.PositiveInfinity));
        var view = camera.Transform;
        var offset = position - view.Position;
        var depth = Vector3.Dot(offset, view.Forward);
        var sideways = Vector3.Dot(offset, view.Right);
        var side = depth * camera.HalfHeightAtOneMetre * camera.Aspect;
        if (depth <= 0 || MathF.Abs(sideways) >= side)
            return Towards(camera, position, letterHeight, width) with { Scale = 0 };

        var halfWidthInView = Enlargement(camera, offset, letterHeight) * width / 2 * offset.Length() / depth;
        var most = MathF.Max(0, side - halfWidthInView);
        var placement = Towards(camera, position + view.Right * (Math.Clamp(sideways, -most, most) - sideways), letterHeight, width);
        return placement with { Scale = placement.Scale * MathF.Min(1, (side - MathF.Abs(sideways)) / FadeAtSideMetres) };
    }

    /// <summary>Moves a tag towards the camera and shrinks it in proportion, so that it looks the same, but keeps it large enough to read.</summary>
    private static NameTagPlacement Towards(Camera camera, Vector3 position, float letterHeight, float width)
    {
        var eye = camera.Transform.Position;
        var offset = position - eye;
        var enlargement = Enlargement(camera, offset, letterHeight);
        var scale = enlargement * ShareBetweenSides(camera, offset, enlargement * width / 2) * DistanceFraction;
        return new NameTagPlacement(Vector3.Lerp(eye, position, DistanceFraction), Rotations.Looking(offset, camera.Transform.Up), scale);
    }

    /// <summary>Returns the factor by which a tag is enlarged so that its letters can be read.</summary>
    private static float Enlargement(Camera camera, Vector3 offset, float letterHeight)
    {
        var letterPixels = letterHeight * ReferenceViewHeight / (2 * offset.Length() * camera.HalfHeightAtOneMetre);
        return MathF.Max(1, MinLetterPixels / letterPixels);
    }

    /// <summary>Returns the share of its size at which a tag fits between the sides of the view, so that no word is ever cut off.</summary>
    /// <returns>1 for most tags, and 0 for one whose middle is outside.</returns>
    private static float ShareBetweenSides(Camera camera, Vector3 offset, float halfWidth)
    {
        var view = camera.Transform;
        var depth = Vector3.Dot(offset, view.Forward);
        if (depth <= 0)
            return 0;
        var space = depth * camera.HalfHeightAtOneMetre * camera.Aspect - MathF.Abs(Vector3.Dot(offset, view.Right));
        // A tag faces the camera and not the view's plane, which makes it wider at the side.
        var halfWidthInView = halfWidth * offset.Length() / depth;
        return space < halfWidthInView ? MathF.Max(0, space / halfWidthInView) : 1;
    }

    private static Vector3 BelowCounters(Camera camera, Vector3 position, float highestFraction, float maxLowering)
    {
        var view = camera.Transform;
        var offset = position - view.Position;
        var highest = highestFraction * Vector3.Dot(offset, view.Forward) * camera.HalfHeightAtOneMetre;
        var excess = Vector3.Dot(offset, view.Up) - highest;
        return excess > 0 ? position - view.Up * MathF.Min(excess, maxLowering) : position;
    }

    private static Vector3 AboveLowerEdge(Camera camera, Vector3 position)
    {
        var view = camera.Transform;
        var offset = position - view.Position;
        var lowest = -LowestObjectTag * Vector3.Dot(offset, view.Forward) * camera.HalfHeightAtOneMetre;
        return position + view.Up * MathF.Max(0, lowest - Vector3.Dot(offset, view.Up));
    }
}
