using Jitter2.Collision;

namespace GameEngine;

/// <summary>The base class of 3D colliders, which detect rays, pointer presses and overlaps.</summary>
public abstract class Collider : Component
{
    private long _transformVersion = -1;
    private RoundedBox _shape;
    private Bounds _bounds;

    /// <summary>Whether the collider reports overlaps instead of collisions. Rays still hit it, but the navmesh ignores it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The collider's current axis-aligned bounds in world space.</summary>
    public Bounds Bounds
    {
        get
        {
            Refresh();
            return _bounds;
        }
    }

    /// <summary>The collider's current convex shape in world space.</summary>
    internal ref readonly RoundedBox Shape
    {
        get
        {
            Refresh();
            return ref _shape;
        }
    }

    /// <summary>Tests a ray against this collider only, ignoring all others.</summary>
    public bool RayCast(Ray ray, out RayHit hit, float range = float.PositiveInfinity)
    {
        hit = default;
        return IsLive && Physics.TryNormalize(ref ray, range) && Cast(ray, range, out hit);
    }

    /// <summary>Tests a normalised ray against the shape. A ray that starts inside does not hit it.</summary>
    internal virtual bool Cast(in Ray ray, float range, out RayHit hit)
    {
        hit = default;
        if (!NarrowPhase.RayCast(Shape, ray.Origin, ray.Direction, out var distance, out var normal) || distance <= 0 || distance > range)
            return false;
        hit = new RayHit(ray.PointAt(distance), normal, distance, this);
        return true;
    }

    internal override void OnActivated() => PhysicsModule.Current.Colliders.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Colliders.Remove(this);

    /// <summary>Computes the world-space shape from the object's transform.</summary>
    private protected abstract RoundedBox ComputeShape(Transform transform);

    /// <summary>Changes a setting, and marks the shape to be computed again.</summary>
    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        _transformVersion = -1;
    }

    private void Refresh()
    {
        var version = Transform.ChangeNumber;
        if (version == _transformVersion)
            return;
        _transformVersion = version;
        _shape = ComputeShape(Transform);
        _bounds = _shape.Bounds;
    }
}
