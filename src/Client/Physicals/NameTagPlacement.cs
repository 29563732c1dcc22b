using System;
using System.Numerics;
using GameEngine;

namespace Client.Physicals;

/// <summary>The position, rotation and scale at which a name tag is legible, in front of all scenery and below the HUD's counters.</summary>
/// <param name="Scale">The factor by which the tag's original scale is multiplied.</param>
internal readonly record struct NameTagPlacement(Vector3 Position, Quaternion Rotation, float Scale)
{
    /// <summary>The tag's distance from the camera, as a fraction of the distance of the named object. Scenery cannot cover a tag this close.</summary>
    public const float DistanceFraction = 0.35f;

    /// <summary>The smallest font size, in pixels of a view that is <see cref="ReferenceViewHeight"/> high.</summary>
    public const float MinLetterPixels = 21;

    public const float ReferenceViewHeight = 784;

    /// <summary>The highest position for the tag of an object, as a fraction of the way from the view's centre to its top edge.</summary>
    private const float HighestObjectTag = 0.68f;

    /// <summary>The highest position for the top of an actor, in the same unit. The name floats a little above it.</summary>
    private const float HighestActorTop = 0.58f;

    /// <summary>How far the name of an actor may be lowered over the actor's face, in metres.</summary>
    private const float MaxActorTagLowering = 0.5f;

    /// <param name="letterHeight">The font size at the tag's original scale, in metres.</param>
    public static NameTagPlacement ForActor(Camera camera, Vector3 topOfActor, float letterHeight) =>
        Towards(camera, BelowCounters(camera, topOfActor, HighestActorTop, MaxActorTagLowering), letterHeight);

    /// <inheritdoc cref="ForActor"/>
    public static NameTagPlacement ForObject(Camera camera, Vector3 tagPosition, float letterHeight) =>
        Towards(camera, BelowCounters(camera, tagPosition, HighestObjectTag, float.PositiveInfinity), letterHeight);

    /// <summary>Moves a tag towards the camera and shrinks it in proportion, so that it looks the same, but keeps it large enough to read.</summary>
    private static NameTagPlacement Towards(Camera camera, Vector3 position, float letterHeight)
    {
        var eye = camera.Transform.Position;
        var offset = position - eye;
        var letterPixels = letterHeight * ReferenceViewHeight / (2 * offset.Length() * TanOfHalfView(camera));
        var enlargement = MathF.Max(1, MinLetterPixels / letterPixels);
        return new NameTagPlacement(
            Vector3.Lerp(eye, position, DistanceFraction), Rotations.Looking(offset, camera.Transform.Up), enlargement * DistanceFraction);
    }

    private static Vector3 BelowCounters(Camera camera, Vector3 position, float highestFraction, float maxLowering)
    {
        var view = camera.Transform;
        var offset = position - view.Position;
        var highest = highestFraction * Vector3.Dot(offset, view.Forward) * TanOfHalfView(camera);
        var excess = Vector3.Dot(offset, view.Up) - highest;
        return excess > 0 ? position - view.Up * MathF.Min(excess, maxLowering) : position;
    }

    private static float TanOfHalfView(Camera camera) => MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
}
