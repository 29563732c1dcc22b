/*
 * Builds a curve widget from JSON and checks the shape of its line, the places of its children and
 * the colour that shows progress. Positions are turned into the widget's local space, where the
 * rectangle of 300 by 100 reaches from -150 to 150 and from -50 to 50. The curve's points
 * alternate between the bottom and the top edge.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Widgets;

public sealed class CurveCreatorTests : WidgetTest
{
    private readonly SceneObject _widget;

    /// <summary>
    /// With eleven dots and three points, dots 0, 5 and 10 fall exactly on the points.
    /// </summary>
    public CurveCreatorTests() => _widget = CreateWidget($$"""
        { "name": "Curve", "components": [
            { "type": "UiRect", "sizeDelta": [300, 100] },
            { "type": "LineRenderer" },
            { "type": "CurveCreator", "numPoints": 3, "smoothnessFactor": 0.6, "lineColor": "#FFFFFF", "secondaryLineColor": "#FF0000" } ],
          "children": [ { "name": "Content", "children": [ {{string.Join(", ", Enumerable.Repeat("""{ "name": "Dot" }""", 11))}} ] } ] }
        """);

    private CurveCreator Curve => _widget.Get<CurveCreator>()!;

    [Fact]
    public void CurveCreatorDrawsAWavyLineAndPlacesItsChildrenAlongIt()
    {
        var points = Curve.Bezier.Points.Select(point => _widget.Transform.PointToLocal(point.Position)).ToArray();
        AssertNear([new(-150, -50, 0), new(0, 50, 0), new(150, -50, 0)], points);
        var dots = _widget.Find("Content")!.Transform;
        AssertNear(points, [LocalPositionOf(dots.Child(0)), LocalPositionOf(dots.Child(5)), LocalPositionOf(dots.Child(10))]);
        // The line is almost level near its turning points, so this dot is lower than on a straight line.
        AssertNear([new(-117.1f, -39.6f, 0)], [LocalPositionOf(dots.Child(1))]);
        var line = _widget.Get<LineRenderer>()!.Points.Select(_widget.Transform.PointToLocal).ToArray();
        Assert.Equal(Curve.NumLineSegments, line.Length);
        AssertNear([points[0], points[2]], [line[0], line[^1]]);
        // The line is a row of samples that may miss the very top at 50, so a little less is
        // accepted.
        Assert.InRange(line.Max(static point => point.Y), 48f, 50.1f);

        Vector3 LocalPositionOf(Transform dot) => _widget.Transform.PointToLocal(dot.Position);
    }

    [Fact]
    public void CurveCreatorShowsProgressInItsSecondColour()
    {
        Curve.SetGradientPosition(0);
        Curve.DoLine(10, finishOffset: 0.1f, initialDelay: 0.5f, duration: 1);
        // Fetched once and read at each stage, so the progress has to change this same gradient
        // object.
        var colors = _widget.Get<LineRenderer>()!.Colors;
        Frames(20);
        // The initial delay of half a second is not over yet.
        Assert.Equal(0, colors.ColorKeys[0].Time);
        Frames(40);
        Assert.InRange(colors.ColorKeys[0].Time, 0.3f, 0.6f);
        Assert.Equal(Color.FromHex("#FF0000"), colors.At(0.2f));
        Assert.Equal(Color.White, colors.At(0.8f));
        Frames(40);
        // Dot 10 is the last one, so the second colour reaches the full length in spite of the
        // finish offset.
        Assert.Equal(1f, colors.ColorKeys[0].Time);
        Assert.Equal(Color.FromHex("#FF0000"), colors.At(0.5f));
    }

    private static void AssertNear(Vector3[] expected, Vector3[] actual)
    {
        // Zip stops at the shorter array, so callers pass arrays of equal length.
        foreach (var (expectedPoint, actualPoint) in expected.Zip(actual))
            Assert.True(Vector3.Distance(expectedPoint, actualPoint) < 0.1f, $"{actualPoint} instead of {expectedPoint}");
    }
}
