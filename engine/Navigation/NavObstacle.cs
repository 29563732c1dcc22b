using System;
using System.Numerics;

namespace GameEngine;

/// <summary>An obstacle that agents walk around.</summary>
public sealed class NavObstacle : Component
{
    private const float RestSeconds = 0.5f;

    /// <summary>How far an obstacle must move, in metres, before its hole moves with it.</summary>
    private const float Tolerance = 0.001f;

    private long _seenChange = -1;
    private double _movedAt = double.NegativeInfinity;
    private Footprint _measured;
    private Vector2[]? _outline;

    public NavObstacleShape Shape { get; set => Set(ref field, value); }

    public Vector3 Centre { get; set => Set(ref field, value); }

    /// <summary>The size, if the shape is a box.</summary>
    public Vector3 Size { get; set => Set(ref field, value); } = Vector3.One;

    /// <summary>The radius, if the shape is a capsule.</summary>
    public float Radius { get; set => Set(ref field, value); } = 0.5f;

    /// <summary>The height from tip to tip, if the shape is a capsule.</summary>
    public float Height { get; set; } = 2;

    /// <summary>Whether the obstacle carves a hole in the navmesh.</summary>
    public bool Carves { get; set; }

    /// <summary>Whether it carves only while it is stationary.</summary>
    public bool CarvesOnlyAtRest { get; set; } = true;

    /// <summary>The outline that is currently carved, or null. Each change creates a new array.</summary>
    internal Vector2[]? Outline { get; private set; }

    internal override void OnActivated() => NavigationModule.Current.Obstacles.Add(this);

    internal override void OnDeactivated()
    {
        NavigationModule.Current.Remove(this);
        Outline = null;
        _seenChange = -1;
        _movedAt = double.NegativeInfinity;
    }

    /// <summary>Brings the outline up to date.</summary>
    internal void Refresh()
    {
        var change = Transform.ChangeNumber;
        if (change != _seenChange)
        {
            // An obstacle that is new, or has only changed size, counts as stationary.
            if (_seenChange >= 0)
                _movedAt = Clock.Game;
            _seenChange = change;
            Outline = null;
        }

        if (!Carves || (CarvesOnlyAtRest && Clock.Game < _movedAt + RestSeconds))
            Outline = null;
        else
            Outline ??= Measure();
    }

    private void Set<T>(ref T field, T value)
    {
        field = value;
        _seenChange = -1;
    }

    /// <summary>Returns the last outline again if the obstacle has only turned on the spot, because carving a new one is expensive.</summary>
    private Vector2[] Measure()
    {
        var footprint = FootprintNow();
        if (_outline != null && footprint.IsNear(_measured))
            return _outline;
        _measured = footprint;
        return _outline = GroundOutline.Of(footprint.Centre, footprint.Radius, footprint.Right, footprint.Forward);
    }

    private Footprint FootprintNow()
    {
        var place = Transform;
        var centre = GroundOutline.Flat(place.PointToWorld(Centre));
        var scale = Vector3.Abs(place.Scale);
        if (Shape == NavObstacleShape.Capsule)
            return new Footprint(centre, MathF.Abs(Radius) * MathF.Max(scale.X, scale.Z) + GroundPolygons.Margin, default, default);
        var half = Vector3.Abs(Size) * scale / 2 + new Vector3(GroundPolygons.Margin);
        return new Footprint(centre, 0, GroundOutline.Flat(place.Right * half.X), GroundOutline.Flat(place.Forward * half.Z));
    }

    /// <param name="Centre">The middle.</param>
    /// <param name="Radius">The radius of a capsule; 0 for a box.</param>
    /// <param name="Right">The half-extent vector of a box to its right; zero for a capsule.</param>
    /// <param name="Forward">The half-extent vector of a box to its front; zero for a capsule.</param>
    private readonly record struct Footprint(Vector2 Centre, float Radius, Vector2 Right, Vector2 Forward)
    {
        public bool IsNear(in Footprint other) =>
            Vector2.Distance(Centre, other.Centre) < Tolerance && MathF.Abs(Radius - other.Radius) < Tolerance
            && Vector2.Distance(Right, other.Right) < Tolerance && Vector2.Distance(Forward, other.Forward) < Tolerance;
    }
}
