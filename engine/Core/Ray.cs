using System.Numerics;

namespace GameEngine;

/// <summary>A ray with an origin and a direction, which can have any length.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 PointAt(float distance) => Origin + Direction * distance;

    /// <summary>Returns the transformed ray. Its direction is not normalised, so that distances along the ray stay the same.</summary>
    public Ray Transformed(in Matrix4x4 matrix) => new(Vector3.Transform(Origin, matrix), Vector3.TransformNormal(Direction, matrix));
}
