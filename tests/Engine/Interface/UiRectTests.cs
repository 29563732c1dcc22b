/*
 * Checks how interface rectangles get position and size from anchors, offsets, pivot and parent,
 * how a canvas follows its camera, and how a scaler picks the scale factor. The layout tests build
 * rectangles with the shared rig, assign some properties and compare what the others then report.
 * Expected numbers are worked out by hand from the rig's canvas of 1152 by 784 units, whose local
 * origin is its centre. Camera changes need a Step before the canvas is read, whereas rectangle
 * properties are read straight after an assignment.
 */
using System;
using System.Globalization;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class UiRectTests : EngineTest
{
    /// <summary>
    /// The reference size is as wide as the window but a quarter as high, so the two ratios are 1
    /// and 4. Expand takes the smaller and Shrink the larger, while a match value of 0.5 gives
    /// their geometric mean, the square root of 1 * 4 = 2.
    /// </summary>
    [Theory]
    [InlineData(UiMatchMode.WidthOrHeight, 2)]
    [InlineData(UiMatchMode.Expand, 1)]
    [InlineData(UiMatchMode.Shrink, 4)]
    public void UiScalerFitsItsReferenceSizeToTheScreen(UiMatchMode mode, float factor)
    {
        var canvas = new SceneObject("Canvas").Add<UiCanvas>();
        var scaler = canvas.SceneObject.Add<UiScaler>();
        scaler.ScaleMode = UiScaleMode.WithScreenSize;
        scaler.ReferenceSize = new Vector2(Window.Width, Window.Height / 4f);
        scaler.MatchValue = 0.5f;
        scaler.MatchMode = mode;
        UiCanvas.UpdateNow();
        Assert.Equal(factor, canvas.ScaleFactor, 0.001f);
    }

    private readonly InterfaceRig _rig;

    /// <summary>
    /// xUnit creates a new instance for each test case, so no rectangle or camera setting carries
    /// over to the next one.
    /// </summary>
    public UiRectTests() => _rig = new InterfaceRig(Host);

    /// <param name="anchors">The lower left and the upper right anchor, written as "x y x y".</param>
    /// <param name="offsets">The offsets of the same two corners from their anchors.</param>
    /// <param name="area">The expected position of the lower left corner, and the size.</param>
    [Theory]
    [InlineData(0, 0, "0 0 1 0", "0 0 0 10", "0 0 300 10")]
    [InlineData(0, 1, "0 1 1 1", "0 -10 0 0", "0 190 300 10")]
    [InlineData(0, 0, "0 0 0 1", "0 0 10 0", "0 0 10 200")]
    [InlineData(1, 0, "1 0 1 1", "-10 0 0 0", "290 0 10 200")]
    [InlineData(0.5f, 0.5f, "0.5 0 0.5 1", "0 0 10 0", "150 0 10 200")]
    [InlineData(0.5f, 0.5f, "0 0.5 1 0.5", "0 0 0 10", "0 100 300 10")]
    public void UiRectAreaFollowsFromItsAnchorsAndOffsets(float pivotX, float pivotY, string anchors, string offsets, string area)
    {
        var (anchorMin, anchorMax) = ReadVectors(anchors);
        var (offsetMin, offsetMax) = ReadVectors(offsets);
        var (corner, size) = ReadVectors(area);
        var parent = _rig.Add<UiRect>("parent", 20, 30, 300, 200);
        var line = _rig.Add<UiRect>("line", 0, 0, 7, 7, parent.Transform);
        line.Pivot = new Vector2(pivotX, pivotY);
        line.AnchorMin = anchorMin;
        line.AnchorMax = anchorMax;
        line.Transform.LocalPosition = Vector3.Zero;
        // The line starts 7 by 7 units large, so the offsets, assigned last, must replace its old
        // size as well as its place. In the second row the anchors lie at (0, 200) and (300, 200)
        // in the parent; offsets (0, -10) and (0, 0) give a corner at (0, 190) and a size of 300
        // by 10, whatever the pivot.
        line.OffsetMin = offsetMin;
        line.OffsetMax = offsetMax;

        AssertNear(size, line.Size);
        AssertNear(corner, line.CornerPosition);
        AssertNear(offsetMin, line.OffsetMin);
        AssertNear(offsetMax, line.OffsetMax);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(-5, false)]
    public void ScreenPointHitsOnlyRectanglesInFrontOfTheCamera(float distance, bool isHit)
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        var board = new SceneObject("board").Add<UiRect>();
        // A negative distance puts the board behind the camera, where the line through the screen
        // centre would still cross its plane; the result must then be null rather than a mirrored
        // hit.
        board.Transform.Position = camera.Transform.Forward * distance;
        Assert.Equal(isHit, board.ScreenToLocal(new Vector2(Window.Width, Window.Height) / 2, camera) != null);
    }

    [Fact]
    public void UiRectAnchoredPositionAndTransformPositionAgree()
    {
        var rect = _rig.Add<UiRect>("a", 0, 0, 100, 50);
        rect.Transform.LocalPosition = new Vector3(10, 20, 5);
        AssertNear(new Vector2(10, 20), rect.AnchoredPosition);
        // Only X and Y belong to the anchored position, so the depth of 5 set above has to
        // survive.
        rect.AnchoredPosition = new Vector2(-30, 40);
        Assert.Equal(new Vector3(-30, 40, 5), rect.Transform.LocalPosition);
        rect.Transform.Position = _rig.Canvas.Transform.PointToWorld(new Vector3(7, 8, 9));
        AssertNear(new Vector2(7, 8), rect.AnchoredPosition, 0.01f);

        // Changing the anchors keeps the anchored position, so the element moves.
        rect.AnchoredPosition = new Vector2(1, 2);
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        AssertNear(new Vector2(1, 2), rect.AnchoredPosition);
        // The anchors moved from the centre of the canvas to its lower left corner, which lies at
        // (-576, -392), half of 1152 by 784, in local coordinates.
        AssertNear(new Vector2(1 - 576, 2 - 392), new Vector2(rect.Transform.LocalPosition.X, rect.Transform.LocalPosition.Y));
    }

    [Fact]
    public void UiRectStretchesWithTheSizeOfItsParent()
    {
        var parent = _rig.Add<UiRect>("parent", 0, 0, 300, 200);
        var filling = _rig.Add<UiRect>("filling", 0, 0, 1, 1, parent.Transform);
        filling.AnchorMin = Vector2.Zero;
        filling.AnchorMax = Vector2.One;
        filling.OffsetMin = new Vector2(10, 20);
        filling.OffsetMax = new Vector2(-30, -40);
        var below = _rig.Add<UiRect>("below", 0, 0, 50, 50, filling.Transform);
        below.AnchorMin = below.AnchorMax = Vector2.One;
        below.AnchoredPosition = new Vector2(-5, -5);

        // The offsets stay fixed while the parent changes, so the child becomes 600 - 10 - 30 =
        // 560 wide and 100 - 20 - 40 = 40 high. The grandchild hangs on the upper right corner and
        // must follow it, although only its grandparent was assigned.
        parent.Size = new Vector2(600, 100);
        AssertNear(new Vector2(560, 40), filling.Size);
        AssertNear(new Vector2(10, 20), filling.CornerPosition);
        AssertNear(new Vector2(-5, -5), below.AnchoredPosition);
        AssertNear(new Vector2(560 - 5 - 25, 40 - 5 - 25), below.CornerPosition);
    }

    [Fact]
    public void UiRectCanBeReanchoredWithoutMoving()
    {
        var parent = _rig.Add<UiRect>("parent", 0, 0, 400, 200);
        var rect = _rig.Add<UiRect>("a", 60, 30, 100, 50, parent.Transform);
        var corners = rect.WorldCorners;
        // Dividing an offset by the parent's size turns it into a fraction that can be added to an
        // anchor. The rectangle spans (60, 30) to (160, 80) in a parent of 400 by 200, so its
        // anchors end at (0.15, 0.15) and (0.4, 0.4), and zero offsets then describe the same
        // area.
        rect.AnchorMin += rect.OffsetMin / parent.Size;
        // The lower anchor has already changed the rectangle, so the upper one is computed from the original corner.
        rect.AnchorMax = new Vector2(160, 80) / parent.Size;
        rect.OffsetMin = rect.OffsetMax = Vector2.Zero;
        for (var i = 0; i < 4; i++)
            AssertNear(corners[i], rect.WorldCorners[i], within: 0.01f);
    }

    [Fact]
    public void UiRectTreatsAParentWithoutRectangleAsAPoint()
    {
        var parent = new SceneObject("plain");
        var rect = _rig.Add<UiRect>("a", 0, 0, 2, 1, parent.Transform);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.AnchoredPosition = new Vector2(3, 4);
        // Anchors from zero to one span nothing in a parent of no size, so the rectangle keeps its
        // own 2 by 1 units.
        AssertNear(new Vector2(2, 1), rect.Size);
        Assert.Equal(new Vector3(3, 4, 0), rect.Transform.LocalPosition);
    }

    [Fact]
    public void UiRectKeepsItsWorldOrAnchoredPositionUnderANewParent()
    {
        var left = _rig.Add<UiRect>("left", 0, 0, 300, 200);
        var right = _rig.Add<UiRect>("right", 500, 100, 100, 100);
        var rect = _rig.Add<UiRect>("a", 0, 0, 20, 20, left.Transform);
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.AnchoredPosition = new Vector2(15, 25);

        var position = rect.Transform.Position;
        rect.Transform.SetParent(right.Transform);
        AssertNear(position, rect.Transform.Position, within: 0.01f);
        rect.AnchoredPosition = new Vector2(15, 25);
        // The parents differ in size, so the same anchored position means another local position
        // under each. Without keepWorld the anchored value is what survives the move.
        rect.Transform.SetParent(left.Transform, keepWorld: false);
        AssertNear(new Vector2(15, 25), rect.AnchoredPosition);
        AssertNear(new Vector2(5, 15), rect.CornerPosition);
    }

    [Fact]
    public void UiCanvasFillsTheCameraViewInBothProjections()
    {
        Step();
        var corners = _rig.Canvas.UiRect.WorldCorners;
        AssertNear(new Vector2(1152, 784), _rig.Canvas.UiRect.Size);
        Assert.Equal(2 * _rig.Camera.Size, corners[1].Y - corners[0].Y, 0.01f);
        // At the canvas distance a perspective view is 2 * distance * tan(angle / 2) high. This
        // angle makes that equal to twice the camera size, the orthographic height, so the corners
        // must not move.
        _rig.Camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(_rig.Camera.Size / _rig.Canvas.Distance));
        _rig.Camera.Orthographic = false;
        Step();
        for (var i = 0; i < 4; i++)
            AssertNear(corners[i], _rig.Canvas.UiRect.WorldCorners[i], within: 0.02f);
    }

    [Fact]
    public void UiCanvasFillsOnlyTheViewportOfItsCamera()
    {
        _rig.Camera.Viewport = new Rect(0, 0, 0.5f, 1);
        Step();
        AssertNear(new Vector2(576, 784), _rig.Canvas.UiRect.Size);
        // The screen point is the upper right corner of the half-width viewport, and local
        // coordinates count from the centre, hence half of 576 by 784.
        Assert.Equal(new Vector2(288, 392), _rig.Canvas.UiRect.ScreenToLocal(new Vector2(576, 784), _rig.Camera)!.Value, AreNear);
    }

    private static (Vector2 First, Vector2 Second) ReadVectors(string text)
    {
        // Expects four numbers with single spaces between them. The invariant culture keeps "0.5"
        // readable on systems that write a decimal comma.
        var numbers = Array.ConvertAll(text.Split(' '), static number => float.Parse(number, CultureInfo.InvariantCulture));
        return (new Vector2(numbers[0], numbers[1]), new Vector2(numbers[2], numbers[3]));
    }

    private static bool AreNear(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.02f;

    /// <summary>
    /// Measures the distance between the points, not each coordinate. A NaN fails too, because its
    /// comparison is false.
    /// </summary>
    private static void AssertNear(Vector2 expected, Vector2 actual, float within = 1e-3f) =>
        Assert.True(Vector2.Distance(expected, actual) <= within, $"expected {expected}, got {actual}");
}
