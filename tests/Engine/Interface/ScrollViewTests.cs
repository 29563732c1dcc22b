/*
 * Checks a horizontal scroll view through normalized positions, drags and the mouse wheel. The
 * constructor puts 1000 units of content into a window 400 wide, so the content's corner can
 * travel from 0 to -600. Each test then sets a position or queues input, steps frames and reads
 * the corner back.
 */
using System.Numerics;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Interface;

public sealed class ScrollViewTests : EngineTest
{
    private readonly InterfaceRig _rig;
    private readonly UiScrollView _view;
    private readonly UiRect _content;

    public ScrollViewTests()
    {
        _rig = new InterfaceRig(Host);
        var window = _rig.Add<UiImage>("view", 100, 100, 400, 200);
        _content = _rig.Add<UiRect>("content", 0, 0, 1000, 200, window.Transform);
        _view = window.SceneObject.Add<UiScrollView>();
        _view.Content = _content;
        _view.Vertical = false;
        Step();
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.5f, -300)]
    [InlineData(1, -600)]
    public void ScrollViewNormalizedPositionRunsFromLeftToRight(float position, float corner)
    {
        // The corner is the position times the hidden width: 0.5 * (400 - 1000) = -300.
        _view.NormalizedPosition = new Vector2(position, 0);
        Assert.Equal(corner, _content.CornerPosition.X, 0.01f);
        Assert.Equal(position, _view.NormalizedPosition.X, 1e-4f);
        // The content must stay where code has put it and not drift in later frames.
        Step(10);
        Assert.Equal(corner, _content.CornerPosition.X, 0.01f);
    }

    [Fact]
    public void ScrollViewContentFollowsTheDragAndGlidesOn()
    {
        var speedAtRelease = 0f;
        var triggers = _view.SceneObject.Add<PointerTriggers>();
        // Stays 0 until the drag ends, so it also tells whether the release has happened.
        triggers.Add(PointerEventKind.DragEnd, _ => speedAtRelease = _view.Velocity.X);
        InputFeed.Drag(new Vector2(450, 200), new Vector2(350, 200), steps: 5);
        Step(6);
        Assert.Equal(-100, _content.CornerPosition.X, 0.5f);
        // The pointer has not been released yet.
        Assert.Equal(0, speedAtRelease);
        Step(20);
        Assert.True(speedAtRelease < -200, $"{speedAtRelease}");
        // The drag itself covers only 100 units, so anything beyond must come from gliding.
        Assert.True(_content.CornerPosition.X < -110);
        Assert.Equal(0, _content.CornerPosition.Y, 0.01f);
    }

    [Fact]
    public void ScrollViewContentPulledPastItsEndComesBack()
    {
        InputFeed.Drag(new Vector2(150, 200), new Vector2(450, 200), steps: 3);
        Step(4);
        // The pointer pulls 300 units past the left end, but the content yields by less.
        Assert.InRange(_content.CornerPosition.X, 50, 250);
        Assert.True(_view.NormalizedPosition.X < 0);
        Step(60);
        Assert.Equal(0, _content.CornerPosition.X, 0.1f);
    }

    [Fact]
    public void ScrollViewWheelStopsAtTheEnds()
    {
        InputFeed.Move(new Vector2(200, 200));
        // Two notches move 120 units, so one is worth 60.
        TurnWheel(-2);
        Step(2);
        Assert.Equal(-120, _content.CornerPosition.X, 0.01f);
        // Twelve notches would lead to -840, but the end at -600 holds.
        TurnWheel(-12);
        Step(2);
        Assert.Equal(-600, _content.CornerPosition.X, 0.01f);
        TurnWheel(12);
        Step(2);
        Assert.Equal(0, _content.CornerPosition.X, 0.01f);
    }

    private static void TurnWheel(float notches) => InputModule.Current.Add(new InputEvent(InputKind.Wheel, new Vector2(0, notches)));
}
