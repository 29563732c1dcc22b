using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Keeps a <see cref="TargetGroup"/> in view by moving a virtual camera, and zooms only when the camera would come too near.</summary>
public sealed class GroupFraming
{
    private const int Iterations = 12;

    /// <summary>The smallest distance from the camera with which the group's size is calculated. Targets may even be behind the camera.</summary>
    private const float MinDepth = 0.01f;

    /// <summary>The smallest filled fraction that is assumed, so that the distance to a group without an extent never becomes 0.</summary>
    private const float MinFilledFraction = 1e-4f;

    /// <summary>The fraction of the view's tighter dimension that the group should fill.</summary>
    public float Size { get; set; } = 0.58f;

    /// <summary>The smallest distance between the camera and the group's centre, in metres.</summary>
    public float MinDistance { get; set; } = 1;

    /// <summary>The field of view to which the camera may zoom in, in degrees.</summary>
    public float MinFieldOfView { get; set; } = 3;

    public float MaxFieldOfView { get; set; } = 60;

    /// <summary>Returns the distance and field of view at which the group fills <see cref="Size"/> of the view, as far as the limits allow.</summary>
    internal (float Distance, float FieldOfView) Compose(TargetGroup group, Vector3 forward, Vector3 up, float fieldOfView, float aspect)
    {
        fieldOfView = ClampFieldOfView(fieldOfView);
        var toView = Quaternion.Conjugate(Rotations.Looking(forward, up));
        // The effect of moving back depends on the group's depth, so iterate a few times.
        var distance = Math.Max(group.Box.Size.Length(), MinDepth);
        for (var i = 0; i < Iterations; i++)
            distance *= FilledFraction(group, toView, distance, fieldOfView, aspect) / Size;
        var allowedDistance = Math.Max(distance, MinDistance);
        if (allowedDistance == distance)
            return (distance, fieldOfView);

        // The camera can't move that near, so zoom instead.
        var halfHeight = Camera.HalfHeightFor(fieldOfView) * FilledFraction(group, toView, allowedDistance, fieldOfView, aspect) / Size;
        return (allowedDistance, ClampFieldOfView(2 * float.RadiansToDegrees(MathF.Atan(halfHeight))));
    }

    private float ClampFieldOfView(float degrees) => Math.Clamp(degrees, MinFieldOfView, Math.Max(MinFieldOfView, MaxFieldOfView));

    /// <summary>Returns the fraction of the tighter dimension that the group fills from a distance.</summary>
    private static float FilledFraction(TargetGroup group, Quaternion toView, float distance, float fieldOfView, float aspect)
    {
        var min = new Vector2(float.PositiveInfinity);
        var max = new Vector2(float.NegativeInfinity);
        foreach (var target in group.Targets)
        {
            if (!target.IsIncluded)
                continue;
            var position = Vector3.Transform(target.Transform.Position - group.Centre, toView);
            var depth = Math.Max(distance + position.Z, MinDepth);
            var centre = new Vector2(position.X, position.Y);
            min = Vector2.Min(min, (centre - new Vector2(target.Radius)) / depth);
            max = Vector2.Max(max, (centre + new Vector2(target.Radius)) / depth);
        }

        var height = 2 * Camera.HalfHeightFor(fieldOfView);
        var filled = (max - min) / new Vector2(height * aspect, height);
        return Math.Max(Math.Max(filled.X, filled.Y), MinFilledFraction);
    }
}
