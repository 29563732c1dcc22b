using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Keeps a <see cref="TargetGroup"/> in view by moving a virtual camera, and zooms only when the camera can move no further.</summary>
public sealed class GroupFraming
{
    private const int Iterations = 12;

    /// <summary>The fraction of the view's tighter dimension that the group should fill.</summary>
    public float Size { get; set; } = 0.58f;

    /// <summary>How near the camera may come to the group's centre, in metres.</summary>
    public float MinDistance { get; set; } = 1;

    public float MaxDistance { get; set; } = 5000;

    /// <summary>How far the camera may zoom in, in degrees.</summary>
    public float MinFieldOfView { get; set; } = 3;

    public float MaxFieldOfView { get; set; } = 60;

    /// <summary>Returns the distance and field of view at which the group fills the view.</summary>
    internal (float Distance, float FieldOfView) Compose(TargetGroup group, Vector3 forward, Vector3 up, float fieldOfView, float aspect)
    {
        var clampedFieldOfView = Math.Clamp(fieldOfView, MinFieldOfView, Math.Max(MinFieldOfView, MaxFieldOfView));
        var toView = Quaternion.Conjugate(Rotations.Looking(forward, up));
        // The effect of moving back depends on the group's depth, so iterate a few times.
        var distance = Math.Max(group.Box.Size.Length(), 0.01f);
        for (var i = 0; i < Iterations; i++)
            distance *= FilledFraction(group, toView, distance, clampedFieldOfView, aspect) / Size;
        var allowed = Math.Clamp(distance, MinDistance, Math.Max(MinDistance, MaxDistance));
        if (allowed == distance)
            return (distance, clampedFieldOfView);

        var height = MathF.Tan(clampedFieldOfView * MathF.PI / 360) * FilledFraction(group, toView, allowed, clampedFieldOfView, aspect) / Size;
        var zoomed = MathF.Atan(height) * 360 / MathF.PI;
        return (allowed, Math.Clamp(zoomed, MinFieldOfView, Math.Max(MinFieldOfView, MaxFieldOfView)));
    }

    /// <summary>Returns the fraction of the tighter dimension that the group fills from a distance.</summary>
    private static float FilledFraction(TargetGroup group, Quaternion toView, float distance, float fieldOfView, float aspect)
    {
        var min = new Vector2(float.PositiveInfinity);
        var max = new Vector2(float.NegativeInfinity);
        foreach (var target in group.Targets)
        {
            if (!target.IsIncluded)
                continue;
            var centre = Vector3.Transform(target.Transform.Position - group.Centre, toView);
            var depth = Math.Max(distance + centre.Z, 0.01f);
            var middle = new Vector2(centre.X, centre.Y);
            min = Vector2.Min(min, (middle - new Vector2(target.Radius)) / depth);
            max = Vector2.Max(max, (middle + new Vector2(target.Radius)) / depth);
        }

        var height = 2 * MathF.Tan(fieldOfView * MathF.PI / 360);
        var filled = (max - min) / new Vector2(height * aspect, height);
        return Math.Max(Math.Max(filled.X, filled.Y), 1e-4f);
    }
}
