/*
 * Checks a curve widget with twelve children: the turning points of its line, the times of the
 * children along it, and the second colour that advances with DoLine. The widget is made anew for
 * each test, and its points are compared in local space.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Xunit;

namespace Tests.Widgets;

public sealed class CurveTests : WidgetTest
{
    private readonly SceneObject _thing;

    public CurveTests() => _thing = Make($$"""
        { "name": "Curve", "components": [
            { "type": "UiRect", "sizeDelta": [300, 100] },
            { "type": "LineRenderer" },
            { "type": "CurveCreator", "numPoints": 3, "lineColor": "#FFFFFF", "secondaryLineColor": "#FF0000" } ],
          "children": [ { "name": "Content", "children": [ {{string.Join(", ", Enumerable.Repeat("""{ "name": "Dot" }""", 12))}} ] } ] }
        """);

    private CurveCreator Curve => _thing.Get<CurveCreator>()!;

    [Fact]
    public void TheLineGoesUpAndDownAndCarriesItsChildren()
    {
        var places = Curve.Bezier.Points.Select(point => _thing.Transform.PointToLocal(point.Position)).ToArray();
        AssertNear([new(-150, -50, 0), new(0, 50, 0), new(150, -50, 0)], places);
        Assert.Equal(20, Curve.Times.Length);
        // The array of times is longer than the list of children; index 11 belongs to the last of
        // the twelve, at the end of the line.
        Assert.Equal(1f, Curve.Times[11]);
        var dots = _thing.Find("Content")!.Transform;
        // With twelve dots none falls on the middle point, so only the two ends are compared.
        AssertNear([places[0], places[2]], [Local(dots.Child(0)), Local(dots.Child(11))]);
        Assert.Equal(100, _thing.Get<LineRenderer>()!.Points.Length);

        Vector3 Local(Transform dot) => _thing.Transform.PointToLocal(dot.Position);
    }

    [Fact]
    public void TheSecondColourFollowsTheWayThatWasMade()
    {
        Curve.SetGradientPosition(0);
        Curve.DoLine(11, finishOffset: 0.1f, initialDelay: 0.5f, duration: 1);
        // The same gradient is read after each wait, so DoLine must update it in place.
        var colors = _thing.Get<LineRenderer>()!.Colors;
        Frames(20);
        Assert.Equal(0, colors.ColorKeys[0].Time);
        Frames(40);
        // The delay is over and the colour is on its way, at neither end.
        Assert.InRange(colors.ColorKeys[0].Time, 0.3f, 0.6f);
        Frames(40);
        Assert.Equal(1f, colors.ColorKeys[0].Time);
        Assert.Equal(Color.FromHex("#FF0000"), colors.At(0.5f));
    }

    private static void AssertNear(Vector3[] expected, Vector3[] actual)
    {
        foreach (var (one, other) in expected.Zip(actual))
            Assert.True(Vector3.Distance(one, other) < 0.1f, $"{one} is not {other}");
    }
}
