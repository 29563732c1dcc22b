using System;
using System.Numerics;

namespace GameEngine;

/// <summary>A ball. It stays round below stretched parents: the longest side counts.</summary>
public sealed class SphereCollider : Collider
{
    private Vector3 _centre;
    private float _radius = 0.5f;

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

    private protected override RoundedBox Measure(Transform place)
    {
        var scale = Vector3.Abs(place.Scale);
        var widest = MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return new RoundedBox(place.PointToWorld(_centre), default, default, default, MathF.Abs(_radius) * widest);
    }
}
