/*
 * Checks the geometry, length measurement, baking and text format of BezierSpline. The constructor
 * chains three curves into a straight line along z from -5 to 4, so expected values can be worked
 * out by hand: the length is 9, and each curve covers 3 units. Tests of the raw curves switch off
 * _UseBakedData first, while the others call Bake before they read baked points.
 */
using System.Numerics;
using GameEngine;
using Tech.Engine.Splines;
using Tests.Support;
using Xunit;

namespace Tests.Tweens;

public sealed class BezierSplineTests : EngineTest
{
    private readonly BezierSpline _spline;

    public BezierSplineTests()
    {
        _spline = new BezierSpline(new SceneObject().Transform);
        _spline.AddCurve(true).UpdateLengths();
        _spline.AddCurve(true).UpdateLengths();
        _spline.AddCurve(false).UpdateLengths();
    }

    [Fact]
    public void BezierSplineCurvesContinueWhereThePreviousOneEnds()
    {
        _spline._UseBakedData = false;
        Assert.Equal(new Vector3(0, 0, -5), _spline.GetRawDataPoint(0).Position);
        // Two thirds of the time is the end of the second curve: -5 + 2 * 3 = 1.
        AssertNear(new Vector3(0, 0, 1), _spline.GetRawDataPoint(2 / 3f).Position);
        Assert.Equal(new Vector3(0, 0, 4), _spline.GetRawDataPoint(1).Position);
        Assert.Equal(Vector3.UnitZ, _spline.GetRawDataPoint(0.4f).Tangent);
    }

    [Fact]
    public void BezierSplineMeasuresItsLength()
    {
        _spline._UseBakedData = false;
        Assert.Equal(9, _spline.GetLength(), 0.001f);
        // The tolerance allows for the lookup table, which returns the sample before the exact position.
        AssertNear(new Vector3(0, 0, -0.5f), _spline.GetUniformDataPoint(0.5f).Position, 0.05f);
    }

    [Fact]
    public void CubicBezierCurveFindsTheTimeOfALengthAlthoughItsSpeedChanges()
    {
        // It starts slowly, because its first three points coincide. The exact time is 0.5, but the result is always one sample step too early.
        var curve = new CubicBezierCurve(null, [default, default, default, Vector3.UnitZ]);
        curve.UpdateLengths();
        Assert.Equal(0.49f, curve.GetTimeForLength(0.125f), 0.005f);
    }

    [Fact]
    public void BakedBezierSplineIsRestoredFromItsText()
    {
        _spline.Bake();
        var text = _spline.GenerateText();
        var lines = text.Split("\r\n");
        var read = BezierSpline.LoadFromText(lines, 0, null, out var used);
        // The reader must report that it used up all lines, since a caller could find further data
        // behind the spline.
        Assert.Equal(lines.Length, used);
        Assert.Equal(3, read.CurveCount);
        Assert.True(read.HasBakedData);
        Assert.Equal(_spline.GetLength(), read.GetLength());
        Assert.Equal(text, read.GenerateText());
        foreach (var time in new[] { 0, 0.3f, 0.5f, 1 })
            AssertNear(_spline.GetDataPoint(time).Position, read.GetDataPoint(time).Position);
        Assert.Equal("DataPoints : 201", lines[1]);
    }

    [Fact]
    public void BezierSplineFindTimeGetsMoreExactWithMoreSteps()
    {
        _spline.Bake();
        // The target lies one unit beside the spline, at a right angle to it, so the nearest point
        // is still the one at 0.37.
        var target = _spline.GetBakedDataPoint(0.37f).Position + Vector3.UnitX;
        // One pass with a step of 0.1 can do no better than 0.4. Eight passes narrow it down to
        // 0.37.
        Assert.Equal(0.4f, _spline.FindTime(target, 1, 0.1f), 0.001f);
        Assert.Equal(0.37f, _spline.FindTime(target, 8, 0.1f), 0.002f);
    }
}
