/*
 * Checks the sizes and positions that layout components give to rects. Each test has CreateBox
 * build a box with one layout component, and CreateWidget runs frames so that the layout is done
 * before the test reads it. PositionsOfChildren turns the children's corners into distances from
 * the box's upper left corner, so expected values grow to the right and downwards.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Assets.Scripts;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Widgets;

public sealed class WidgetLayoutTests : WidgetTest
{
    [Fact]
    public void FlowLayoutGroupPlacesItsChildrenInRowsOfDifferentHeight()
    {
        // The first two children take 100 + 10 + 120 = 230 of 300, so the third starts a row at 60
        // + 5 = 65. The fourth would need 90 + 10 + 250 = 350, and starts another at 65 + 30 + 5 =
        // 100.
        var box = CreateBox(
            """{ "type": "FlowLayoutGroup", "spacing": [10, 5], "itemHeight": 30 }""", "300, 100", "100, 60", "120, 30", "90, 30", "250, 20");
        // The second row is only as high as its own child, although the first row is higher.
        Assert.Equal([(0, 0), (110, 0), (0, 65), (0, 100)], PositionsOfChildren(box));
        // The last row counts with the itemHeight of 30, although its child is 20 high.
        Assert.Equal(100 + 30, box.Get<UiRect>()!.Size.Y);
    }

    [Fact]
    public void CustomVerticalLayoutGivesLeftoverPixelsToTheUpperElements()
    {
        // 100 shared by three is 33 with 1 left over, which the first element gets.
        var box = CreateBox("""{ "type": "CustomVerticalLayout" }""", "200, 100", "1, 1", "1, 1", "1, 1");
        Assert.Equal([34, 33, 33], box.Get<CustomVerticalLayout>()!.FinalHeights.Take(3));
    }

    /// <summary>
    /// Proportions of four to three give the first rect and sixteen to nine the second. Wider
    /// screens stay at the second, so 2560 by 1080 gives 100 and no more.
    /// </summary>
    [Theory]
    [InlineData(true, 1024, 768, 0)]
    [InlineData(true, 1920, 1080, 100)]
    [InlineData(true, 2560, 1080, 100)]
    // In a window, black bars keep the view at the reference proportions.
    [InlineData(false, 1920, 1080, 30.6f)]
    public void SizeByAspectRatioInterpolatesBetweenFourToThreeAndSixteenToNine(bool isFullScreen, int width, int height, float expected)
    {
        // The screen is set up before the box exists, and two frames pass, so that the layout
        // already meets the new size.
        GameCanvas.IsFullScreen = isFullScreen;
        Window.Resize(width, height);
        Frames(2);
        var box = CreateBox("""
            { "type": "SizeByAspectRatio", "fourThreeRect": [0, 0, 10, 10], "sixteenNineRect": [100, 0, 20, 10] }
            """, "1, 1");
        Assert.Equal(expected, box.Get<UiRect>()!.AnchoredPosition.X, 0.1f);
        // The width grows from 10 to 20 while X grows from 0 to 100, so it is 10 plus a tenth of
        // X, such as 13.06 for 30.6.
        Assert.Equal(10 + expected / 10, box.Get<UiRect>()!.SizeDelta.X, 0.1f);
    }

    [Fact]
    public void LayoutGroupElementHidesItsChildrenBeyondTheLastRow()
    {
        // Inside a width of 230 with padding of 5, two children and their gap take 210, and a
        // third doesn't fit. The first row is as high as its taller child, so the second starts at
        // 5 + 50 + 10 = 65. The fifth child would open a third row and is hidden.
        string[] sizes = ["100, 40", "100, 50", "100, 30", "100, 30", "100, 30"];
        var children = sizes.Select(static (size, i) => $$"""
            { "name": "c{{i}}", "components": [ { "type": "UiRect", "sizeDelta": [{{size}}] }, { "type": "LayoutGroupElement", "root": "@c{{i}}" } ] }
            """);
        var box = CreateBox("""{ "type": "LayoutGroupElement", "maxNumRows": 2, "spacing": [10, 10], "padding": [5, 5, 5, 5] }""", "230, 10", children);
        Frames(1);
        Assert.Equal([(5, 5), (115, 5), (5, 65), (115, 65)], PositionsOfChildren(box).Take(4));
        Assert.Equal([true, true, true, true, false], box.Transform.Children.Select(static child => child.SceneObject.Active));
    }

    /// <summary>Creates a box with a layout component and empty children of given sizes.</summary>
    private SceneObject CreateBox(string layout, string size, params string[] childSizes) => CreateBox(layout, size, childSizes.Select(
        static (childSize, i) => $$"""{ "name": "c{{i}}", "components": [ { "type": "UiRect", "sizeDelta": [{{childSize}}] } ] }"""));

    private SceneObject CreateBox(string layout, string size, IEnumerable<string> children) => CreateWidget($$"""
        { "name": "Box", "components": [ { "type": "UiRect", "sizeDelta": [{{size}}] }, {{layout}} ], "children": [ {{string.Join(", ", children)}} ] }
        """);

    /// <summary>Returns each child's distance from the upper left corner.</summary>
    private static (int, int)[] PositionsOfChildren(SceneObject box)
    {
        // Heights are measured upwards here. Adding a child's height to its lower left corner
        // gives the upper one, and subtracting that from the box's height gives the distance from
        // the top. The casts drop fractions of a pixel.
        var height = box.Get<UiRect>()!.Size.Y;
        return [.. box.Transform.Children.Select(child =>
        {
            var rect = child.Get<UiRect>()!;
            var corner = rect.CornerPosition + new Vector2(0, rect.Size.Y);
            return ((int)corner.X, (int)(height - corner.Y));
        })];
    }
}
