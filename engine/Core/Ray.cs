using System.Numerics;

namespace GameEngine;

/// <summary>A straight line that begins somewhere and goes on for ever; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 PointAt(float distance) => Origin + Direction * distance;
}
