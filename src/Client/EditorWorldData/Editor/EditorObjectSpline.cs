using System;
using System.Collections.Generic;
using System.Numerics;
using Tech.Engine.Splines;

namespace Client.EditorWorldData;

/// <summary>Places a path of Bézier curves. It is saved only once it has been baked. Not used at present.</summary>
public sealed class EditorObjectSpline : EditorObject
{
    /// <summary>The control point that an editor has selected. Not used at present.</summary>
    public EditorSplineControlPoint? ActiveControlPoint;

    public BezierSpline? Spline { get; set; }

    /// <summary>The control points: four for each curve, in the order of the curves.</summary>
    public List<EditorSplineControlPoint> ControlPoints { get; set; } = [];

    public override Type GetRuntimeType() => typeof(RuntimeObjectSpline);

    /// <summary>Starts a new spline with one curve. Not used at present.</summary>
    public void Initialise()
    {
        Spline = new BezierSpline(Transform);
        AddCurve(addToEnd: true);
    }

    /// <summary>Adds a curve and its control points to either end. Not used at present.</summary>
    public void AddCurve(bool addToEnd)
    {
        var curve = Spline!.AddCurve(addToEnd);
        var points = curve.ControlPoints;
        var firstIndex = addToEnd ? ControlPoints.Count : 0;
        for (var i = 0; i < points.Length; i++)
        {
            var isAnchor = i == 0 || i == points.Length - 1;
            var type = isAnchor ? EditorSplineControlPoint.ControlPointType.Anchor : EditorSplineControlPoint.ControlPointType.Constrained;
            ControlPoints.Insert(firstIndex + i, new EditorSplineControlPoint(points[i], firstIndex + i, this, type));
        }

        for (var i = firstIndex + points.Length; i < ControlPoints.Count; i++)
            ControlPoints[i] = ControlPoints[i].WithIndex(i);
        ActiveControlPoint ??= ControlPoints[0];
        curve.UpdateLengths();
    }

    /// <summary>Not used at present.</summary>
    public void Bake() => Spline!.Bake();

    /// <summary>Does nothing. Not used at present.</summary>
    public void OnControlPointMoved(int index, Vector3 point)
    {
    }
}
