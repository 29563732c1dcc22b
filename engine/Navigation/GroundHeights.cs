using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Measures the height of the ground by casting rays down onto its colliders.</summary>
internal sealed class GroundHeights
{
    /// <summary>The maximum height of walls that agents can step over, in metres.</summary>
    private const float MaxStepMetres = 0.1f;

    /// <summary>The minimum height above the ground of walls that agents can walk under, in metres.</summary>
    private const float HeadRoomMetres = 1.8f;

    /// <summary>The height above the highest collider at which rays start, in metres.</summary>
    private const float RayMarginMetres = 1;

    private readonly List<Collider> _colliders;
    private readonly float _defaultHeight;
    private readonly float _rayStartHeight;

    public GroundHeights(List<Collider> colliders, float defaultHeight)
    {
        _colliders = colliders;
        _defaultHeight = defaultHeight;
        _rayStartHeight = defaultHeight;
        foreach (var collider in colliders)
            _rayStartHeight = MathF.Max(_rayStartHeight, collider.Bounds.Max.Y + RayMarginMetres);
    }

    public bool IsFlat => _colliders.Count == 0;

    public float HeightAt(Vector2 point)
    {
        var ray = new Ray(new Vector3(point.X, _rayStartHeight, point.Y), -Vector3.UnitY);
        var boxProbe = new BoxProbe(ray.Origin, ray.Direction);
        var range = float.PositiveInfinity;
        foreach (var collider in _colliders)
        {
            if (collider.Exists() && boxProbe.Intersects(collider.Bounds, range) && collider.Cast(ray, range, out var hit))
                range = hit.Distance;
        }

        return range < float.PositiveInfinity ? _rayStartHeight - range : _defaultHeight;
    }

    /// <summary>Whether agents can neither step over a wall nor walk under it.</summary>
    public bool BlocksWay(Collider wall)
    {
        var ground = HeightAt(GroundOutline.Flat(wall.Bounds.Centre));
        return wall.Bounds.Max.Y > ground + MaxStepMetres && wall.Bounds.Min.Y < ground + HeadRoomMetres;
    }
}
