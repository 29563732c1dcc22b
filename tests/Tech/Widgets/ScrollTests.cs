/*
 * Drives scrolling widgets with simulated pointer input and checks where their content comes to
 * rest. The pager tests get a view of five pages from MakePager, which also writes the events of
 * the pager to a list that Heard reads and empties. Input takes effect as frames run, so each test
 * feeds the pointer, lets frames pass and then looks at the page or the position. SlowDrag is the
 * counterpart to a swipe: it rests before it lets go.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Velmont.EngineUI;
using Xunit;

namespace Tests.Widgets;

public sealed class ScrollTests : WidgetTest
{
    /// <summary>
    /// SCROLL and SIZE are replaced as text before the scene is made. The content is anchored and
    /// pivoted at its upper left corner, so position zero is its start and scrolling down raises Y.
    /// </summary>
    private const string View = """
        { "name": "View", "components": [
            { "type": "UiRect", "sizeDelta": [400, 300] }, { "type": "UiImage" }, SCROLL ],
          "children": [ { "name": "Content", "components": [
            { "type": "UiRect", "anchorMin": [0, 1], "anchorMax": [0, 1], "pivot": [0, 1], "anchoredPosition": [0, 0], "sizeDelta": [SIZE] } ] } ] }
        """;

    /// <summary>
    /// The test framework makes a new instance for each test case, so the list starts empty.
    /// </summary>
    private readonly List<string> _heard = [];

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void AShortSwipeTurnsOnePageAndASlowDragGoesToTheNearest(bool useEngineEvents, bool fromButton)
    {
        var (thing, pager) = MakePager();
        pager.useEngineEvents = useEngineEvents;
        if (fromButton)
        {
            // With a button on the content, the press begins on the button, and the drag must
            // still reach the pager.
            thing.Find("Content")!.Add<UiImage>();
            thing.Find("Content")!.Add<UiButton>();
        }

        // 120 units are less than half of a 400 unit page, so the page turns because of the swipe
        // and not because it is nearest.
        InputFeed.Drag(PlaceOf(thing, 60), PlaceOf(thing, -60), 4);
        Frames(120);
        Assert.Equal(1, pager.CurrentPoint);
        Assert.Equal("began snapped:1 ended", Heard());
        // A little further than half a page, then rest before the release.
        SlowDrag(thing, 110, -110);
        Assert.Equal(2, pager.CurrentPoint);
        // 160 units are less than half a page, so after the rest the pager goes back to page 2.
        SlowDrag(thing, 80, -80);
        Assert.Equal(2, pager.CurrentPoint);
        // Five pages have four steps between them, so page 2 lies at 2 / 4 = 0.5.
        Assert.Equal(0.5f, thing.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
    }

    /// <summary>On a slow machine, all that the finger did arrives at once.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASwipeBetweenTwoFramesTurnsOnePageToo(bool useEngineEvents)
    {
        var (thing, pager) = MakePager();
        pager.useEngineEvents = useEngineEvents;
        // The pages build on each other: two swipes to the left lead to page 2, and the one to the
        // right leads back to page 1.
        foreach (var (way, page) in new[] { (-40, 1), (-40, 2), (40, 1) })
        {
            InputFeed.Move(PlaceOf(thing, 0));
            Frames(1);
            // No frame runs between the press and the release, so the pager gets the whole swipe
            // in one go.
            InputFeed.Press();
            InputFeed.Move(PlaceOf(thing, way / 2));
            InputFeed.Move(PlaceOf(thing, way));
            InputFeed.Release();
            Frames(120);
            Assert.Equal(page, pager.CurrentPoint);
        }
    }

    [Fact]
    public void PulledPastItsBeginningThePagerIsOnTheFirstPage()
    {
        var (thing, pager) = MakePager();
        pager.ScrollToPage(1);
        Frames(120);
        // Page 1 lies 400 units in, so a pull of 500 goes 100 past the beginning.
        SlowDrag(thing, -150, 350);
        Assert.Equal(0, pager.CurrentPoint);
        Assert.Equal(0, thing.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
        // Had the pull left a page before the first, this step would not arrive at page 1.
        pager.Right();
        Assert.Equal(1, pager.CurrentPoint);
    }

    [Fact]
    public void LockedPagesStopDragsOnly()
    {
        var (thing, pager) = MakePager();
        pager.LockPages = true;
        pager.MaxUnlockedPage = 1;
        // The second and third swipes try to go beyond the last unlocked page.
        for (var i = 0; i < 3; i++)
        {
            InputFeed.Drag(PlaceOf(thing, 60), PlaceOf(thing, -60), 4);
            Frames(120);
        }

        Assert.Equal(1, pager.CurrentPoint);
        // A call may pass the lock, and a number that is too high ends at the last page, 4.
        pager.ScrollToPage(99);
        Assert.Equal(4, pager.CurrentPoint);
        // Drops the events so far, so that the next check hears only what Right does at the last
        // page.
        Heard();
        pager.Right();
        Assert.Equal("", Heard());
        pager.SetScreens(1);
        pager.Right();
        // A single page has its only point at 0.
        Assert.Equal([0f], pager.points);
    }

    [Fact]
    public void ClampedContentStaysBetweenItsStartAndItsEnd()
    {
        var thing = Make(View.Replace("SIZE", "400, 500").Replace("SCROLL", """
            { "type": "ScrollRectImproved", "content": "@Content", "horizontal": false, "clampToContentHeight": true }
            """));
        var content = thing.Get<ScrollRectImproved>()!.Content!;
        InputFeed.Move(PlaceOf(thing));
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(PlaceOf(thing, 0, -100));
        Frames(2);
        // Pulling down at the start moves nothing.
        Assert.Equal(Vector2.Zero, content.AnchoredPosition);
        InputFeed.Move(PlaceOf(thing, 50, 100));
        Frames(2);
        // The pointer has come 200 units up from its lowest place, but the content moves by 100,
        // the distance from where the press began. What was pulled against the limit is not added.
        Assert.Equal(100, content.AnchoredPosition.Y, 0.5f);
    }

    [Fact]
    public void ALongLabelSlidesToItsEndAndJumpsBack()
    {
        var thing = Make("""
            { "name": "Window", "components": [ { "type": "UiRect", "sizeDelta": [100, 40] } ],
              "children": [ { "name": "Label", "components": [
                { "type": "UiRect", "sizeDelta": [140, 40] }, { "type": "ScrollingPreview", "maskingRect": "@" } ] } ] }
            """);
        var label = thing.Find("Label")!.Get<UiRect>()!;
        // 60 frames of 0.05 add up to 3, during which the label still rests. It is on its way
        // after 25 more.
        Frames(60, 0.05f);
        Assert.Equal(0, label.AnchoredPosition.X);
        Frames(25, 0.05f);
        Assert.InRange(label.AnchoredPosition.X, -30, -10);
        Frames(60, 0.05f);
        // The label is 140 wide in a window of 100, and it stops 4 units short of the difference
        // of 40.
        Assert.Equal(-36, label.AnchoredPosition.X, 0.1f);
        Frames(60, 0.05f);
        Assert.Equal(0, label.AnchoredPosition.X);
    }

    private (SceneObject Thing, ScrollRectSnap Pager) MakePager()
    {
        var thing = Make(View.Replace("SIZE", "2000, 300").Replace("SCROLL", """
            { "type": "UiScrollView", "content": "@Content", "vertical": false }, { "type": "ScrollRectSnap", "screens": 5 }
            """));
        var pager = thing.Get<ScrollRectSnap>()!;
        pager.OnScrollBegan += () => _heard.Add("began");
        pager.OnScrollEnded += () => _heard.Add("ended");
        pager.OnSnapped += page => _heard.Add("snapped:" + page);
        return (thing, pager);
    }

    /// <summary>
    /// Moves in 20 equal steps, one for each frame. A drag from 110 to -110 thus advances 11 units
    /// a frame.
    /// </summary>
    private void SlowDrag(SceneObject thing, float from, float to)
    {
        InputFeed.Move(PlaceOf(thing, from));
        InputFeed.Press();
        Frames(2);
        foreach (var step in Enumerable.Range(1, 20))
        {
            InputFeed.Move(PlaceOf(thing, float.Lerp(from, to, step / 20f)));
            Frames(1);
        }

        // The rest takes the speed out of the drag, so the release counts as a slow drag and not
        // as a swipe. The frames after the release let the pager settle.
        Frames(60);
        InputFeed.Release();
        Frames(120);
    }

    private string Heard()
    {
        var heard = string.Join(" ", _heard);
        _heard.Clear();
        return heard;
    }
}
