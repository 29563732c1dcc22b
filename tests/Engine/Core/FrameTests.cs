/*
 * Checks work that is spread over frames: script routines, work posted to the main thread, and the
 * clock that measures the frames. Tests advance the engine with Host.Step, or with Host.Run until
 * something quits, and note in _trace what has run. AssertAndClear also empties the trace, so each
 * check covers only what happened since the one before.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

public sealed class FrameTests : EngineTest
{
    private readonly List<string> _trace = [];

    [Fact]
    public void ScriptRoutineWaitsForWhatItYields()
    {
        var runner = new SceneObject("runner").Add<Runner>();
        var routine = runner.StartRoutine(Steps());
        // StartRoutine itself runs the routine up to its first yield, before any frame.
        _trace.AssertAndClear("started");
        Host.Step(0.1f);
        _trace.AssertAndClear("next frame");
        // The wait of 0.2 s began in the step before. This step brings it to 0.1 s, which is too
        // short, and the next to 0.25 s.
        Host.Step(0.1f);
        _trace.AssertAndClear();
        Host.Step(0.15f);
        // The wait for the end of the frame is over within the same step, so both entries arrive
        // together.
        _trace.AssertAndClear("0.2 s later", "end of frame");
        // The last yield still holds the routine. It is done only when the next step lets the
        // method return.
        Assert.False(routine.IsDone);
        Host.Step();
        Assert.True(routine.IsDone);

        IEnumerator Steps()
        {
            _trace.Add("started");
            yield return null;
            _trace.Add("next frame");
            yield return new Seconds(0.2f);
            _trace.Add("0.2 s later");
            yield return new EndOfFrame();
            _trace.Add("end of frame");
            yield return null;
        }
    }

    [Fact]
    public void ScriptRoutineRunsOnWhileItsObjectIsInactive()
    {
        var runner = new SceneObject("runner").Add<Runner>();
        var routine = runner.StartRoutine(Steps());
        // Hiding the object must not stop the routine, or the step would leave it waiting at its
        // yield.
        runner.SceneObject.Active = false;
        Host.Step();
        Assert.True(routine.IsDone);

        static IEnumerator Steps()
        {
            yield return null;
        }
    }

    [Fact]
    public void ScriptRoutineEndsWithItsComponentOrItsFirstException()
    {
        var runner = new SceneObject("runner").Add<Runner>();
        var endless = runner.StartRoutine(Steps(null));
        // Both routines belong to one component, which shows that an exception ends only the
        // routine that throws it.
        var faulty = runner.StartRoutine(Steps(new FormatException("no good")));
        Host.Step();
        Assert.False(endless.IsDone);
        Assert.True(faulty.IsDone);
        Assert.Equal(["FormatException: no good (at runner (Runner))"], TakeLog());
        runner.Destroy();
        Host.Step();
        Assert.True(endless.IsDone);

        static IEnumerator Steps(Exception? error)
        {
            while (true)
            {
                yield return null;
                if (error != null)
                    throw error;
            }
        }
    }

    [Fact]
    public void MainThreadRunsPostedWorkInTheNextFrame()
    {
        MainThread.Post(() =>
        {
            _trace.Add("first");
            // Work posted by running work waits for the following frame. If it joined the current
            // one, "second" would appear together with "first".
            MainThread.Post(() => _trace.Add("second"));
        });
        _trace.AssertAndClear();
        Host.Step();
        _trace.AssertAndClear("first");
        Host.Step();
        _trace.AssertAndClear("second");
    }

    [Fact]
    public void MainThreadContinuesWithTheNextWorkAfterAnException()
    {
        MainThread.Post(static () => throw new FormatException("no good"));
        MainThread.Post(() => _trace.Add("next"));
        Host.Step();
        _trace.AssertAndClear("next");
        Assert.Contains("no good", Assert.Single(TakeLog()));
    }

    [Fact]
    public void ClockLimitsTheLengthOfAFrameAfterAStall()
    {
        var time = new SteppedTime();
        Restart(new EngineOptions { Time = time });
        new SceneObject("runner").Add<Runner>().StartRoutine(Frames());
        Clock.Scale = 2;
        Host.Run();
        // The clock runs at double speed. The first frame counts as a sixtieth of a second, and the stall of a minute as a third.
        _trace.AssertAndClear("0.033", "0.200", "0.667");

        IEnumerator Frames()
        {
            // Each number is the time that passes before the next frame. 0.1 s at double speed
            // gives 0.200, and 60 s is cut to a third of a second and gives 0.667. The final 0 has
            // no entry, because Quit follows it.
            foreach (var seconds in new[] { 0.1, 60, 0 })
            {
                yield return null;
                _trace.Add(FormattableString.Invariant($"{Clock.Delta:F3}"));
                time.Advance(seconds);
            }

            Host.Quit();
        }
    }

    /// <summary>
    /// Gives the routines a component to belong to. Its name is part of the log message that a test
    /// expects.
    /// </summary>
    private sealed class Runner : ScriptComponent;
}
