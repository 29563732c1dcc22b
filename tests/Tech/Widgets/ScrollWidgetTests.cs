/*
 * Checks the paging, clamping and sliding widgets by feeding pointer input and running frames.
 * CreatePager builds a view over five pages and passes the events of the pager to Record, and
 * TakeEvents returns what was recorded since it was last called. SlowDrag moves the pointer
 * gradually and rests before the release, while a swipe lets go in motion. Most checks come after
 * 120 frames, which give the pager time to settle, and those after two frames look at the state
 * during a gesture or right after an input.
 */
using System.Linq;
using System.Numerics;
using GameEngine;
using Velmont.EngineUI;
using Xunit;

namespace Tests.Widgets;

public sealed class ScrollWidgetTests : WidgetTest
{
    /// <summary>
    /// A template in which SCROLL stands for the scrolling components and SIZE for the size of the
    /// content. The upper left anchor and pivot make position zero the start of the content.
    /// </summary>
    private const string View = """
        { "name": "View", "components": [
            { "type": "UiRect", "sizeDelta": [400, 300] }, { "type": "UiImage" }, SCROLL ],
          "children": [ { "name": "Content", "components": [
            { "type": "UiRect", "anchorMin": [0, 1], "anchorMax": [0, 1], "pivot": [0, 1], "anchoredPosition": [0, 0], "sizeDelta": [SIZE] } ] } ] }
        """;

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void ScrollRectSnapTurnsOnePageOnASwipeAndToTheNearestOnASlowDrag(bool useEngineEvents, bool fromButton)
    {
        var (widget, pager) = CreatePager();
        pager.useEngineEvents = useEngineEvents;
        if (fromButton)
        {
            // The image and the button put something that can be pressed between the pointer and
            // the view, so this case shows that a drag begun there still turns pages.
            widget.Find("Content")!.Add<UiImage>();
            widget.Find("Content")!.Add<UiButton>();
        }

        // The swipe covers 120 of the 400 units of a page. By distance alone, page 0 would still
        // be the nearest.
        InputFeed.Drag(ScreenPositionOf(widget, 60), ScreenPositionOf(widget, -60), 4);
        Frames(120);
        Assert.Equal(1, pager.CurrentPoint);
        // This fixes the order for listeners: the snap is reported before the end of the scroll.
        Assert.Equal("began snapped:1 ended", TakeEvents());
        // Drag a little further than half a page, and rest before the release.
        SlowDrag(widget, 110, -110);
        Assert.Equal(2, pager.CurrentPoint);
        // 160 units are less than the 200 of half a page, so the pager returns to page 2 once the
        // pointer has rested.
        SlowDrag(widget, 80, -80);
        Assert.Equal(2, pager.CurrentPoint);
        // The position runs from 0 to 1 over four steps between five pages, which puts page 2 at
        // 0.5.
        Assert.Equal(0.5f, widget.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
    }

    /// <summary>On a slow machine, a whole swipe may arrive within one frame.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ScrollRectSnapTurnsOnePageOnASwipeWithinOneFrame(bool useEngineEvents)
    {
        var (widget, pager) = CreatePager();
        pager.useEngineEvents = useEngineEvents;
        // A negative distance moves the pointer to the left and turns to the next page. Each swipe
        // starts from the page where the one before it ended.
        foreach (var (distance, page) in new[] { (-40, 1), (-40, 2), (40, 1) })
        {
            // The pointer arrives a frame early, so that the approach is not part of the swipe.
            // From the press to the release no frame runs.
            InputFeed.Move(ScreenPositionOf(widget, 0));
            Frames(1);
            InputFeed.Press();
            InputFeed.Move(ScreenPositionOf(widget, distance / 2));
            InputFeed.Move(ScreenPositionOf(widget, distance));
            InputFeed.Release();
            Frames(120);
            Assert.Equal(page, pager.CurrentPoint);
        }
    }

    [Fact]
    public void ScrollRectSnapPulledPastItsStartReturnsToTheFirstPage()
    {
        var (widget, pager) = CreatePager();
        pager.ScrollToPage(1);
        Frames(120);
        // The content is 400 units in at page 1 and is pulled back by 500, so it is 100 units past
        // its start when released.
        SlowDrag(widget, -150, 350);
        Assert.Equal(0, pager.CurrentPoint);
        Assert.Equal(0, widget.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
        // Shows that the page number did not fall below 0 either, as one step from there leads to
        // page 1.
        pager.Right();
        Assert.Equal(1, pager.CurrentPoint);
    }

    [Fact]
    public void ScrollRectSnapLockedPagesStopOnlyDrags()
    {
        var (widget, pager) = CreatePager();
        pager.LockPages = true;
        pager.MaxUnlockedPage = 1;
        // One swipe is enough to reach the last unlocked page, and the other two must not pass it.
        for (var i = 0; i < 3; i++)
        {
            InputFeed.Drag(ScreenPositionOf(widget, 60), ScreenPositionOf(widget, -60), 4);
            Frames(120);
        }

        Assert.Equal(1, pager.CurrentPoint);
        // The lock does not hold for calls from code, which can go to a page beyond it.
        pager.ScrollToPage(2);
        Assert.Equal(2, pager.CurrentPoint);
    }

    [Fact]
    public void ScrollRectSnapStopsAtItsLastPage()
    {
        var (_, pager) = CreatePager();
        // A page number beyond the end is limited to the last of the five pages, 4.
        pager.ScrollToPage(99);
        Assert.Equal(4, pager.CurrentPoint);
        // Empties the record, so that the next check covers only the call to Right.
        TakeEvents();
        pager.Right();
        Assert.Equal("", TakeEvents());
        // With one page the first is also the last, so Right has nowhere to go and again reports
        // nothing.
        pager.SetScreens(1);
        TakeEvents();
        pager.Right();
        Assert.Equal("", TakeEvents());
    }

    [Fact]
    public void ScrollRectSnapCanTurnPagesWhileItsViewCannotBeDragged()
    {
        var (widget, pager) = CreatePager();
        var view = widget.Get<UiScrollView>()!;
        InputFeed.Move(ScreenPositionOf(widget, 60));
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(ScreenPositionOf(widget, -60));
        Frames(2);
        // Makes sure that the drag has really moved the view. Otherwise the return to 0 below
        // would prove nothing.
        Assert.NotEqual(0, view.NormalizedPosition.X, 0.001f);

        // The pointer is still down here. Turning the direction off must end the hold of the drag
        // on the content and let it go back to page 0.
        view.Horizontal = false;
        Frames(120);
        Assert.Equal(0, view.NormalizedPosition.X, 0.001f);
        InputFeed.Release();
        pager.ScrollToPage(2);
        Frames(120);
        // Horizontal is still off at this point, so it stops drags but not the movement that the
        // pager makes itself.
        Assert.Equal(pager.points[2], view.NormalizedPosition.X, 0.001f);
    }

    [Fact]
    public void ScrollRectSnapStaysAtItsPageWhenTheWheelTurns()
    {
        var (widget, pager) = CreatePager();
        pager.ScrollToPage(2);
        Frames(120);
        InputFeed.Move(ScreenPositionOf(widget, 0));
        InputModule.Current.Add(new InputEvent(InputKind.Wheel, -Vector2.UnitY));
        // Two frames are too few for a slow return to go unnoticed, so the wheel must not move the
        // view away in the first place.
        Frames(2);
        Assert.Equal(pager.points[2], widget.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
    }

    [Fact]
    public void ScrollRectSnapHiddenDuringADragReturnsToItsPage()
    {
        var (widget, pager) = CreatePager();
        InputFeed.Move(ScreenPositionOf(widget, 60));
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(ScreenPositionOf(widget, -60));
        Frames(2);
        // The view is hidden while the pointer is down, and the release comes before it is shown
        // again. The pager therefore has to give up the drag without seeing its end.
        widget.Active = false;
        InputFeed.Release();
        Frames(2);
        widget.Active = true;
        Frames(120);
        Assert.Equal(0, pager.CurrentPoint);
        Assert.Equal(0, widget.Get<UiScrollView>()!.NormalizedPosition.X, 0.001f);
        // There are two beginnings but one end, so a listener cannot rely on the two coming in
        // pairs when a view is hidden during a drag.
        Assert.Equal("began began snapped:0 ended", TakeEvents());
    }

    /// <summary>
    /// The replacement takes in the closing brace after SIZE, so that a column can be added to the
    /// content. Its upper padding of 500 makes it report the full height without any children.
    /// </summary>
    [Fact]
    public void ScrollRectImprovedKeepsClampedContentWithinItsBounds()
    {
        // The content is 200 units taller than the view. The layout group must report the same height, because the limit is calculated from it.
        var widget = CreateWidget(View.Replace("[SIZE] }", """[400, 500] }, { "type": "UiColumn", "padding": { "top": 500 } }""").Replace("SCROLL", """
            { "type": "ScrollRectImproved", "content": "@Content", "horizontal": false, "clampToContentHeight": true }
            """));
        var content = widget.Get<ScrollRectImproved>()!.Content!;
        InputFeed.Move(ScreenPositionOf(widget));
        InputFeed.Press();
        Frames(2);
        InputFeed.Move(ScreenPositionOf(widget, 0, -100));
        Frames(2);
        // Content at its start does not follow a pull downwards.
        Assert.Equal(Vector2.Zero, content.AnchoredPosition);
        InputFeed.Move(ScreenPositionOf(widget, 50, 100));
        Frames(2);
        // The distance counts from the press at 0 and not from the lowest point at -100, so the
        // content follows by 100 and not by 200. The 50 units to the side have no effect on the
        // height.
        Assert.Equal(100, content.AnchoredPosition.Y, 0.5f);
        InputFeed.Move(ScreenPositionOf(widget, 50, 300));
        Frames(2);
        // A pull of 300 is cut to the 200 units by which the content exceeds the view: 500 - 300.
        Assert.Equal(200, content.AnchoredPosition.Y, 0.5f);
    }

    [Fact]
    public void ScrollingPreviewSlidesALongLabelToItsEndAndJumpsBack()
    {
        var widget = CreateWidget("""
            { "name": "Window", "components": [ { "type": "UiRect", "sizeDelta": [100, 40] } ],
              "children": [ { "name": "Label", "components": [
                { "type": "UiRect", "sizeDelta": [140, 40] }, { "type": "ScrollingPreview", "maskingRect": "@" } ] } ] }
            """);
        var label = widget.Find("Label")!.Get<UiRect>()!;
        // The label waits first: after 60 frames of 0.05, or 3 in all, it has not moved. The next
        // 25 frames catch it halfway, and 60 more bring it to its end.
        Frames(60, 0.05f);
        Assert.Equal(0, label.AnchoredPosition.X);
        Frames(25, 0.05f);
        Assert.InRange(label.AnchoredPosition.X, -30, -10);
        Frames(60, 0.05f);
        // The label is 40 units wider than its window, and the last 4 are an empty margin.
        Assert.Equal(-36, label.AnchoredPosition.X, 0.1f);
        Frames(60, 0.05f);
        // The exact 0 shows that the label is back at its start and waiting again, not sliding
        // back.
        Assert.Equal(0, label.AnchoredPosition.X);
    }

    /// <summary>
    /// The content is 2000 units wide and the view 400, which makes the five pages that the pager
    /// is told of. Listeners are added before any frame that a test runs.
    /// </summary>
    private (SceneObject Widget, ScrollRectSnap Pager) CreatePager()
    {
        var widget = CreateWidget(View.Replace("SIZE", "2000, 300").Replace("SCROLL", """
            { "type": "UiScrollView", "content": "@Content", "vertical": false }, { "type": "ScrollRectSnap", "screens": 5 }
            """));
        var pager = widget.Get<ScrollRectSnap>()!;
        pager.OnScrollBegan += () => Record("began");
        pager.OnScrollEnded += () => Record("ended");
        pager.OnSnapped += page => Record("snapped:" + page);
        return (widget, pager);
    }

    /// <summary>
    /// From and to are horizontal distances passed to ScreenPositionOf. The two frames after the
    /// press let it register before the pointer moves.
    /// </summary>
    private void SlowDrag(SceneObject widget, float from, float to)
    {
        InputFeed.Move(ScreenPositionOf(widget, from));
        InputFeed.Press();
        Frames(2);
        foreach (var step in Enumerable.Range(1, 20))
        {
            InputFeed.Move(ScreenPositionOf(widget, float.Lerp(from, to, step / 20f)));
            Frames(1);
        }

        // Without this rest the pointer would still have speed at the release, and the drag could
        // pass for a swipe.
        Frames(60);
        InputFeed.Release();
        Frames(120);
    }
}
