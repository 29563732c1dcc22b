/*
 * Exercises Glidex through its launching calls: timing, replacement, cancelling, relative and
 * returning tweens, value reports, paths and error messages. A test starts tweens on the ball,
 * lets Frames advance time by eighths of a second and then reads the transform, the tween or the
 * shared trace. Note makes the callbacks that fill this trace. The numbers rest on the first frame
 * of a tween showing its starting value, so that a linear second needs nine frames to reach its
 * end.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Tweens;

public sealed class TweenTests : HostTestBase
{
    private const float Eighth = 0.125f;

    private readonly SceneObject _ball;
    private readonly List<string> _trace = [];

    public TweenTests() => _ball = new SceneObject("Ball");

    private Vector3 Position => _ball.Transform.Position;

    [Fact]
    public void PingPongWritesAndCallsInOrder()
    {
        // One leg lasts 0.25 seconds, which is two steps of an eighth, so seven frames cover the
        // way there, the way back and the beginning of the next round.
        Glidex.MoveTo(_ball, Glidex.Hash(
            "x", 8, "time", 0.25, "easeType", "LINEAR", "loopType", Glidex.LoopType.pingPong,
            "onstart", Note("start"), "onupdate", Note("update"), "oncomplete", Note("complete")));
        for (var frame = 1; frame <= 7; frame++)
        {
            _trace.Add("|");
            Frames(1, Eighth);
            _trace.Add($"={Position.X}");
        }

        // The first "start" stands before any bar because MoveTo calls it directly. At a turn,
        // "start" of the new leg precedes "complete" of the old one.
        Assert.Equal(
            "start:0 | update:0 =0 | update:4 =4 | start:8 complete:8 =8 | update:8 =8 | update:4 =4 | start:0 complete:0 =0 | update:0 =0",
            string.Join(" ", _trace));
    }

    [Fact]
    public void AnEqualLaunchIsDroppedAndAnyOtherReplacesTheRunningTween()
    {
        var first = Glidex.MoveTo(_ball, new Vector3(8, 0, 0), 1, Glidex.EaseType.linear);
        Frames(3, Eighth);
        // Same object, target, time and easing: the newcomer is deleted at once and the running
        // tween goes on undisturbed.
        var equal = Glidex.MoveTo(_ball, new Vector3(8, 0, 0), 1, Glidex.EaseType.linear);
        Assert.True(equal.IsDeleted && !first.IsDeleted && !first.IsCanceled);
        var waits = new Coroutine(() => WaitFor(first));
        var other = Glidex.MoveTo(_ball, new Vector3(0, 8, 0), 1, Glidex.EaseType.linear);
        // Replacing cancels the old tween, and the cancelling passes on to the coroutine that
        // waits for it.
        Assert.True(first.IsCanceled && !first.IsDeleted && waits.IsCanceled);
        // Another kind leaves it alone.
        Glidex.ScaleTo(_ball, Vector3.Zero, 1);
        Frames(10, Eighth);
        Assert.Equal(new Vector3(0, 8, 0), Position);
        Assert.True(other.IsDeleted);
        Assert.Equal(0, Glidex.Count());
    }

    [Fact]
    public void DelayComesBeforeStartAndDeletionLeavesTheObjectWhereItIs()
    {
        var tween = Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "delay", 0.5, "easetype", "linear", "onstart", Note("start")));
        // Three frames are 0.375 of the 0.5 seconds of delay; after seven, at 0.875 seconds, the
        // move has begun.
        Frames(3, Eighth);
        Assert.Empty(_trace);
        Frames(4, Eighth);
        Assert.Single(_trace);
        var x = Position.X;
        Assert.InRange(x, 1, 3);
        tween.Delete();
        Frames(3, Eighth);
        Assert.Equal(x, Position.X);

        Glidex.MoveTo(_ball, Glidex.Hash("x", 0, "delay", 0.5, "onstart", Note("never"))).Delete();
        Frames(10, Eighth);
        // Still the one entry from the first tween: a tween deleted while it waits never calls its
        // "onstart".
        Assert.Single(_trace);
    }

    [Fact]
    public void APausedWaitIsNotWaitedForAgain()
    {
        Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "delay", 1, "easetype", "linear"));
        Glidex.Pause(_ball, "MOVE");
        // The pause outlasts the delay of one second.
        Frames(20, Eighth);
        Assert.Equal(0, Position.X);
        Glidex.Resume(_ball);
        Frames(5, Eighth);
        // Half of the way after five frames is possible only if the move starts right after
        // Resume.
        Assert.Equal(4, Position.X);
    }

    [Fact]
    public void ADestroyedObjectCancelsItsTweens()
    {
        var moving = Glidex.MoveTo(_ball, Vector3.One, 1);
        var waiting = Glidex.ScaleTo(_ball, Glidex.Hash("scale", Vector3.Zero, "delay", 9));
        var stopped = Glidex.RotateTo(_ball, Vector3.One, 1);
        _ball.Destroy();
        // Destroy leaves the tweens uncanceled until frames run, so a tween deleted in between
        // ends as deleted only.
        stopped.Delete();
        Frames();
        Assert.True(moving.IsCanceled && waiting.IsCanceled && !stopped.IsCanceled);
        Assert.Equal(0, Glidex.Count());
    }

    [Fact]
    public void ACallbackThatThrowsEndsOnlyItsOwnTween()
    {
        var bad = new SceneObject("Bad");
        Glidex.MoveTo(_ball, Vector3.One, 0.5f);
        var broken = Glidex.ValueTo(bad, Glidex.Hash("from", 0, "to", 1, "onupdate", (Action<object?>)(_ => throw new InvalidOperationException("broken"))));
        Frames(8, Eighth);
        // The exception is logged once, and the throwing tween does not call again in the later
        // frames.
        Assert.Single(TakeErrors());
        Assert.True(broken.IsDeleted);
        Assert.Equal(Vector3.One, Position);
    }

    [Fact]
    public void TurnsTakeTheShorterWayAndRelativeTweensAdd()
    {
        _ball.Transform.Euler = new Vector3(0, 350, 0);
        Glidex.RotateTo(_ball, new Vector3(0, 10, 0), 1, Glidex.EaseType.linear);
        Frames(5, Eighth);
        // 350 to 10 is a turn of 20 degrees through 360, reached halfway.
        Assert.Equal(0, Turned(0), 0.01f);
        Frames(6, Eighth);
        Assert.Equal(0, Turned(10), 0.01f);

        // Half of a full turn, added to the yaw of 10, gives 190.
        Glidex.RotateBy(_ball, new Vector3(0, 0.5f, 0), 1);
        Glidex.MoveBy(_ball, Glidex.Hash("z", 2, "space", "self"));
        // The scale is multiplied, not added to: 1 by 2 is 2.
        Glidex.ScaleBy(_ball, new Vector3(2), 1);
        Frames(12, Eighth);
        Assert.Equal(0, Turned(190), 0.01f);
        Assert.Equal(new Vector3(2), _ball.Transform.LocalScale);

        // Gives the signed difference between the yaw and an angle, from -180 up to 180. For a yaw
        // of 350 and an angle of 10 it is (340 + 540) % 360 - 180 = -20. The 540 keeps the
        // remainder positive for differences down to -540.
        float Turned(float from) => (_ball.Transform.Euler.Y - from + 540) % 360 - 180;
    }

    [Fact]
    public void ShakesPunchesAndFromTweensEndWhereTheObjectWas()
    {
        _ball.Transform.Position = new Vector3(1, 2, 3);
        Glidex.ShakePosition(_ball, new Vector3(0.5f), 1);
        Glidex.PunchScale(_ball, new Vector3(0.2f, 0.2f, 0), 1);
        Frames(1, Eighth);
        // A shake begins with its full amount, so its first frame can be checked exactly.
        Assert.Equal(new Vector3(1.5f, 2.5f, 3.5f), Position);
        Frames(1, Eighth);
        Assert.NotEqual(1, _ball.Transform.LocalScale.X);
        Assert.Equal(1, _ball.Transform.LocalScale.Z);
        Frames(10, Eighth);
        Assert.Equal(new Vector3(1, 2, 3), Position);
        Assert.Equal(Vector3.One, _ball.Transform.LocalScale);

        Glidex.ScaleFrom(_ball, Vector3.Zero, 1);
        // The scale is set within the call; the tween then leads back to the scale that the object
        // had before.
        Assert.Equal(Vector3.Zero, _ball.Transform.LocalScale);
        Frames(10, Eighth);
        Assert.Equal(Vector3.One, _ball.Transform.LocalScale);
    }

    [Fact]
    public void ValuesRiseEvenlyAndReachTheirEnd()
    {
        var heard = new List<object?>();
        Action<object?> hear = heard.Add;
        Glidex.ValueTo(_ball, Glidex.Hash("from", 0, "to", 100, "time", 0.5, "onupdate", hear));
        Frames(6, Eighth);
        // Four steps of 25, reported as floats although integers were given. The sixth frame comes
        // after the end and reports nothing.
        Assert.Equal([0f, 25f, 50f, 75f, 100f], heard);

        foreach (var (from, to) in new (object, object)[]
        {
            (Vector2.Zero, Vector2.One), (Vector3.Zero, Vector3.One), (new Rect(0, 0, 1, 1), new Rect(1, 2, 3, 4)), (Color.White, Color.Black),
        })
        {
            Glidex.ValueTo(_ball, Glidex.Hash("from", from, "to", to, "time", 0, "onupdate", hear));
            Frames(2);
            // Only the last value counts here, because the list still holds those of the earlier
            // rounds.
            Assert.Equal(to, heard.Last());
        }
    }

    [Fact]
    public void APathPassesItsPoints()
    {
        Vector3[] path = [Vector3.Zero, new(1, 1, 0), new(2, 0, 0)];
        Glidex.MoveTo(_ball, Glidex.Hash("path", path, "time", 1, "easetype", "linear"));
        Frames(5, Eighth);
        Assert.Equal(path[1], Position);
        Frames(6, Eighth);
        Assert.Equal(path[2], Position);
        // The straight legs add up to about 2.828, and the curve through the points is a little
        // longer.
        Assert.InRange(Glidex.PathLength(path), 2.83f, 3.2f);
    }

    [Fact]
    public void WhatMakesNoSenseIsSaid()
    {
        var said = new List<string>();
        EngineLog.Message += Listen;
        Assert.Null(Glidex.Hash("x", 1, "y"));
        Assert.Null(Glidex.ValueTo(_ball, Glidex.Hash("from", 0, "to", 1)));
        Assert.Null(Glidex.ValueTo(_ball, Glidex.Hash("from", "a", "to", 1, "onupdate", Note(""))));
        Assert.True(Glidex.LookTo(_ball, Glidex.Hash("time", 1)).IsDeleted);
        Assert.True(Glidex.MoveTo(_ball, Glidex.Hash("path", new Vector3[1])).IsDeleted);
        Assert.True(Glidex.MoveTo(_ball, Glidex.Hash("x", 1, "onstart", "MethodName")).IsDeleted);
        // An unknown ease does not stop the launch, so this tween is the one still counted at the
        // end.
        Glidex.MoveTo(_ball, Glidex.Hash("x", 1, "easetype", "easeInNothing"));
        // Taken off the static event, so that messages of other tests don't reach this list.
        EngineLog.Message -= Listen;
        Assert.Equal(7, said.Count);
        // An unknown ease is only a warning.
        Assert.Equal(6, TakeErrors().Count);
        Assert.Equal(1, Glidex.Count());

        void Listen(string text, string stack, LogKind kind) => said.Add(text);
    }

    /// <summary>
    /// Yields the transient once, so a coroutine made from it lasts until the transient ends.
    /// </summary>
    private static IEnumerator WaitFor(Transient transient)
    {
        yield return transient;
    }

    /// <summary>
    /// The position is read when the callback runs, not when it is made.
    /// </summary>
    private Action<object?> Note(string what) => _ => _trace.Add($"{what}:{Position.X}");
}
