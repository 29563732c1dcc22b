using System.Numerics;

namespace GameEngine;

/// <summary>The base class of 2D colliders, which lie in their object's x-y plane.</summary>
public abstract class Collider2D : Component
{
    private readonly Outline2D _outline = new();
    private Vector2[]? _corners;
    private long _seenChange;

    /// <summary>Whether the shape reports which others touch it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Where the shape's middle lies on the object.</summary>
    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>The shape as it stands in the world now.</summary>
    internal Outline2D Outline
    {
        get
        {
            var change = Transform.ChangeNumber;
            if (_corners != null && change == _seenChange)
                return _outline;
            _seenChange = change;
            _outline.Place(_corners ??= MakeCorners(), Offset, Transform.ToWorld);
            return _outline;
        }
    }

    /// <summary>Whether the shape lies under a point of the world, seen along z.</summary>
    public bool IsUnder(Vector2 point) => IsUnder(point, out _);

    internal bool IsUnder(Vector2 point, out float depth) => IntersectsLine(new Ray(new Vector3(point, 0), Vector3.UnitZ), out depth);

    /// <summary>Whether the line of a ray crosses the shape, and how far along.</summary>
    internal bool IntersectsLine(in Ray ray, out float distance)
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

    internal override void OnActivated() => PhysicsModule.Current.Colliders2D.Add(this);

    internal override void OnDeactivated() => PhysicsModule.Current.Colliders2D.Remove(this);

    /// <summary>Whether the shape holds a point, counted from its own middle.</summary>
    private protected abstract bool Contains(Vector2 point);

    /// <summary>The corners in order around the shape, counted from its own middle.</summary>
    private protected abstract Vector2[] MakeCorners();

    /// <summary>Changes a size, and has the corners made anew.</summary>
    private protected void Set<T>(ref T field, T value)
    {
        field = value;
        _corners = null;
    }
}
