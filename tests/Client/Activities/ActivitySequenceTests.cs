/*
 * Takes an ActivitySequence through its life without a launcher. Begin creates and starts one, Run
 * releases it with SetReady and waits for its main loop, and the inherited Quit or UntilOver ends
 * it; Begin has to come first because Run uses the Sequence it stores. The recording configuration
 * notes the steps passed, and several tests compare these with the expected ones after a quit, a
 * restart or a normal end.
 */
using System;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Screens.Common;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class ActivitySequenceTests : PlayedActivity
{
    private readonly RecordingActivityConfiguration _activity = new();

    /// <summary>
    /// xUnit makes a new instance for each test case, so the recorded steps start empty.
    /// </summary>
    public ActivitySequenceTests() => _activity.RecordManagerEvents();

    [Fact]
    public void ActivitySequenceOutsideTheWorldWaitsForSetReadyAndSkipsTheWowMoment()
    {
        Begin();
        Wait(2);
        Assert.False(Sequence.IsLoading);
        Assert.False(Sequence.HasStarted);
        Run();
        Sequence.MainLoop.Completed = true;
        UntilOver();
        Assert.Equal(["run", "cleanup", "exit"], _activity.Steps);
    }

    [Fact]
    public void ActivitySequenceCanBeQuitInAnyFrameOfAStartOrRestart()
    {
        // Quits in each frame of the first three seconds, and then in every seventh.
        for (var frames = 0; frames < 90; frames += frames < 30 ? 1 : 7)
        {
            // The configuration is shared by the rounds, so older steps would spoil the count of
            // exits. The rounds quit after 0, 1, 2 and so on up to 30 frames, then after 37, 44
            // and so on up to 86.
            _activity.Steps.Clear();
            Begin();
            Sequence.SetReady();
            for (var frame = 0; frame < frames; frame++)
            {
                Frames(1, 0.1f);
                // Matches a list of exactly one step, so the steps that a restart adds prevent a
                // second one; IsRestarting covers the frames before they are recorded.
                if (_activity.Steps is ["run"] && !Sequence.IsRestarting)
                    Sequence.Restart();
            }

            Quit();
            Assert.Single(_activity.Steps, "exit");
        }
    }

    [Fact]
    public void ActivitySequenceRestartReplacesTheMainLoopAndItsBeats()
    {
        Begin();
        Run();
        var old = Sequence.MainLoop;
        var beat = new CountingBeat(old);
        Frames(3);
        Assert.Equal(3, beat.Inputs);

        Sequence.Suspend();
        Sequence.Restart();
        Until(() => Sequence.MainLoop != old && Sequence.IsMainLoopRunning);
        // Counted once the new loop runs: a beat of the old loop must get no more input from here
        // on.
        var inputsBefore = beat.Inputs;
        Wait(1);
        Assert.Equal(["run", "cleanup", "restarting", "restarted", "run"], _activity.Steps);
        Assert.True(old.IsDeleted);
        Assert.False(Sequence.IsSuspended);
        Assert.Equal(inputsBefore, beat.Inputs);
        Quit();
    }

    [Fact]
    public void ActivitySequenceSuspendLeavesExcludedAndSuspendedServicesAlone()
    {
        Begin();
        Run();
        var running = Sequence.MainLoop.NewService();
        var excluded = Sequence.MainLoop.NewService();
        var suspended = Sequence.MainLoop.NewService();
        // Suspended by itself beforehand, so the sequence's Resume must leave it so.
        suspended.Suspend();
        Sequence.Suspend([excluded]);
        Assert.False(running.Running);
        Assert.True(excluded.Running);
        Sequence.Resume();
        Assert.True(running.Running);
        Assert.False(suspended.Running);
        Quit();
    }

    [Fact]
    public void ActivitySequenceCanBeQuitWhileItIsSuspended()
    {
        Begin();
        Run();
        Sequence.Suspend();
        Quit();
    }

    /// <summary>The pause menu can still be opened in the frames between the end of a run and the step that hides its button.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void ActivitySequenceSuspendedRightAfterARunCanBeRestartedAndQuit(int framesAfterRun)
    {
        Begin();
        Run();
        var first = Sequence.MainLoop;
        SuspendAfterRun();
        Sequence.Restart();
        Until(() => first.IsDeleted && Sequence.IsMainLoopRunning, seconds: 10);
        Wait(0.3f);
        SuspendAfterRun();
        Quit();

        // Reads Sequence.MainLoop at each call, so the second call completes the loop that the
        // restart made.
        void SuspendAfterRun()
        {
            Sequence.MainLoop.Completed = true;
            Frames(framesAfterRun);
            Sequence.Suspend();
        }
    }

    [Fact]
    public void ActivitySequenceShowsCommonUIOnceItsBlockersAreGone()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        Begin();
        var splash = Sequence.NewTransient();
        // Added before the run, so the UI must stay hidden although the main loop is running;
        // deleting the splash is enough to lift the block.
        Sequence.CommonUIBlockers.Add(splash);
        Run();
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, CommonUI.CurrentDisplayMode);
        splash.Delete();
        Frames(3);
        Assert.Equal(CommonUI.DisplayMode.InGame, CommonUI.CurrentDisplayMode);
        Quit();
    }

    [Fact]
    public void ActivitySequenceRejectsDataOfAnotherActivity()
    {
        var error = Assert.ThrowsAny<Exception>(() => new ActivitySequence(_activity, Words("cat")));
        Assert.Contains("tried running RecordingActivity  with  WordListActivityData when it requires ActivityData", error.Message);
        Assert.Null(ActivityManager.Instance!.Current);
        Frames(3);
    }

    private void Begin()
    {
        Sequence = new ActivitySequence(_activity, ActivityData.Default);
        Sequence.StartWhenReady();
    }

    private void Run()
    {
        Sequence.SetReady();
        Until(() => Sequence.IsMainLoopRunning);
        Wait(0.3f);
    }

    /// <summary>
    /// Its base ties it to the given main loop, so the count shows whether that loop still passes
    /// input on.
    /// </summary>
    private sealed class CountingBeat(ActivityMainLoop activity) : ActivityBeat(activity)
    {
        public int Inputs { get; private set; }

        public override void HandleInput() => Inputs++;
    }
}
