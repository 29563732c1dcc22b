using System;
using System.Numerics;

namespace GameEngine;

/// <summary>An obstacle that agents walk around.</summary>
public sealed class NavObstacle : Component
{
    /// <summary>The time without movement after which an obstacle counts as stationary.</summary>
    private const float StationarySeconds = 0.5f;

    /// <summary>The distance in metres that an obstacle must move before its hole moves with it.</summary>
    private const float MinMovementMetres = 0.001f;

    private long _transformVersion = -1;
    private double _movedAt = double.NegativeInfinity;
    private Footprint _carvedFootprint;
    private Vector2[]? _carvedOutline;

    public NavObstacleShape Shape { get; set => Set(ref field, value); }

    public Vector3 Centre { get; set => Set(ref field, value); }

    /// <summary>The size, if the shape is a box.</summary>
    public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;

    /// <summary>The radius, if the shape is a capsule.</summary>
    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    /// <summary>The height from tip to tip, if the shape is a capsule. It has no effect, because obstacles block the ground at any height.</summary>
    public float Height { get; set; } = 2;

    /// <summary>Whether the obstacle carves a hole in the navmesh.</summary>
    public bool Carves { get; set; }

    /// <summary>Whether the obstacle carves only while it is stationary.</summary>
    public bool CarvesOnlyAtRest { get; set; } = true;

    /// <summary>The outline that is currently carved, or null. Each change creates a new array.</summary>
    internal Vector2[]? Outline { get; private set; }

    /// <summary>The smallest circle around the obstacle on the ground.</summary>
    internal (Vector2 Centre, float Radius) BoundingCircle
    {
        get
        {
            var footprint = ComputeFootprint(margin: 0);
            return (footprint.Centre, footprint.Radius + (footprint.Right + footprint.Forward).Length());
        }
    }

    internal override void OnActivated() => NavigationModule.Current.Obstacles.Add(this);

    internal override void OnDeactivated()
    {
        NavigationModule.Current.RemoveObstacle(this);
        Outline = null;
        _transformVersion = -1;
        _movedAt = double.NegativeInfinity;
    }

    /// <summary>Updates <see cref="Outline"/>.</summary>
    internal void Refresh()
    {
        var version = Transform.ChangeNumber;
        if (version != _transformVersion)
        {
            // A new or resized obstacle counts as stationary.
            if (_transformVersion >= 0)
                _movedAt = Clock.Game;
            _transformVersion = version;
            Outline = null;
        }

        if (!Carves || (CarvesOnlyAtRest && Clock.Game < _movedAt + StationarySeconds))
            Outline = null;
        else
            Outline ??= CarvedOutline();
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        _transformVersion = -1;
    }

    /// <summary>Returns the outline to carve. It is the previous one if the obstacle has hardly moved, because carving a new one is expensive.</summary>
    private Vector2[] CarvedOutline()
    {
        var footprint = ComputeFootprint(GroundPolygons.MarginMetres);
        if (_carvedOutline != null && footprint.IsCloseTo(_carvedFootprint))
            return _carvedOutline;
        _carvedFootprint = footprint;
        _carvedOutline = GroundOutline.Of(footprint.Centre, footprint.Radius, footprint.Right, footprint.Forward);
        return _carvedOutline;
    }

    private Footprint ComputeFootprint(float margin)
    {
        var transform = Transform;
        var centre = GroundOutline.Flat(transform.PointToWorld(Centre));
        var scale = Vector3.Abs(transform.Scale);
        if (Shape == NavObstacleShape.Capsule)
            return new Footprint(centre, MathF.Abs(Radius) * MathF.Max(scale.X, scale.Z) + margin, default, default);
        var half = Vector3.Abs(Size) * scale / 2 + new Vector3(margin);
        return new Footprint(centre, 0, GroundOutline.Flat(transform.Right * half.X), GroundOutline.Flat(transform.Forward * half.Z));
    }

    /// <summary>The obstacle's shape in the x-z plane.</summary>
    /// <param name="Radius">The radius of a capsule; 0 for a box.</param>
    /// <param name="Right">The half-extent vector of a box along its x axis; zero for a capsule.</param>
    /// <param name="Forward">The half-extent vector of a box along its z axis; zero for a capsule.</param>
    private readonly record struct Footprint(Vector2 Centre, float Radius, Vector2 Right, Vector2 Forward)
    {
        public bool IsCloseTo(in Footprint other) =>
            Vector2.Distance(Centre, other.Centre) < MinMovementMetres && MathF.Abs(Radius - other.Radius) < MinMovementMetres
            && Vector2.Distance(Right, other.Right) < MinMovementMetres && Vector2.Distance(Forward, other.Forward) < MinMovementMetres;
    }
}
