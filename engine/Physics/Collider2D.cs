using System.Numerics;

namespace GameEngine;

/// <summary>Base of the flat shapes by which a pointer finds cards and buttons. They lie in the plane of their object.</summary>
public abstract class Collider2D : Component
{
    public bool IsTrigger { get; set; }

    /// <summary>Where the shape's middle lies on the object.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Whether the shape lies under a point of the world, seen along z.</summary>
    public bool IsUnder(Vector2 point) => IsUnder(point, out _);

    internal bool IsUnder(Vector2 point, out float depth) => IsOn(new Ray(new Vector3(point, 0), Vector3.UnitZ), out depth);

    /// <summary>Whether the line of a ray crosses the shape, and how far along.</summary>
    internal bool IsOn(in Ray ray, out float distance)
    {
        distance = 0;
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return false;
        // Where the line crosses the object's plane, however that is turned and stretched.
        var origin = Vector3.Transform(ray.Origin, toLocal);
        var along = Vector3.TransformNormal(ray.Direction, toLocal);
        if (along.Z == 0)
            return false;
        distance = -origin.Z / along.Z;
        var at = origin + along * distance;
        return Contains(new Vector2(at.X, at.Y) - Offset);
    }

    internal override void CameAlive() => PhysicsModule.Current.Colliders2D.Add(this);

    internal override void WentDormant() => PhysicsModule.Current.Colliders2D.Remove(this);

    /// <summary>Whether the shape holds a point, counted from its own middle.</summary>
    private protected abstract bool Contains(Vector2 point);
}
