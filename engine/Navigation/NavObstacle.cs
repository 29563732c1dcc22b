using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Something that stands on the walkable ground and is walked round.</summary>
public sealed class NavObstacle : Component
{
    private const float RestSeconds = 0.5f;

    private long _seenChange = -1;
    private double _movedAt = double.NegativeInfinity;
    private NavObstacleShape _shape;
    private Vector3 _centre;
    private Vector3 _size = Vector3.One;
    private float _radius = 0.5f;

    public NavObstacleShape Shape
    {
        get => _shape;
        set
        {
            _shape = value;
            _seenChange = -1;
        }
    }

    public Vector3 Centre
    {
        get => _centre;
        set
        {
            _centre = value;
            _seenChange = -1;
        }
    }

    /// <summary>Of a box.</summary>
    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            _seenChange = -1;
        }
    }

    /// <summary>Of a capsule.</summary>
    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            _seenChange = -1;
        }
    }

    /// <summary>Of a capsule, from tip to tip.</summary>
    public float Height { get; set; } = 2;

    /// <summary>Whether the obstacle closes the ground below it, so that paths lead round it.</summary>
    public bool Carves { get; set; }

    /// <summary>Whether it does so only while it stands still.</summary>
    public bool CarvesOnlyAtRest { get; set; } = true;

    /// <summary>What is closed at the moment, or null; a new array after each change.</summary>
    internal Vector2[]? Outline { get; private set; }

    internal override void CameAlive() => NavigationModule.Current.Obstacles.Add(this);

    internal override void WentDormant()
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
            if (Outline != null)
                _movedAt = Clock.Game;
            _seenChange = change;
            Outline = null;
        }

        if (!Carves || (CarvesOnlyAtRest && Clock.Game < _movedAt + RestSeconds))
            Outline = null;
        else
            Outline ??= Measure();
    }

    private Vector2[] Measure()
    {
        var place = Transform;
        var centre = GroundOutline.Flat(place.PointToWorld(_centre));
        var scale = Vector3.Abs(place.Scale);
        if (_shape == NavObstacleShape.Capsule)
            return GroundOutline.Of(centre, MathF.Abs(_radius) * MathF.Max(scale.X, scale.Z) + GroundShapes.Margin);
        var half = Vector3.Abs(_size) * scale / 2 + new Vector3(GroundShapes.Margin);
        return GroundOutline.Of(centre, 0, GroundOutline.Flat(place.Right * half.X), GroundOutline.Flat(place.Forward * half.Z));
    }
}
