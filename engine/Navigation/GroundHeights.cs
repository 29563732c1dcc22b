using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Samples the ground's height by casting rays down onto its colliders.</summary>
internal sealed class GroundHeights
{
    /// <summary>Walls that end below this are stepped over.</summary>
    private const float StepHeight = 0.1f;

    /// <summary>Walls that begin above this are walked under.</summary>
    private const float HeadRoom = 1.8f;

    private readonly List<Collider> _colliders;
    private readonly float _level;
    private readonly float _top;

    public GroundHeights(List<Collider> colliders, float level)
    {
        _colliders = colliders;
        _level = level;
        _top = level;
        foreach (var collider in colliders)
            _top = MathF.Max(_top, collider.Bounds.Max.Y + 1);
    }

    public bool IsFlat => _colliders.Count == 0;

    public float At(Vector2 place)
    {
        var ray = new Ray(new Vector3(place.X, _top, place.Y), -Vector3.UnitY);
        var probe = new BoxProbe(ray.Origin, ray.Direction);
        var range = float.PositiveInfinity;
        foreach (var collider in _colliders)
        {
            if (collider.Exists() && probe.Intersects(collider.Bounds, range) && collider.Cast(ray, range, out var hit))
                range = hit.Distance;
        }

        return range < float.PositiveInfinity ? _top - range : _level;
    }

    public bool IsInTheWay(Collider wall)
    {
        var ground = At(GroundOutline.Flat(wall.Bounds.Centre));
        return wall.Bounds.Max.Y > ground + StepHeight && wall.Bounds.Min.Y < ground + HeadRoom;
    }
}
