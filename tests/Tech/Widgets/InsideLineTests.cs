/*
 * Checks that a line applied to one side of its parent runs along the whole of that side and stays
 * 10 units thick.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Widgets;

public sealed class InsideLineTests : EngineTest
{
    [Theory]
    [InlineData(InsideLine.AnchorType.Bottom, 0, 0, 400, 10)]
    [InlineData(InsideLine.AnchorType.Top, 0, 190, 400, 200)]
    [InlineData(InsideLine.AnchorType.Left, 0, 0, 10, 200)]
    [InlineData(InsideLine.AnchorType.Right, 390, 0, 400, 200)]
    public void InsideLineStretchesAlongOneSideOfItsParent(InsideLine.AnchorType anchor, float left, float bottom, float right, float top)
    {
        var parent = new SceneObject("Parent").Add<UiRect>();
        // A zero pivot puts the lower left corner of the parent at the origin, so the expected
        // corners can be read as plain distances from it.
        parent.Pivot = Vector2.Zero;
        parent.Size = new Vector2(100, 50);
        var line = new SceneObject("Line").Add<InsideLine>();
        line.Transform.SetParent(parent.Transform, keepWorld: false);
        line.ApplyAnchor(anchor);
        // The parent grows after the anchor is applied, so a line that had merely copied the old
        // size of 100 by 50 would fail.
        parent.Size = new Vector2(400, 200);
        Assert.Equal([new Vector3(left, bottom, 0), new Vector3(right, top, 0)], new[] { line.UiRect.WorldCorners[0], line.UiRect.WorldCorners[2] });
    }
}
