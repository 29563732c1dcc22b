using System;
using System.Numerics;
using System.Text;
using GameEngine;
using Tech.General;

namespace Tech.Engine.Splines;

/// <summary>A cubic Bézier curve of a <see cref="BezierSpline"/>. Only <see cref="Interpolate"/> is used at present.</summary>
public sealed class CubicBezierCurve
{
    /// <summary>The number of lines in a curve's text form.</summary>
    private const int Lines = 5;

    private const int Samples = 100;
    private const float SampleStep = 1f / Samples;

    private readonly Vector3[] _controlPoints;
    private readonly Transform? _transform;
    private float[]? _cachedArcLengths;

    /// <param name="transform">Supplies the curve's up direction.</param>
    /// <param name="controlPoints">The four control points, in world space.</param>
    public CubicBezierCurve(Transform? transform, Vector3[] controlPoints)
    {
        Assert.True(controlPoints.Length == 4, "Cubic Bezier Curve must have 4 control points.");
        _transform = transform;
        _controlPoints = controlPoints;
    }

    /// <summary>The length that <see cref="UpdateLengths"/> measured, or that was stored with the curve.</summary>
    public float Length { get; set; }

    internal Vector3[] ControlPoints => _controlPoints;

    public static CubicBezierCurve LoadFromText(string[] lines, int startIndex, Transform? transform, out int numLinesSkipped)
    {
        var points = new Vector3[4];
        for (var i = 0; i < points.Length; i++)
            points[i] = SplineText.Vector(lines[startIndex + 1 + i]);
        numLinesSkipped = Lines;
        return new CubicBezierCurve(transform, points) { Length = SplineText.Number(lines[startIndex]) };
    }

    public Vector3 CalculatePoint(float t) => Interpolate(_controlPoints[0], _controlPoints[1], _controlPoints[2], _controlPoints[3], t);

    public Vector3 CalculateTangent(float t)
    {
        var u = 1 - t;
        var p = _controlPoints;
        return Vector3.Normalize(-u * u * p[0] + (3 * u * u - 2 * u) * p[1] + (2 * t - 3 * t * t) * p[2] + t * t * p[3]);
    }

    /// <param name="t">Not used, because the tangent is given.</param>
    public Vector3 CalculateBinormal(float t, Vector3 tangent) => Vector3.Normalize(Vector3.Cross(_transform?.Up ?? Vector3.UnitY, tangent));

    /// <summary>Not used at present.</summary>
    public Vector3 CalculateNormal(float t) => CalculateNormal(t, CalculateTangent(t));

    public Vector3 CalculateNormal(float t, Vector3 tangent) => Vector3.Cross(tangent, CalculateBinormal(t, tangent));

    /// <summary>Not used at present.</summary>
    public Quaternion CalculateOrientation(float t)
    {
        var tangent = CalculateTangent(t);
        return CalculateOrientation(t, tangent, CalculateNormal(t, tangent));
    }

    /// <param name="t">Not used, because the tangent and the normal are given.</param>
    public Quaternion CalculateOrientation(float t, Vector3 tangent, Vector3 normal) => Rotations.Looking(tangent, normal);

    public SplineDataPoint GetDataPoint(float t)
    {
        var tangent = CalculateTangent(t);
        var binormal = CalculateBinormal(t, tangent);
        return new SplineDataPoint(CalculatePoint(t), binormal, Vector3.Cross(tangent, binormal), tangent);
    }

    /// <summary>Measures the curve. Call this after its points have changed.</summary>
    public void UpdateLengths()
    {
        var lengths = _cachedArcLengths ??= new float[Samples];
        var length = 0f;
        var last = CalculatePoint(0);
        var index = 0;
        // In single precision the last of these steps falls just short of 0.99.
        for (var t = SampleStep; t < 0.99f; t += SampleStep)
            Measure(t);
        Measure(1);
        Length = length;

        void Measure(float t)
        {
            var next = CalculatePoint(t);
            length += Vector3.Distance(last, next);
            last = next;
            lengths[index++] = length;
        }
    }

    /// <summary>Returns approximately the time at which the curve reaches an arc length. Call <see cref="UpdateLengths"/> first.</summary>
    /// <remarks>The result is one sample step too early, so it is 0.99 for the whole length. Stored paths would expect this.</remarks>
    public float GetTimeForLength(float length)
    {
        var lengths = _cachedArcLengths ?? throw new InvalidOperationException("The curve has not been measured.");
        var nearest = 0;
        for (var i = 1; i < lengths.Length; i++)
        {
            if (MathF.Abs(lengths[i] - length) < MathF.Abs(lengths[nearest] - length))
                nearest = i;
        }

        if (nearest == 0)
            return float.Lerp(0, SampleStep, Math.Clamp(length / lengths[1], 0, 1));
        var before = nearest == lengths.Length - 1 || MathF.Abs(lengths[nearest - 1] - length) < MathF.Abs(lengths[nearest + 1] - length)
            ? nearest - 1
            : nearest;
        var fraction = (length - lengths[before]) / (lengths[before + 1] - lengths[before]);
        return (before + Math.Clamp(fraction, 0, 1)) * SampleStep;
    }

    /// <summary>Returns the time at a fraction of the curve's length. Not used at present.</summary>
    public float GetUniformTime(float t) => GetTimeForLength(Length * t);

    public void GenerateText(StringBuilder builder)
    {
        builder.Write("Length", Length);
        foreach (var point in _controlPoints)
            builder.Write("ControlPoint", point);
    }

    /// <summary>Returns the point of the curve with four control points at a time from 0 to 1.</summary>
    internal static Vector3 Interpolate(Vector3 start, Vector3 startHandle, Vector3 endHandle, Vector3 end, float t)
    {
        var u = 1 - t;
        return u * u * u * start + 3 * u * u * t * startHandle + 3 * u * t * t * endHandle + t * t * t * end;
    }
}
