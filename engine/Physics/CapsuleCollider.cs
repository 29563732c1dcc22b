using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A rod with round ends, standing upright unless told otherwise: the shape of a body.</summary>
public sealed class CapsuleCollider : Collider
{
    private Vector3 _centre;
    private float _radius = 0.5f;
    private float _height = 2;
    private CapsuleAxis _axis = CapsuleAxis.Y;

    public Vector3 Centre
    {
        get => _centre;
        set
        {
            _centre = value;
            Reshape();
        }
    }

    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            Reshape();
        }
    }

    /// <summary>From tip to tip.</summary>
    public float Height
    {
        get => _height;
        set
        {
            _height = value;
            Reshape();
        }
    }

    public CapsuleAxis Axis
    {
        get => _axis;
        set
        {
            _axis = value;
            Reshape();
        }
    }

    private protected override RoundedBox Measure(Transform place)
    {
        var scale = Vector3.Abs(place.Scale);
        var (along, length, width) = _axis switch
        {
            CapsuleAxis.X => (place.Right, scale.X, MathF.Max(scale.Y, scale.Z)),
            CapsuleAxis.Z => (place.Forward, scale.Z, MathF.Max(scale.X, scale.Y)),
            _ => (place.Up, scale.Y, MathF.Max(scale.X, scale.Z)),
        };
        var radius = MathF.Abs(_radius) * width;
        var rod = MathF.Max(0, MathF.Abs(_height) * length / 2 - radius);
        return new RoundedBox(place.PointToWorld(_centre), default, along * rod, default, radius);
    }
}
