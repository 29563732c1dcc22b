using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Numerics;
using System.Text;
using GameEngine;
using Tech.General;

namespace Tech.Engine.Splines;

/// <summary>A path of Bézier curves, or of points baked from them. Not used at present: no area has such a path.</summary>
public sealed class BezierSpline
{
    private const float BakedStep = 0.005f;

    /// <summary>The number of points from 0 to 1, both included.</summary>
    private const int BakedPoints = 201;

    private readonly List<CubicBezierCurve> _bezierCurves = [];
    private readonly Transform? _transform;
    private SplineDataPoint[]? _bakedData;
    private float _bakedSplineLength;

    /// <summary>Whether to use the baked points, if there are any.</summary>
    public bool _UseBakedData = true;

    public BezierSpline(Transform? transform) => _transform = transform;

    /// <summary>Not used at present.</summary>
    public BezierSpline(SplineDataPoint[] bakedData, float bakedLength)
    {
        _bakedData = bakedData;
        _bakedSplineLength = bakedLength;
    }

    public int CurveCount => _bezierCurves.Count;

    public bool HasBakedData => _bakedData != null;

    private bool IsBaked => _UseBakedData && HasBakedData;

    public static BezierSpline LoadFromText(string[] lines, int startIndex, Transform? transform, out int numLinesSkipped)
    {
        var index = startIndex;
        var length = SplineText.Number(NextLine());
        var points = new SplineDataPoint[SplineText.Count(NextLine())];
        for (var i = 0; i < points.Length; i++)
        {
            var position = SplineText.Vector(NextLine());
            var binormal = SplineText.Vector(NextLine());
            var normal = SplineText.Vector(NextLine());
            var tangent = SplineText.Vector(NextLine());
            points[i] = new SplineDataPoint(position, binormal, normal, tangent);
        }

        var spline = new BezierSpline(transform) { _bakedData = points, _bakedSplineLength = length };
        var curves = SplineText.Count(NextLine());
        for (var i = 0; i < curves; i++)
        {
            spline._bezierCurves.Add(CubicBezierCurve.LoadFromText(lines, index, transform, out var skipped));
            index += skipped;
        }

        numLinesSkipped = index - startIndex;
        return spline;

        string NextLine() => lines[index++];
    }

    /// <summary>Samples the curves into points, so that the path can be stored and followed without them.</summary>
    public void Bake()
    {
        _bakedData = new SplineDataPoint[BakedPoints];
        var index = 0;
        // Because of rounding, the last time is slightly less than 1, so the loop samples exactly as many points as there are.
        for (var time = 0f; time <= 1; time += BakedStep)
            _bakedData[index++] = GetRawDataPoint(time);
        _bakedSplineLength = CalculateLength();
    }

    public float CalculateLength() => _bezierCurves.Sum(static curve => curve.Length);

    public float GetLength() => IsBaked ? _bakedSplineLength : CalculateLength();

    /// <summary>Evaluates the curves directly, giving each an equal share of the time.</summary>
    public SplineDataPoint GetRawDataPoint(float time)
    {
        if (time == 1)
            return _bezierCurves[^1].GetDataPoint(1);
        var curveTime = time * CurveCount;
        return _bezierCurves[(int)curveTime].GetDataPoint(curveTime - MathF.Floor(curveTime));
    }

    public SplineDataPoint GetBakedDataPoint(float time)
    {
        Assert.NotNull(_bakedData, "Spline does not have baked data!");
        // The scale is the number of points, not of the steps between them, so the path ends one step early. Recorded paths would expect this.
        var pointTime = _bakedData.Length * time;
        var index = (int)pointTime;
        return index + 1 < _bakedData.Length ? _bakedData[index].Lerp(_bakedData[index + 1], pointTime - index) : _bakedData[^1];
    }

    /// <summary>Not used at present.</summary>
    public SplineDataPoint GetDataPoint(float time) => IsBaked ? GetBakedDataPoint(time) : GetRawDataPoint(time);

    /// <summary>Returns the point at a fraction of the length, treating baked points as evenly spaced.</summary>
    public SplineDataPoint GetUniformDataPoint(float time)
    {
        if (IsBaked)
            return GetBakedDataPoint(time);
        var local = GetUniformTime(time, out var index);
        return _bezierCurves[index].GetDataPoint(local);
    }

