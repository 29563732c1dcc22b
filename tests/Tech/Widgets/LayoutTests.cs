/*
 * Checks where layout components put their children and how large they make them. MakeBox writes
 * the scene as JSON from a layout and a few size strings, and Places reads the result back as
 * whole distances from the upper left corner of the box. The view test sets the window up before
 * it makes its box.
 */
using System.Linq;
using System.Numerics;
using Assets.Scripts;
using GameEngine;
using Tech.Engine;
using Xunit;

namespace Tests.Widgets;

public sealed class LayoutTests : WidgetTest
{
    [Fact]
    public void ChipsFlowIntoRowsWhoseHeightIsTheirOwn()
    {
        var thing = MakeBox(
            """{ "type": "FlowLayoutGroup", "spacing": [10, 5], "itemHeight": 30 }""", "300, 100", "100, 60", "120, 30", "90, 30", "250, 20");
        // The first two chips take 100 + 10 + 120 = 230 of the 300 units, and the third would need
        // 330, so it starts a row at 60 + 5 = 65. The last chip starts another at 65 + 30 + 5 =
        // 100. That row counts as 30 high, although its chip has only 20, which gives the total of
        // 130.
        Assert.Equal([(0, 0), (110, 0), (0, 65), (0, 100)], Places(thing));
        // The tall first row has no say in the height of the later ones.
        Assert.Equal(130, thing.Get<UiRect>()!.Size.Y);
    }

    [Fact]
    public void LeftoverPixelsGoToTheUpperElements()
    {
        var thing = MakeBox("""{ "type": "CustomVerticalLayout" }""", "200, 100", "1, 1", "1, 1", "1, 1");
        // 100 pixels for three equal elements make 33 each, and the one left over goes to the
        // first.
        Assert.Equal([34, 33, 33], thing.Get<CustomVerticalLayout>()!.FinalHeights.Take(3));
    }

    /// <summary>
    /// The expected value is the X of the rectangle: 0 at 4:3 and 100 at 16:9. The view of 2560 by
    /// 1080 is wider than 16:9 and still gives 100.
    /// </summary>
    [Theory]
    [InlineData(true, 1024, 768, 0)]
    [InlineData(true, 1920, 1080, 100)]
    [InlineData(true, 2560, 1080, 100)]
    // Black bars keep the view at the reference proportions.
    [InlineData(false, 1920, 1080, 30.6f)]
    public void SizesFollowTheViewBetweenFourToThreeAndSixteenToNine(bool fullScreen, int width, int height, float expected)
    {
        GameCanvas.IsFullScreen = fullScreen;
        Window.Resize(width, height);
        Frames(2);
        var thing = MakeBox("""
            { "type": "SizeByAspectRatio", "fourThreeRect": [0, 0, 10, 10], "sixteenNineRect": [100, 0, 20, 10] }
            """, "1, 1");
        Assert.Equal(expected, thing.Get<UiRect>()!.AnchoredPosition.X, 0.1f);
    }

    [Fact]
    public void ElementsBeyondTheLastRowAreHidden()
    {
        var thing = MakeBox(
            """{ "type": "LayoutGroupElement", "maxNumRows": 2, "spacing": [10, 10], "padding": [5, 5, 5, 5] }""", "230, 10",
            "100, 40", "100, 50", "100, 30", "100, 30", "100, 30");
        Frames(1);
        // Two elements fit in a row, as 5 + 100 + 10 + 100 + 5 = 220 is within 230. The second row
        // starts at 5 + 50 + 10 = 65, below the tallest element of the first. The fifth would need
        // a third row, so it is hidden and its place is not compared.
        Assert.Equal([(5, 5), (115, 5), (5, 65), (115, 65)], Places(thing).Take(4));
        Assert.Equal([true, true, true, true, false], thing.Transform.Children.Select(static child => child.SceneObject.Active));
    }

    /// <summary>Makes a box with a layout and children of given sizes, which know the layouts by a component of their own if these ask for it.</summary>
    private SceneObject MakeBox(string layout, string size, params string[] children)
    {
        // Only this layout needs a component on the children too, whose root refers to the child
        // itself.
        var element = layout.Contains("LayoutGroupElement");
        var below = children.Select((child, i) => $$"""
            { "name": "c{{i}}", "components": [
                { "type": "UiRect", "sizeDelta": [{{child}}] }{{(element ? $", {{ \"type\": \"LayoutGroupElement\", \"root\": \"@c{i}\" }}" : "")}} ] }
            """);
        return Make($$"""
            { "name": "Box", "components": [ { "type": "UiRect", "sizeDelta": [{{size}}] }, {{layout}} ], "children": [ {{string.Join(", ", below)}} ] }
            """);
    }

    /// <summary>How far each child stands from the upper left corner.</summary>
    private static (int, int)[] Places(SceneObject thing)
    {
        var height = thing.Get<UiRect>()!.Size.Y;
        return [.. thing.Transform.Children.Select(child =>
        {
            var rect = child.Get<UiRect>()!;
            // Y grows upwards here, so the height is added to reach the upper corner, and the
            // result is then subtracted from the height of the box.
            var corner = rect.CornerPosition + new Vector2(0, rect.Size.Y);
            return ((int)corner.X, (int)(height - corner.Y));
        })];
    }
}
