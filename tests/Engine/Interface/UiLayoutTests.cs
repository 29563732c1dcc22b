/*
 * Checks how rows, columns, grids and fitters size and place their children, and when a layout
 * runs again. Most tests build a small tree on the rig's canvas, step a frame and compare sizes or
 * the offsets from FromTopLeft; two of them finish the layout without a frame, through
 * UiLayout.RebuildNow or UiCanvas.UpdateNow. AddChildren supplies plain rectangles, and
 * EverGrowingLayout is a group that never settles.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class UiLayoutTests : EngineTest
{
    private readonly InterfaceRig _rig;

    public UiLayoutTests() => _rig = new InterfaceRig(Host);

    [Fact]
    public void UiRowAlignsItsChildrenAndSharesTheRemainingWidth()
    {
        var row = _rig.Add<UiRow>("row", 0, 0, 400, 100);
        row.Padding = new UiPadding(10, 20, 5, 5);
        row.Spacing = 10;
        row.Alignment = UiAlignment.MiddleRight;
        var children = AddChildren(row, 50, 60);
        Step();
        // Aligned to the right, the last child ends at 400 - 20 = 380 and starts at 320; the first
        // starts at 320 - 10 - 50 = 260. Vertically, 90 units remain inside the padding, so a
        // child 20 high starts at 5 + 35 = 40.
        Assert.Equal([(260f, 40f), (320f, 40f)], children.Select(FromTopLeft));

        row.SetsWidths = row.FillsWidth = true;
        children[0].SceneObject.Add<UiLayoutElement>().PreferredWidth = 100;
        Step();
        // The row is 370 wide inside its padding. Without the spacing and the preferred 100, each child gets half of the remaining 260.
        Assert.Equal([230f, 130f], children.Select(static child => child.Size.X));
        // The second child starts after the left padding, the first child and the spacing: 10 +
        // 230 + 10 = 250.
        Assert.Equal([(10f, 40f), (250f, 40f)], children.Select(FromTopLeft));
    }

    [Fact]
    public void UiRowKeepsCentredChildrenInsideIfTheyMustShrink()
    {
        var row = _rig.Add<UiRow>("row", 0, 0, 400, 100);
        row.Alignment = UiAlignment.MiddleCentre;
        row.SetsWidths = true;
        var child = AddChildren(row, 50)[0];
        // Centring the preferred width would start the child at (400 - 600) / 2 = -100. The
        // position has to be worked out from the width it really gets.
        child.SceneObject.Add<UiLayoutElement>().PreferredWidth = 600;
        Step();
        Assert.Equal(400, child.Size.X);
        Assert.Equal(0, FromTopLeft(child).X);
    }

    [Fact]
    public void SizeFitterFollowsTheLayoutElementOnItsObject()
    {
        var fitter = _rig.Add<UiSizeFitter>("panel", 0, 0, 50, 50);
        fitter.Horizontal = UiFitMode.Preferred;
        var element = fitter.SceneObject.Add<UiLayoutElement>();
        element.PreferredWidth = 100;
        Step();
        // The first frame has already fitted the panel to 100, so only a new layout after this
        // change can give 200.
        element.PreferredWidth = 200;
        Step();
        Assert.Equal(200, fitter.UiRect.Size.X);
    }

    [Fact]
    public void AspectFitterCoversItsParentAfterAResize()
    {
        var frame = _rig.Add<UiPicture>("frame", 0, 0, 400, 200).UiRect;
        var picture = _rig.Add<UiAspectFitter>("picture", 0, 0, 10, 10, frame.Transform);
        picture.Mode = UiAspectMode.CoverParent;
        picture.Ratio = 2;
        Step();
        Assert.Equal(new Vector2(400, 200), picture.UiRect.Size);

        // At a width of 400 the picture would be only 200 high and leave a gap. To cover 300 units
        // of height it needs 600 of width and sticks out at the sides.
        frame.Size = new Vector2(400, 300);
        Step();
        Assert.Equal(new Vector2(600, 300), picture.UiRect.Size);
    }

    [Fact]
    public void LayoutRebuildNowWorksOnObjectsThatNeverWoke()
    {
        // Inactive from the start, so nothing below it has ever been woken when the layout is
        // rebuilt.
        var hidden = new SceneObject("hidden") { Active = false };
        var column = _rig.Add<UiColumn>("column", 0, 0, 100, 10, hidden.Transform);
        column.SceneObject.Add<UiSizeFitter>().Vertical = UiFitMode.Preferred;
        column.Spacing = 5;
        var children = AddChildren(column, 10, 10, 10);
        children[1].SceneObject.Active = false;
        UiLayout.RebuildNow(column.UiRect);
        // The inactive child counts neither with its height nor with a spacing: 20 + 5 + 20 = 45.
        Assert.Equal(45, column.UiRect.Size.Y);
        children[0].SceneObject.Destroy();
        // No frame passes after Destroy, so the destroyed child must already be left out here.
        UiLayout.RebuildNow(column.UiRect);
        Assert.Equal(20, column.UiRect.Size.Y);
        Assert.Equal((0f, 0f), FromTopLeft(children[2]));
    }

    [Fact]
    public void NestedLayoutGroupsAreSizedInOneFrame()
    {
        var outer = _rig.Add<UiColumn>("outer", 0, 0, 200, 500);
        // Starts with a height of 1, which is wrong on purpose. The outer column can place "last"
        // correctly only after the inner one has been fitted to its two children of 20 units each.
        var inner = _rig.Add<UiColumn>("inner", 0, 0, 200, 1, outer.Transform);
        inner.SceneObject.Add<UiSizeFitter>().Vertical = UiFitMode.Preferred;
        AddChildren(inner, 10, 10);
        var last = _rig.Add<UiRect>("last", 0, 0, 200, 20, outer.Transform);
        Step();
        Assert.Equal((0f, 40f), FromTopLeft(last));
        AddChildren(inner, 10);
        Step();
        Assert.Equal((0f, 60f), FromTopLeft(last));
    }

    [Fact]
    public void UiGridIsLaidOutAgainWhenAChildIsAddedButNotWhenOneIsMoved()
    {
        var grid = new SceneObject("grid").Add<UiGrid>();
        // Four cells and three gaps fill the width exactly: 4 * 0.7 + 3 * 0.2 = 3.4.
        grid.UiRect.Size = new Vector2(3.4f, 3);
        grid.CellSize = new Vector2(0.7f);
        grid.Spacing = new Vector2(0.2f);
        grid.Limit = UiGridLimit.FixedColumns;
        grid.Count = 4;
        var cells = AddChildren(grid, Enumerable.Repeat(1f, 12).ToArray());
        Step();
        // With four columns, cells 4 and 5 open the second row and cell 4 lies below cell 0.
        // Neighbours are 0.7 + 0.2 = 0.9 apart.
        Assert.Equal(0.9f, cells[5].Transform.Position.X - cells[4].Transform.Position.X, 1e-5f);
        Assert.Equal(-0.9f, cells[4].Transform.Position.Y - cells[0].Transform.Position.Y, 1e-5f);

        // Moving, scaling or turning a child must not start a layout, or scripts could not animate
        // the cells.
        cells[3].Transform.Position = new Vector3(5, 5, 0);
        cells[2].Transform.LocalScale = new Vector3(0.05f);
        cells[1].Transform.LocalEuler = new Vector3(0, 0, 30);
        Step(10);
        Assert.Equal(new Vector3(5, 5, 0), cells[3].Transform.Position);
        // A new child makes the grid place all cells again, which also brings cell 3 back into its
        // row.
        AddChildren(grid, 1);
        Step();
        Assert.Equal(0.9f, cells[3].Transform.Position.X - cells[2].Transform.Position.X, 1e-5f);
    }

    [Fact]
    public void LayoutGroupThatKeepsResizingItselfIsStoppedWithAWarning()
    {
        var group = _rig.Add<EverGrowingLayout>("restless", 0, 0, 100, 100);
        // Three frames with eight passes each allow 24 runs at most. All of them together may log
        // only one warning.
        Step(3);
        Assert.Contains("Canvas/restless", Assert.Single(TakeLog()));
        // Each of the three frames has at most eight passes.
        Assert.InRange(group.Runs, 8, 24);
    }

    [Fact]
    public void CanvasUpdateNowFinishesLayoutsWithoutAdvancingFades()
    {
        var row = _rig.Add<UiRow>("row", 0, 0, 400, 100);
        var image = _rig.Add<UiImage>("fading", 0, 0, 10, 10);
        image.FadeAlpha(0, 1);
        Step();
        // Taken after one frame of the fade. Another frame would lower it further, so an equal
        // value below shows that no time has passed.
        var alpha = image.Tint.Alpha;
        var children = AddChildren(row, 50, 60);
        UiCanvas.UpdateNow();
        Assert.Equal((50f, 0f), FromTopLeft(children[1]));
        Assert.Equal(alpha, image.Tint.Alpha);
    }

    /// <summary>
    /// Corners are measured from the bottom left, but layouts are easier to read from the top. In a
    /// parent 100 high, a child 20 high with its corner at 75 is 5 below the top. Rounding allows
    /// exact comparisons of the pairs.
    /// </summary>
    private static (float X, float Y) FromTopLeft(UiRect rect)
    {
        var corner = rect.CornerPosition;
        return (MathF.Round(corner.X, 3), MathF.Round(rect.ParentRect.Height - corner.Y - rect.Size.Y, 3));
    }

    /// <summary>
    /// The numbers are widths; each child is 20 high. ToList creates the children at once, since a
    /// lazy query would create them only when read, and again at each reading.
    /// </summary>
    private List<UiRect> AddChildren(UiLayoutGroup group, params float[] widths) =>
        widths.Select(width => _rig.Add<UiRect>("child", 0, 0, width, 20, group.Transform)).ToList();

    private sealed class EverGrowingLayout : UiLayoutGroup
    {
        public int Runs { get; private set; }

        public override void MeasureHeight()
        {
        }

        public override void PlaceHorizontal()
        {
        }

        public override void PlaceVertical()
        {
            Runs++;
            // Changing its own size during the layout asks for another pass, so the group never
            // comes to rest.
            UiRect.Size += Vector2.One;
        }
    }
}
