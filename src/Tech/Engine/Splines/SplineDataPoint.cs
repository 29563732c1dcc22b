/*
 * Holds one read-only sample of a spline and blends it with another.
 */
using System.Numerics;

namespace Tech.Engine.Splines;

/// <summary>A position on a spline, with its three local axes. Not used at present.</summary>
public sealed class SplineDataPoint(Vector3 position, Vector3 binormal, Vector3 normal, Vector3 tangent)
{
    public Vector3 Position { get; } = position;

    public Vector3 Binormal { get; } = binormal;

    public Vector3 Normal { get; } = normal;

    public Vector3 Tangent { get; } = tangent;

    /// <summary>
    /// The axes are normalized again because a blend of two differing unit vectors is shorter than
    /// 1: halfway between perpendicular ones it is about 0.71.
    /// </summary>
    public SplineDataPoint Lerp(SplineDataPoint other, float factor) => new(
        Vector3.Lerp(Position, other.Position, factor),
        Vector3.Normalize(Vector3.Lerp(Binormal, other.Binormal, factor)),
        Vector3.Normalize(Vector3.Lerp(Normal, other.Normal, factor)),
        Vector3.Normalize(Vector3.Lerp(Tangent, other.Tangent, factor)));
}