    /// <summary>
    /// Returns the curve at a fraction of the length, and the time within that curve. With baked points in use, it returns index 0 and the fraction itself.
    /// </summary>
    public float GetUniformTime(float time, out int index)
    {
        index = 0;
        if (IsBaked)
            return time;
        var rest = CalculateLength() * time;
        while (index < CurveCount - 1 && _bezierCurves[index].Length <= rest)
        {
            rest -= _bezierCurves[index].Length;
            index++;
        }

        return _bezierCurves[index].GetTimeForLength(rest);
    }

    /// <summary>Finds the time at which the spline is nearest to a position.</summary>
    /// <param name="position">The position to approach.</param>
    /// <param name="numIterations">The number of refinement passes, each of which halves the step.</param>
    /// <param name="startingSeparation">The initial step size.</param>
    /// <param name="startingTime">The time at which to start searching.</param>
    /// <param name="searchRange">The length of the interval to search, which begins at the starting time.</param>
    public float FindTime(Vector3 position, int numIterations, float startingSeparation, float startingTime = 0, float searchRange = 1)
    {
        var from = Math.Clamp(startingTime, 0, 1);
        var to = Math.Clamp(from + searchRange, 0, 1);
        var step = startingSeparation;
        var best = 0f;
        var nearest = float.PositiveInfinity;
        for (var i = 0; i < numIterations; i++)
        {
            for (var time = from; time < to; time += step)
            {
                var distance = Vector3.DistanceSquared(GetUniformDataPoint(time).Position, position);
                if (distance >= nearest)
                    continue;
                nearest = distance;
                best = time;
            }

            from = Math.Clamp(best - step, 0, 1);
            to = Math.Clamp(best + step, 0, 1);
            step /= 2;
        }

        return best;
    }

    /// <summary>Adds a curve to either end of the path. The caller must then measure it with <see cref="CubicBezierCurve.UpdateLengths"/>.</summary>
    public CubicBezierCurve AddCurve(bool addToEnd)
    {
        var curve = new CubicBezierCurve(_transform, CurveCount == 0 ? FirstCurve() : NextCurve(addToEnd));
        _bezierCurves.Insert(addToEnd ? CurveCount : 0, curve);
        return curve;
    }

    public string GenerateText()
    {
        var text = new StringBuilder().Write("Length", _bakedSplineLength).Write("DataPoints", _bakedData?.Length ?? 0);
        foreach (var point in _bakedData ?? [])
        {
            text.Write("position", point.Position).Write("binormal", point.Binormal)
                .Write("normal", point.Normal).Write("tangent", point.Tangent);
        }

        text.Write("Curves", CurveCount);
        _bezierCurves.ForEach(curve => curve.GenerateText(text));
        return text.ToString(0, text.Length - SplineText.LineBreak.Length);
    }

    /// <summary>Writes source code that builds the baked spline again.</summary>
    public void GenerateCode(CodeFileWriter writer, string fieldName)
    {
        const string Space = "Tech.Engine.Splines.";
        Assert.NotNull(_bakedData, "Spline does not have baked data!");
        var data = $"_{fieldName.Split('.')[0]}BakedData";
        writer.WriteLine($"{Space}SplineDataPoint[] {data} = new {Space}SplineDataPoint[{_bakedData.Length}]");
        writer.WriteOpeningBrace();
        foreach (var point in _bakedData)
            writer.WriteLine($"new {Space}SplineDataPoint({Code(point.Position)}, {Code(point.Binormal)}, {Code(point.Normal)}, {Code(point.Tangent)}),");
        writer.WriteClosingBrace(";");
        writer.WriteLine(FormattableString.Invariant($"{fieldName} = new {Space}BezierSpline({data}, {_bakedSplineLength:G7}f);"));
    }

    private static string Code(Vector3 vector) =>
        string.Create(CultureInfo.InvariantCulture, $"new System.Numerics.Vector3({vector.X:G7}f, {vector.Y:G7}f, {vector.Z:G7}f)");

    private Vector3[] FirstCurve()
    {
        var position = _transform!.Position;
        var forward = _transform.Forward;
        return [position - 2 * forward, position - forward, position, position + forward];
    }

    private Vector3[] NextCurve(bool atEnd)
    {
        var points = (atEnd ? _bezierCurves[^1] : _bezierCurves[0]).ControlPoints;
        var (joint, before) = atEnd ? (points[3], points[2]) : (points[0], points[1]);
        var handle = joint - before;
        var direction = Vector3.Normalize(handle);
        Vector3[] curve = [joint, joint + handle, joint + handle + direction, joint + handle + 2 * direction];
        if (!atEnd)
            Array.Reverse(curve);
        return curve;
    }
}
