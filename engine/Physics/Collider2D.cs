using System.Numerics;

namespace GameEngine;

/// <summary>The base class of 2D colliders, which lie in their object's x-y plane.</summary>
public abstract class Collider2D : Component
{
    private readonly Outline2D _outline = new();
    private Vector2[]? _corners;
    private long _transformVersion;

    /// <summary>Whether the collider reports overlaps instead of collisions.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The local position of the shape's centre.</summary>
    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>The shape's current outline in world space.</summary>
    internal Outline2D Outline
    {
        get
        {
            var version = Transform.ChangeNumber;
            if (_corners != null && version == _transformVersion)
                return _outline;
            _transformVersion = version;
            _outline.Update(_corners ??= ComputeCorners(), Offset, Transform.ToWorld);
            return _outline;
        }
    }

    /// <summary>Whether the infinite line through a ray crosses the collider.</summary>
    /// <param name="distance">The distance from the ray's origin, which is negative behind it.</param>
    internal bool IntersectsLine(in Ray ray, out float distance)
    {
        distance = 0;
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return false;
        var localRay = ray.Transformed(toLocal);
        if (localRay.Direction.Z == 0)
            return false;
        distance = -localRay.Origin.Z / localRay.Direction.Z;
        return Contains(localRay.PointAt(distance).AsVector2() - Offset);
    }

    internal override void OnActivated() => PhysicsModule.Current.Colliders2D.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Colliders2D.Remove(this);

    /// <summary>Whether the shape contains a point, relative to its centre.</summary>
    private protected abstract bool Contains(Vector2 point);

    /// <summary>Returns the corners in order around the shape, relative to its centre.</summary>
    private protected abstract Vector2[] ComputeCorners();

    /// <summary>Changes a setting, and marks the corners to be computed again.</summary>
    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        _corners = null;
    }
}
