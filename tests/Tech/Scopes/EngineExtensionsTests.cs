/*
 * Calls the engine helpers directly and compares their results; no test here runs a frame. Futures
 * are completed by hand, so each test decides the order in which loads finish. The frustum test
 * needs a main camera, whose matrices it passes on. The UI tests share CreateElement for the
 * set-up and AssertAt for the check: they note the world corners, change anchors or parent, and
 * expect the corners where they were.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

/// <summary>Tests of the extension methods and helpers for the engine's values and objects.</summary>
public sealed class EngineExtensionsTests : HostTestBase
{
    [Fact]
    public void ToFutureReturnsAllLoadsInTheOrderOfTheirItems()
    {
        var scope = new Transient();
        // Each item is an index into this array, so the test can finish the loads in another order
        // (2, 0, 1) than that of the items.
        var loads = Enumerable.Range(0, 3).Select(static _ => new Future<string>()).ToArray();
        var all = new List<int> { 0, 1, 2 }.ToFuture(item => loads[item], scope);
        loads[2].Value = "c";
        loads[0].Value = "a";
        Assert.False(all.IsDeleted);
        loads[1].Value = "b";
        Assert.Equal(["a", "b", "c"], all.Value);

        // These loads already have their values, so the joint future must have its own at once.
        // With no items there is nothing to wait for, and the value is there at once but empty.
        Assert.Equal(["c", "a"], new List<int> { 2, 0 }.ToFuture(item => loads[item], scope).Value);
        Assert.Empty(new List<int>().ToFuture(item => loads[item], scope).Value);
    }

    [Fact]
    public void ToFutureEndsWithoutAValueIfOneOfTheLoadsDoes()
    {
        var loaded = new Future<string> { Value = "a" };
        var lost = new Future<string>();
        var all = new List<int> { 0, 1 }.ToFuture(item => item == 0 ? loaded : lost, new Transient());
        // Item 0 is loaded already, yet one lost load ends the whole, and the loaded value is not
        // passed on alone.
        lost.Delete();
        Assert.True(all.IsDeleted);
        Assert.False(all.Available);
    }

    [Fact]
    public void GetClampedLimitsTheLengthOfAVector()
    {
        // The length is 5, so the vector is scaled by 2 / 5. Vectors shorter than 1 are stretched
        // to 1, but the zero vector stays as it is because it has no direction to stretch.
        Assert.Equal(new Vector3(1.2f, 0, 1.6f), new Vector3(3, 0, 4).GetClamped(1, 2));
        Assert.Equal(Vector3.UnitX, new Vector3(0.5f, 0, 0).GetClamped(1, 2));
        Assert.Equal(new Vector3(0, 1.5f, 0), new Vector3(0, 1.5f, 0).GetClamped(1, 2));
        Assert.Equal(Vector3.Zero, Vector3.Zero.GetClamped(1, 2));
    }

    [Fact]
    public void Distance2DIgnoresTheHeight() => Assert.Equal(5, new Vector3(1, 99, 1).Distance2D(new Vector3(4, 0, 5)));

    [Fact]
    public void ColoursVectorsAndRectanglesAreWrittenAsText()
    {
        // Half of 255 is 127.5, and 7F is 127: the fraction is cut off, not rounded up.
        Assert.Equal("#FF7F00", new Color(1, 0.5f, 0).ToHexString());
        Assert.Equal("(0.3333333, 1E+10)", new Vector2(1 / 3f, 1e10f).FullString());
        // The text gives two corners, not the size: 1 + 3 = 4 and 2 + 4 = 6.
        Assert.Equal("(1, 2, 4, 6)", new Rect(1, 2, 3, 4).FullString());
    }

    /// <summary>
    /// Red is 0.75 away and moves by the full 0.25; green is only 0.125 away and stops at its
    /// target.
    /// </summary>
    [Fact]
    public void MoveTowardsChangesEachColourChannelByAtMostTheGivenStep() =>
        Assert.Equal(new Color(0.5f, 0.125f, 0), new Color(0.25f, 0, 0).MoveTowards(new Color(1, 0.125f, 0), 0.25f));

    [Fact]
    public void FrustumPlanesEncloseTheViewOfTheCamera()
    {
        var planes = new Plane[6];
        CameraHelper.CalculateFrustumPlanes(Camera.Main!.View * Camera.Main.Projection, planes);
        // The planes face inwards: a point in view has a positive distance to all six, and a point
        // beyond a plane has a negative one to that plane.
        Assert.All(planes, static plane => Assert.True(Plane.DotCoordinate(plane, new Vector3(0, 0, 10)) > 0));

        // A point beyond each plane, in their order: left, right, bottom, top, near, far.
        var beyondFar = new Vector3(0, 0, Camera.Main.FarPlane + 10);
        Vector3[] outside = [new(-100, 0, 10), new(100, 0, 10), new(0, -100, 10), new(0, 100, 10), Vector3.Zero, beyondFar];
        Assert.All(planes.Zip(outside), static pair => Assert.True(Plane.DotCoordinate(pair.First, pair.Second) < 0));
        Assert.Equal(-10, Plane.DotCoordinate(planes[^1], beyondFar), 0.5f);
    }

    [Theory]
    [InlineData(0.5f, 0.5f, 0.5f)]
    [InlineData(0, 1, 0.5f)]
    [InlineData(0.25f, 0.5f, 0)]
    public void AnchorExtensionsKeepAnElementInPlace(float anchorMin, float anchorMax, float pivot)
    {
        var element = CreateElement();
        element.AnchorMin = new Vector2(anchorMin);
        element.AnchorMax = new Vector2(anchorMax);
        element.Pivot = new Vector2(pivot);
        element.OffsetMin = new Vector2(20, 10);
        element.OffsetMax = new Vector2(60, 50);
        var corners = element.WorldCorners;

        element.CenterAnchor();
        Assert.Equal(element.AnchorMin, element.AnchorMax);
        AssertAt(corners, element);
        element.AnchorsToCorners();
        Assert.Equal(Vector2.Zero, element.SizeDelta);
        AssertAt(corners, element);
    }

    [Fact]
    public void RectCacheRestoresTheParentAndThePlaceOfAnElement()
    {
        var element = CreateElement();
        var parent = element.Transform.Parent;
        element.OffsetMin = new Vector2(20, 10);
        element.OffsetMax = new Vector2(60, 50);
        var corners = element.WorldCorners;
        var cache = element.CreateCache();

        // Both the parent and the offsets are spoilt first, so the cache has to bring back each of
        // them.
        element.Transform.SetParent(null);
        element.FillToParent();
        cache.Apply(element);
        Assert.Same(parent, element.Transform.Parent);
        Assert.Equal(new Vector2(20, 10), element.OffsetMin);
        Assert.Equal(new Vector2(60, 50), element.OffsetMax);
        AssertAt(corners, element);
    }

    [Fact]
    public void GetHierarchyPathJoinsTheNamesFromTheRootDown()
    {
        var leaf = new SceneObject("Leaf");
        leaf.Transform.SetParent(new SceneObject("Root").Transform);
        Assert.Equal("Root/Leaf", leaf.GetHierarchyPath());
    }

    [Fact]
    public void LayerOfAHierarchyIsRestoredWhenTheChangeIsDeleted()
    {
        // The two layers differ, 0 and 3, so a single remembered number could not restore both.
        var root = new SceneObject("Root");
        var leaf = new SceneObject("Leaf") { Layer = 3 };
        leaf.Transform.SetParent(root.Transform);

        var change = root.SetLayerRecursivelyWithCache(7);
        Assert.Equal(7, root.Layer);
        Assert.Equal(7, leaf.Layer);
        change.Delete();
        Assert.Equal(0, root.Layer);
        Assert.Equal(3, leaf.Layer);
    }

    /// <summary>Creates a UI element in a larger one.</summary>
    private static UiRect CreateElement()
    {
        var parent = new SceneObject("Parent").Add<UiRect>();
        parent.Size = new Vector2(400, 200);
        var element = new SceneObject("Element").Add<UiRect>();
        element.Transform.SetParent(parent.Transform, keepWorld: false);
        return element;
    }

    private static void AssertAt(Vector3[] corners, UiRect element)
    {
        // The corners are compared with a tolerance, because they are calculated anew from changed
        // anchors in floating point.
        for (var i = 0; i < corners.Length; i++)
            Assert.True(Vector3.Distance(corners[i], element.WorldCorners[i]) < 0.01f, $"{element.WorldCorners[i]} instead of {corners[i]}");
    }
}
