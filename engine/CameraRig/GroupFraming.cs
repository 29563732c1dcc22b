using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Keeps a <see cref="TargetGroup"/> in view by moving a virtual camera, and zooms only when the camera can move no further.</summary>
public sealed class GroupFraming
{
    private const int Tries = 12;

    /// <summary>The fraction of the view's tighter dimension that the group should fill.</summary>
    public float Size { get; set; } = 0.58f;

    /// <summary>How near the camera may come to the group's centre, in metres.</summary>
    public float LeastDistance { get; set; } = 1;

    public float GreatestDistance { get; set; } = 5000;

    /// <summary>How far the camera may zoom in, in degrees.</summary>
    public float LeastFieldOfView { get; set; } = 3;

    public float GreatestFieldOfView { get; set; } = 60;

    /// <summary>Returns the distance and field of view at which the group fills the view.</summary>
    internal (float Distance, float FieldOfView) Compose(TargetGroup group, Vector3 forward, Vector3 up, float fieldOfView, float aspect)
    {
        var opening = Math.Clamp(fieldOfView, LeastFieldOfView, Math.Max(LeastFieldOfView, GreatestFieldOfView));
        var toView = Quaternion.Conjugate(Rotations.Looking(forward, up));
        // The effect of moving back depends on the group's depth, so iterate a few times.
        var distance = Math.Max(group.Box.Size.Length(), 0.01f);
        for (var i = 0; i < Tries; i++)
            distance *= Filled(group, toView, distance, opening, aspect) / Size;
        var allowed = Math.Clamp(distance, LeastDistance, Math.Max(LeastDistance, GreatestDistance));
        if (allowed == distance)
            return (distance, opening);

        var height = MathF.Tan(opening * MathF.PI / 360) * Filled(group, toView, allowed, opening, aspect) / Size;
        var zoomed = MathF.Atan(height) * 360 / MathF.PI;
        return (allowed, Math.Clamp(zoomed, LeastFieldOfView, Math.Max(LeastFieldOfView, GreatestFieldOfView)));
    }

    /// <summary>Returns the fraction of the tighter dimension that the group fills from a distance.</summary>
    private static float Filled(TargetGroup group, Quaternion toView, float distance, float fieldOfView, float aspect)
    {
        var least = new Vector2(float.PositiveInfinity);
        var most = new Vector2(float.NegativeInfinity);
        foreach (var target in group.Targets)
        {
            if (!target.Counts)
                continue;
            var place = Vector3.Transform(target.Transform.Position - group.Centre, toView);
            var depth = Math.Max(distance + place.Z, 0.01f);
            var middle = new Vector2(place.X, place.Y);
            least = Vector2.Min(least, (middle - new Vector2(target.Radius)) / depth);
            most = Vector2.Max(most, (middle + new Vector2(target.Radius)) / depth);
        }

        var height = 2 * MathF.Tan(fieldOfView * MathF.PI / 360);
        var filled = (most - least) / new Vector2(height * aspect, height);
        return Math.Max(Math.Max(filled.X, filled.Y), 1e-4f);
    }
}
