/*
 * Checks how timers count time, end, repeat and suspend. Frames last 20 ms, which does not divide
 * the 50 ms used in most tests, so a timer passes its end within a frame: it stands at 40 ms after
 * two passes and ends in the third. Elapsed time is capped at the duration, so 60 ms is reported
 * as 50.
 */
using System;
using System.Collections.Generic;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Flow;

public sealed class TimerTests : FlowTestBase
{
    public TimerTests() => Transient.DeltaTimeMS = 20;

    [Fact]
    public void TimerIsDeletedBeforeItRaisesElapsed()
    {
        var trace = new List<string>();
        var timer = new Transient().NewTimer(50);
        timer.Elapsed += () => trace.Add("elapsed");
        timer.Deleted += _ => trace.Add("deleted");
        Step(2);
        Assert.Equal(0.8f, timer.PercentageComplete, 5);
        Assert.False(timer.TimedOut);
        Step();
        Assert.Equal(["deleted", "elapsed"], trace);
        Assert.Equal(50, timer.ElapsedMS);
        Assert.Equal(1, timer.PercentageComplete);
        Assert.True(timer.TimedOut);
    }

    [Fact]
    public void RepeatingTimerDropsTheTimeByWhichAFrameExceededItsPeriod()
    {
        var steps = new List<int>();
        var step = 0;
        // The callback reads step when it fires. Each period takes three passes, 60 ms, and the
        // extra 10 ms are lost; if they were carried over, the timer would fire in passes 3, 5 and
        // 8.
        new Transient().NewSchedulef(0.05f, () => steps.Add(step));
        for (step = 1; step <= 9; step++)
            Step();
        Assert.Equal([3, 6, 9], steps);
    }

    [Fact]
    public void SuspendedTimerDoesNotAdvance()
    {
        var timer = new Timer(50);
        Step(2);
        timer.Suspend();
        Step(5);
        timer.Resume();
        Assert.Equal(40, timer.ElapsedMS);
        Step();
        Assert.True(timer.IsDeleted);
    }

    [Fact]
    public void AddTimeExtendsTheDurationOfATimer()
    {
        var timer = new Timer(50);
        // The duration becomes 70 ms, so the timer is still short of it after three passes, at 60
        // ms, and ends in the fourth.
        timer.AddTime(20);
        Step(3);
        Assert.False(timer.IsDeleted);
        Step();
        Assert.True(timer.IsDeleted);
    }

    [Fact]
    public void TimerWithoutDurationIsComplete()
    {
        var timer = new Timer(0);
        // Dividing 0 elapsed by a duration of 0 would give no number, so this case has to yield 1
        // by itself.
        Assert.Equal(1, timer.PercentageComplete);
        Step();
        Assert.True(timer.IsDeleted);
    }

    [Fact]
    public void TimerRejectsANegativeDuration()
    {
        Assert.Equal("Cannot create a timer with duration of less than 0", Assert.Throws<ArgumentException>(static () => new Timer(-1)).Message);
    }
}
