/*
 * Runs motions on a MotionPhysical and checks its position, scale, visibility and running state
 * after a fixed number of frames. The constructor loads and instantiates the fish before each
 * test, which then starts a motion with RunMotion and advances time with Frames. Here a motion is
 * one step further than the count of frames: after three frames of an eighth, a one-second motion
 * stands at one half.
 */
using System.Collections.Generic;
using System.Numerics;
using Tech.Engine;
using Tech.Engine.Motions;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Tweens;

public sealed class MotionTests : HostTestBase
{
    private const float FrameSeconds = 0.125f;

    private readonly Fish _fish;

    public MotionTests()
    {
        _fish = new Fish(new EmptyScope());
        // Loading runs as a coroutine and needs frames to proceed, so these come before
        // Instantiate.
        new Coroutine(_fish.Load);
        Frames(3, FrameSeconds);
        _fish.Instantiate();
    }

    [Fact]
    public void MotionFollowsItsEasingCurveAndCanBePaused()
    {
        var move = _fish.RunMotion(new MoveTo(new Vector3(0, 5, 0), 1, MotionEase.InQuad));
        Frames(3, FrameSeconds);
        // InQuad squares the progress: 5 * 0.5 * 0.5 = 1.25.
        Assert.Equal(1.25f, _fish.Position.Y);
        _fish.PauseMotion();
        Frames(5, FrameSeconds);
        Assert.Equal(1.25f, _fish.Position.Y);
        _fish.ResumeMotion();
        // The remaining four eighths lead to the target; the motion is deleted only in the frame
        // after that.
        Frames(4, FrameSeconds);
        Assert.Equal(5, _fish.Position.Y);
        Frames(1, FrameSeconds);
        Assert.True(move.IsDeleted);
        Assert.False(_fish.IsMotionRunning);
    }

    [Fact]
    public void MotionSequenceRunsInOrderAndEmptiesItsList()
    {
        var called = 0;
        // RunMotion takes its parts out of this very list, so a caller can't use the list again
        // for a second run.
        List<Motion> motions = [new MoveBy(Vector3.UnitX, 0.25f), new Callback(_ => called++), new DelayTime(0.25f)];
        var all = _fish.RunMotion(motions);
        Frames(2, FrameSeconds);
        Assert.Equal(1f, _fish.Position.X);
        // The move is complete, but the next part starts only in the following frame.
        Assert.Equal(0, called);
        Frames(1, FrameSeconds);
        Assert.Equal(1, called);
        Frames(5, FrameSeconds);
        Assert.True(all.IsDeleted);
        Assert.Empty(motions);
    }

    [Fact]
    public void ParallelMotionEndsWithItsLastPart()
    {
        var both = _fish.RunMotion(new Parallel([new ScaleTo(new Vector3(2), 0.25f), new MoveBy(Vector3.UnitX, 1)]));
        Frames(5, FrameSeconds);
        Assert.Equal(new Vector3(2), _fish.LocalScale);
        // The scaling ended after a quarter of a second, yet the whole lasts as long as the move.
        Assert.False(both.IsDeleted);
        Frames(5, FrameSeconds);
        Assert.Equal(1f, _fish.Position.X);
        Assert.True(both.IsDeleted);
    }

    [Fact]
    public void ForeverMotionRepeatsUntilItIsStopped()
    {
        _fish.RunMotion(new Forever(new MoveBy(Vector3.UnitX, 0.25f)));
        Frames(10, FrameSeconds);
        Assert.True(_fish.Position.X > 2);
        Assert.True(_fish.IsMotionRunning);
        _fish.StopAllMotions();
        var place = _fish.Position;
        Frames(5, FrameSeconds);
        Assert.Equal(place, _fish.Position);
        Assert.False(_fish.IsMotionRunning);
    }

    [Fact]
    public void BlinkHidesThePhysicalAndLeavesItVisible()
    {
        // The duration is no multiple of the interval, so the blinking ends within an interval and
        // must still leave the fish active.
        _fish.RunMotion(new Blink(duration: 3 * FrameSeconds, interval: 2 * FrameSeconds));
        Frames(1, FrameSeconds);
        Assert.False(_fish.IsActive);
        Frames(3, FrameSeconds);
        Assert.True(_fish.IsActive);
        Assert.False(_fish.IsMotionRunning);
    }

    [Theory]
    [InlineData(RotateTo.Operator.INCREMENT, 90)]
    [InlineData(RotateTo.Operator.DECREMENT, 270)]
    public void RotateToTurnsAnExactHalfTurnInTheGivenDirection(RotateTo.Operator direction, float halfWayYaw)
    {
        _fish.RunMotion(new RotateTo(new Vector3(0, 180, 0), 1, direction));
        Frames(3, FrameSeconds);
        Assert.Equal(halfWayYaw, _fish.Transform.Euler.Y, 0.01f);
    }

    private sealed class Fish(Scope scope) : MotionPhysical(scope)
    {
        /// <summary>
        /// The fish has no prefab, and loading must cope with a null key.
        /// </summary>
        public override object? PrefabKey => null;
    }
}
