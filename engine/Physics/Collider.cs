using System.Numerics;
using Jitter2.Collision;

namespace GameEngine;

/// <summary>Base of the shapes by which rays, taps and other shapes find an object.</summary>
public abstract class Collider : Component
{
    private long _seenChange = -1;
    private RoundedBox _solid;
    private Bounds _bounds;

    /// <summary>Whether the collider reports overlaps instead of blocking. Rays still hit it.</summary>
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

    /// <summary>The convex shape in the world.</summary>
    internal ref readonly RoundedBox Shape
    {
        get
        {
            Refresh();
            return ref _solid;
        }
    }

    /// <summary>Whether a ray hits this collider, whatever stands in front of it.</summary>
    public bool RayCast(Ray ray, out RayHit hit, float range = float.PositiveInfinity)
    {
        hit = default;
        return IsLive && Physics.TryNormalize(ref ray, range) && Cast(ray, range, out hit);
    }

    /// <summary>Whether a point of the world lies inside the shape.</summary>
    public bool Contains(Vector3 point) => Bounds.Contains(point) && NarrowPhase.PointTest(Shape, point);

    /// <summary>A ray that starts inside the shape does not hit it.</summary>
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

    /// <summary>The shape in the world, as the object stands.</summary>
    private protected abstract RoundedBox ComputeShape(Transform place);

    /// <summary>Changes a size, and has the shape measured anew.</summary>
    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        _seenChange = -1;
    }

    private void Refresh()
    {
        var change = Transform.ChangeNumber;
        if (change == _seenChange)
            return;
        _seenChange = change;
        _solid = ComputeShape(Transform);
        _bounds = _solid.Bounds;
    }
}
