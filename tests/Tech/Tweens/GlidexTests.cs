/*
 * Runs Glidex tweens on a scene object and checks positions, callbacks and lifetimes after a fixed
 * number of frames. Each test launches tweens on the ball that the constructor makes, advances
 * time with Frames, then reads the transform or the returned tween. Callbacks made by Record write
 * into a shared trace, so a test can compare the order of calls as well as the values. A tween
 * spends its first frame at its starting value, so a linear tween of one second stands at n/8
 * after n + 1 frames of an eighth. xUnit creates a new instance for each test, so the ball and the
 * trace start afresh.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Tweens;

public sealed class GlidexTests : HostTestBase
{
    /// <summary>
    /// An eighth is exact in binary, so sums of frames carry no rounding error and many positions
    /// can be compared for equality.
    /// </summary>
    private const float FrameSeconds = 0.125f;

    private readonly SceneObject _ball;
    private readonly List<string> _trace = [];

    public GlidexTests() => _ball = new SceneObject("Ball");

    /// <summary>
    /// Reads the transform anew on each access, so a callback sees the position at the moment it is
    /// called.
    /// </summary>
    private Vector3 Position => _ball.Transform.Position;

    [Fact]
    public void GlidexPingPongMovesAndCallsBackInOrder()
    {
        // The key "easeType" and the value "LINEAR" are written differently from the "easetype"
        // and "linear" of other tests, so this also covers letter case. At 0.25 seconds, one leg
        // takes two frame steps: 0, 4, 8.
        Glidex.MoveTo(_ball, Glidex.Hash(
            "x", 8, "time", 0.25, "easeType", "LINEAR", "loopType", Glidex.LoopType.pingPong,
            "onstart", Record("start"), "onupdate", Record("update"), "oncomplete", Record("complete")));
        for (var frame = 1; frame <= 7; frame++)
        {
            // The bar separates frames in the trace. What stands before the first bar was called
            // inside MoveTo itself, which is how the test sees that "start" does not wait for a
            // frame.
            _trace.Add("|");
            Frames(1, FrameSeconds);
            _trace.Add($"={Position.X}");
        }

        // At each turn the next leg's "start" comes before the "complete" of the leg that ended,
        // and that frame has no "update". The following frame updates at the turning point again,
        // so 8 is seen in two frames running.
        Assert.Equal(
            "start:0 | update:0 =0 | update:4 =4 | start:8 complete:8 =8 | update:8 =8 | update:4 =4 | start:0 complete:0 =0 | update:0 =0",
            string.Join(" ", _trace));
    }

    [Fact]
    public void GlidexIgnoresAnEqualTweenAndReplacesTheRunningOneByAnotherOfItsKind()
    {
        // This tween differs from the next only in the "id", which does not count when tweens are
        // compared.
        var first = Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "easetype", "linear"));
        Frames(3, FrameSeconds);
        var equal = Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "easetype", "linear", "id", "second"));
        Assert.True(equal.IsDeleted);
        Assert.False(first.IsDeleted);
        Assert.False(first.IsCanceled);
        // A coroutine that waits for the first tween, to show that cancelling a tween also cancels
        // what waits for it.
        var waits = new Coroutine(() => WaitFor(first));
        // The target differs, so the running move gives way. It ends as canceled and not as
        // deleted, the state of a tween that finished or was dropped.
        var other = Glidex.MoveTo(_ball, new Vector3(0, 8, 0), 1, Glidex.EaseType.linear);
        Assert.True(first.IsCanceled);
        Assert.False(first.IsDeleted);
        Assert.True(waits.IsCanceled);
        // A tween of another kind does not replace it.
        Glidex.ScaleTo(_ball, Vector3.Zero, 1);
        // Ten frames are 1.25 seconds, enough for both one-second tweens. X must return to 0 from
        // where the first move had left it.
        Frames(10, FrameSeconds);
        Assert.Equal(new Vector3(0, 8, 0), Position);
        Assert.True(other.IsDeleted);
        Assert.Equal(0, Glidex.Count());
    }

    [Fact]
    public void GlidexTweenStartsAfterItsDelay()
    {
        Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "delay", 0.5, "easetype", "linear", "onstart", Record("start")));
        // Three frames are 0.375 seconds, still within the delay of 0.5. Four more bring it to
        // 0.875, when the move has started but is far from its end.
        Frames(3, FrameSeconds);
        Assert.Empty(_trace);
        Frames(4, FrameSeconds);
        Assert.Single(_trace);
        Assert.InRange(Position.X, 1, 3);
    }

    [Fact]
    public void DeletedGlidexTweenLeavesItsObjectInPlace()
    {
        var tween = Glidex.MoveTo(_ball, new Vector3(8, 0, 0), 1, Glidex.EaseType.linear);
        Frames(4, FrameSeconds);
        var x = Position.X;
        // The range makes sure that the ball is under way, so the later comparison can tell
        // staying in place from jumping to either end.
        Assert.InRange(x, 1, 7);
        tween.Delete();
        Frames(3, FrameSeconds);
        Assert.Equal(x, Position.X);
    }

    [Fact]
    public void GlidexTweenDeletedDuringItsDelayNeverStarts()
    {
        Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "delay", 0.5, "onstart", Record("start"))).Delete();
        // 1.25 seconds go well past the delay, so a start that was still pending would show in the
        // trace.
        Frames(10, FrameSeconds);
        Assert.Empty(_trace);
        Assert.Equal(0, Position.X);
    }

    [Fact]
    public void GlidexTweenPausedDuringItsDelayStartsAtOnceWhenResumed()
    {
        Glidex.MoveTo(_ball, Glidex.Hash("x", 8, "time", 1, "delay", 1, "easetype", "linear"));
        // The kind of tween is matched without regard to case.
        Glidex.Pause(_ball, "MOVE");
        // 2.5 seconds pass, more than the whole delay, while the tween is paused.
        Frames(20, FrameSeconds);
        Assert.Equal(0, Position.X);
        Glidex.Resume(_ball);
        // Five frames give 0, 1, 2, 3, 4. If the delay of one second were waited for again, the
        // ball would still be at 0.
        Frames(5, FrameSeconds);
        Assert.Equal(4, Position.X);
    }

    [Fact]
    public void DestroyedObjectCancelsItsGlidexTweens()
    {
        var moving = Glidex.MoveTo(_ball, Vector3.One, 1);
        var waiting = Glidex.ScaleTo(_ball, Glidex.Hash("scale", Vector3.Zero, "delay", 9));
        var stopped = Glidex.RotateTo(_ball, Vector3.One, 1);
        _ball.Destroy();
        // Deleted after Destroy but before the next frame, and it must end as not canceled: the
        // cancelling happens when frames run, not inside Destroy.
        stopped.Delete();
        Frames();
        Assert.True(moving.IsCanceled);
        Assert.True(waiting.IsCanceled);
        Assert.False(stopped.IsCanceled);
        Assert.Equal(0, Glidex.Count());
    }

    [Fact]
    public void ExceptionInAGlidexCallbackEndsOnlyItsOwnTween()
    {
        var bad = new SceneObject("Bad");
        Glidex.MoveTo(_ball, Vector3.One, 0.5f);
        // The broken tween has an object of its own, so the ball's move shows whether other tweens
        // still run after the exception.
        var broken = Glidex.ValueTo(bad, Glidex.Hash("from", 0, "to", 1, "onupdate", (Action<object?>)(_ => throw new InvalidOperationException("broken"))));
        Frames(8, FrameSeconds);
        // The exception is expected as a logged error; it does not come out of Frames.
        ClaimErrors("broken");
        Assert.True(broken.IsDeleted);
        Assert.Equal(Vector3.One, Position);
    }

    [Fact]
    public void GlidexRotatesTheShorterWay()
    {
        _ball.Transform.Euler = new Vector3(0, 350, 0);
        Glidex.RotateTo(_ball, new Vector3(0, 10, 0), 1, Glidex.EaseType.linear);
        Frames(5, FrameSeconds);
        // Halfway from 350 to 10 by the shorter way is 360, the same yaw as 0; the longer way
        // would be at 180. AssertYaw brings the difference into the range from -180 to 180, so 360
        // against 0 gives (360 + 540) % 360 - 180 = 0.
        AssertYaw(0);
        Frames(6, FrameSeconds);
        AssertYaw(10);
    }

    [Fact]
    public void RelativeGlidexTweensStartFromTheCurrentValues()
    {
        _ball.Transform.Euler = new Vector3(0, 10, 0);
        _ball.Transform.LocalScale = new Vector3(3);
        // RotateBy counts in full turns: 0.5 is 180 degrees, which takes the yaw from 10 to 190.
        // ScaleBy multiplies, so 3 becomes 6.
        Glidex.RotateBy(_ball, new Vector3(0, 0.5f, 0), 1);
        Glidex.ScaleBy(_ball, new Vector3(2), 1);
        Frames(12, FrameSeconds);
        AssertYaw(190);
        Assert.Equal(new Vector3(6), _ball.Transform.LocalScale);
    }

    [Fact]
    public void GlidexMovesAlongTheAxesOfTheObjectInItsOwnSpace()
    {
        _ball.Transform.Euler = new Vector3(0, 190, 0);
        Glidex.MoveBy(_ball, Glidex.Hash("z", 2, "space", "self", "time", 1));
        Frames(12, FrameSeconds);
        // The ball started at the origin, so its position is the whole displacement and can be
        // compared with its own forward axis.
        Assert.Equal(0, Vector3.Distance(_ball.Transform.Forward * 2, Position), 0.001f);
    }

    [Fact]
    public void GlidexMoveByFacesItsDirectionWithoutLeavingItsLine()
    {
        _ball.Transform.Euler = new Vector3(0, 90, 0);
        // With no "space" given, x is the object's own axis, which at a yaw of 90 points along
        // negative world Z. The ball turns to yaw 180 while it moves, and the direction must stay
        // the one it had at the start.
        Glidex.MoveBy(_ball, Glidex.Hash("x", 10, "orienttopath", true, "time", 1));
        Frames(12, FrameSeconds);
        Assert.Equal(0, Vector3.Distance(new Vector3(0, 0, -10), Position), 0.001f);
        Assert.Equal(180, _ball.Transform.Euler.Y, 0.01f);
    }

    [Fact]
    public void GlidexShakePunchAndFromTweensEndAtTheOriginalValues()
    {
        _ball.Transform.Position = new Vector3(1, 2, 3);
        Glidex.ShakePosition(_ball, new Vector3(0.5f), 1);
        Glidex.PunchScale(_ball, new Vector3(0.2f, 0.2f, 0), 1);
        Frames(1, FrameSeconds);
        // The first frame of a shake is displaced by the full amount on each axis, which makes it
        // predictable.
        Assert.Equal(new Vector3(1.5f, 2.5f, 3.5f), Position);
        // A punch still has its original scale in its first frame, so a second one is needed to
        // see a change. Z has an amount of 0 and must stay at 1.
        Frames(1, FrameSeconds);
        Assert.NotEqual(1, _ball.Transform.LocalScale.X);
        Assert.Equal(1, _ball.Transform.LocalScale.Z);
        Frames(10, FrameSeconds);
        Assert.Equal(new Vector3(1, 2, 3), Position);
        Assert.Equal(Vector3.One, _ball.Transform.LocalScale);

        Glidex.ScaleFrom(_ball, Vector3.Zero, 1);
        // A "From" tween puts the object at the given value within the call, before any frame, and
        // then runs back to the value it found.
        Assert.Equal(Vector3.Zero, _ball.Transform.LocalScale);
        Glidex.MoveFrom(_ball, Vector3.Zero, 1);
        Assert.Equal(Vector3.Zero, Position);
        Frames(10, FrameSeconds);
        Assert.Equal(Vector3.One, _ball.Transform.LocalScale);
        Assert.Equal(new Vector3(1, 2, 3), Position);
    }

    [Fact]
    public void GlidexValueToReportsEvenStepsUpToTheEnd()
    {
        var values = new List<object?>();
        Action<object?> record = values.Add;
        Glidex.ValueTo(_ball, Glidex.Hash("from", 0, "to", 100, "time", 0.5, "onupdate", record));
        Frames(6, FrameSeconds);
        // Half a second has four steps, hence five values; the sixth frame adds none. Integers are
        // given but floats are reported, and the steps are even without an "easetype".
        Assert.Equal([0f, 25f, 50f, 75f, 100f], values);

        foreach (var (from, to) in new (object, object)[]
        {
            (Vector2.Zero, Vector2.One), (Vector3.Zero, Vector3.One), (new Rect(0, 0, 1, 1), new Rect(1, 2, 3, 4)), (Color.White, Color.Black),
        })
        {
            // With a time of 0 the end value must be reported within two frames. It is compared as
            // an object, so its type must match that of the argument.
            Glidex.ValueTo(_ball, Glidex.Hash("from", from, "to", to, "time", 0, "onupdate", record));
            Frames(2);
            Assert.Equal(to, values.Last());
        }
    }

    [Fact]
    public void GlidexUpdatesMoveAnObjectCloserInEachFrameWithoutAllocating()
    {
        var other = new SceneObject("Cube");
        // The first calls compile the code.
        for (var call = 0; call < 3; call++)
        {
            Frames(1, FrameSeconds);
            var before = Position.X;
            // Only the calls with plain arguments are measured; the ones with a Hash build an
            // argument table and stay outside.
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            Glidex.MoveUpdate(_ball, new Vector3(8, 0, 0), 8);
            Glidex.ScaleUpdate(_ball, Vector3.Zero, 8);
            Glidex.RotateUpdate(_ball, new Vector3(0, 350, 0), 8);
            allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
            Glidex.MoveUpdate(other, Glidex.Hash("x", 8, "time", 8));
            Glidex.ScaleUpdate(other, Glidex.Hash("scale", Vector3.Zero, "time", 8));
            Glidex.RotateUpdate(other, Glidex.Hash("y", 350, "time", 8));
            Assert.True(call == 0 || allocated == 0, $"{allocated} bytes");
            Assert.True(Position.X > before);
        }

        Assert.InRange(Position.X, 0.1f, 7.9f);
        Assert.InRange(_ball.Transform.LocalScale.X, 0.1f, 0.9f);
        // From 0 to 350 the shorter way leads downwards, so the yaw lies between 350 and 360.
        // Adding 360 first also handles a yaw that is reported as negative.
        Assert.InRange((_ball.Transform.Euler.Y + 360) % 360, 350.1f, 359.9f);
        // Both forms of call must give exactly the same result for the same arguments.
        Assert.Equal(other.Transform.Position, Position);
        Assert.Equal(other.Transform.LocalScale, _ball.Transform.LocalScale);
        Assert.Equal(other.Transform.Euler, _ball.Transform.Euler);
    }

    [Fact]
    public void GlidexPathPassesThroughItsPoints()
    {
        Vector3[] path = [Vector3.Zero, new(1, 1, 0), new(2, 0, 0)];
        Glidex.MoveTo(_ball, Glidex.Hash("path", path, "time", 1, "easetype", "linear"));
        Frames(5, FrameSeconds);
        // The fifth frame is at half of the time, which for these two equally long legs is the
        // middle point.
        Assert.Equal(path[1], Position);
        Frames(6, FrameSeconds);
        Assert.Equal(path[2], Position);
    }

    [Fact]
    public void GlidexPathIsSlightlyLongerThanTheLinesBetweenItsPoints() =>
        Assert.InRange(Glidex.PathLength([Vector3.Zero, new(1, 1, 0), new(2, 0, 0)]), 2.83f, 3.2f);

    [Fact]
    public void GlidexCallsNamedMethodsOfComponents()
    {
        var heard = new SceneObject("Listener").Add<Listener>();
        // Without a target, "Nobody" is looked for on the ball, which has no such method, and the
        // later callbacks must still arrive. A time of 0 gives one update and then the completion.
        Glidex.MoveTo(_ball, Glidex.Hash(
            "x", 1, "time", 0, "onstart", "Nobody", "onupdate", "Hear", "onupdatetarget", heard.SceneObject, "onupdateparams", "moved",
            "oncomplete", "End", "oncompletetarget", heard.SceneObject));
        Frames(2);
        Assert.Equal(["moved", "end"], heard.Calls);
    }

    [Fact]
    public void GlidexReportsInvalidArguments()
    {
        var messages = new List<string>();
        EngineLog.Message += Collect;
        // A key without a value makes Hash return null. The ValueTo calls with bad arguments
        // return null too, while the other refused launches return a tween that is already
        // deleted.
        Assert.Null(Glidex.Hash("x", 1, "y"));
        Assert.Null(Glidex.ValueTo(_ball, Glidex.Hash("from", 0, "to", 1)));
        Assert.Null(Glidex.ValueTo(_ball, Glidex.Hash("from", "a", "to", 1, "onupdate", Record(""))));
        Assert.True(Glidex.LookTo(_ball, Glidex.Hash("time", 1)).IsDeleted);
        Assert.True(Glidex.MoveTo(_ball, Glidex.Hash("path", new Vector3[1])).IsDeleted);
        Assert.True(Glidex.MoveTo(_ball, Glidex.Hash("x", 1, "onstart", null)).IsDeleted);
        // Accepted in spite of its unknown easing, so this is the one tween that the count at the
        // end finds.
        Glidex.MoveTo(_ball, Glidex.Hash("x", 1, "easetype", "easeInNothing"));
        // The event is static and would go on calling this handler in later tests.
        EngineLog.Message -= Collect;
        Assert.Equal(7, messages.Count);
        // The unknown easing is only a warning.
        Assert.Equal(6, TakeErrors().Count);
        Assert.Equal(1, Glidex.Count());

        void Collect(string text, string stack, LogKind kind) => messages.Add(text);
    }

    /// <summary>Asserts the ball's yaw, for which a full turn makes no difference.</summary>
    private void AssertYaw(float degrees) => Assert.Equal(0, (_ball.Transform.Euler.Y - degrees + 540) % 360 - 180, 0.01f);

    private Action<object?> Record(string call) => _ => _trace.Add($"{call}:{Position.X}");

    private sealed class Listener : ScriptComponent
    {
        public List<string> Calls { get; } = [];

        public void Hear(string text) => Calls.Add(text);

        /// <summary>
        /// Private, so the test also shows that a callback by name reaches methods that are not
        /// public.
        /// </summary>
        private void End() => Calls.Add("end");
    }
}
