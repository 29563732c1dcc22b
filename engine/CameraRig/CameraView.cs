/*
 * Holds a camera's pose and lens as an immutable value, so that a rig can capture the shown view
 * with Of, mix it with another in Lerp and write the result back with ApplyTo.
 */
using System.Numerics;

namespace GameEngine;

/// <summary>A camera's pose and lens at one moment.</summary>
internal readonly record struct CameraView(
    Vector3 Position,
    Quaternion Rotation,
    bool Orthographic,
    float FieldOfView,
    float OrthographicSize,
    float NearPlane,
    float FarPlane)
{
    public static CameraView Of(Camera camera) => new(
        camera.Transform.Position,
        camera.Transform.Rotation,
        camera.Orthographic,
        camera.FieldOfView,
        camera.Size,
        camera.NearPlane,
        camera.FarPlane);

    /// <summary>Interpolates two views, returning exactly one of them at 0 and 1.</summary>
    public static CameraView Lerp(in CameraView from, in CameraView to, float weight)
    {
        // The negated test also catches NaN, which would otherwise spread into the pose. Weights
        // below 0 end here too, as callers don't clamp them.
        if (!(weight > 0))
            return from;
        if (weight >= 1)
            return to;
        // The projection can't be mixed, so it switches to the new one at the first weight above
        // 0. Fields of view of 60 and 40 give 55 at weight 0.25.
        return new CameraView(
            Vector3.Lerp(from.Position, to.Position, weight),
            Quaternion.Slerp(from.Rotation, to.Rotation, weight),
            to.Orthographic,
            float.Lerp(from.FieldOfView, to.FieldOfView, weight),
            float.Lerp(from.OrthographicSize, to.OrthographicSize, weight),
            float.Lerp(from.NearPlane, to.NearPlane, weight),
            float.Lerp(from.FarPlane, to.FarPlane, weight));
    }

    /// <summary>
    /// Sets the same values that Of reads, so a later blend can start from the view shown last.
    /// </summary>
    public void ApplyTo(Camera camera)
    {
        camera.Transform.Position = Position;
        camera.Transform.Rotation = Rotation;
        camera.Orthographic = Orthographic;
        camera.FieldOfView = FieldOfView;
        camera.Size = OrthographicSize;
        camera.NearPlane = NearPlane;
        camera.FarPlane = FarPlane;
    }
}
