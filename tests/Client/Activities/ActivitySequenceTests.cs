using System;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Screens.Common;
using Tests.Support;
using Xunit;

namespace Tests.Activities;

public sealed class ActivitySequenceTests : PlayedActivity
{
    private readonly ScriptedConfiguration _activity = new();

    public ActivitySequenceTests() => _activity.Listening();

    [Fact]
    public void OutsideTheWorldItWaitsToBeLetGoAndEndsWithoutCelebration()
    {
        Begin();
        Wait(2);
        Assert.False(Sequence.IsLoading || Sequence.HasStarted);
        Run();
        Sequence.MainLoop.Completed = true;
        UntilOver();
        Assert.Equal(["run", "cleanup", "exit"], _activity.Notes);
    }

    [Fact]
    public void ItCanBeQuitInAnyFrameOfItsStartAndOfARestart()
    {
        for (var frames = 0; frames < 90; frames += frames < 30 ? 1 : 7)
        {
            _activity.Notes.Clear();
            Begin();
            Sequence.SetReady();
            for (var frame = 0; frame < frames; frame++)
            {
                Frames(1, 0.1f);
                if (_activity.Notes is ["run"] && !Sequence.IsRestarting)
                    Sequence.Restart();
            }

            Sequence.Quit();
            Quit();
            Assert.Single(_activity.Notes, "exit");
        }
    }

    [Fact]
    public void ARestartOutOfAPauseBeginsAnewAndTheOldBeatsHearNoMore()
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
        var heard = beat.Inputs;
        Wait(1);
        Assert.Equal(["run", "cleanup", "restarting", "restarted", "run"], _activity.Notes);
        Assert.True(old.IsDeleted);
        Assert.False(Sequence.IsSuspended);
        Assert.Equal(heard, beat.Inputs);
        Quit();
    }

    [Fact]
    public void APauseSparesWhatIsExcludedAndWakesOnlyWhatItFroze()
    {
        Begin();
        Run();
        var plain = Sequence.MainLoop.NewService();
        var spared = Sequence.MainLoop.NewService();
        var asleep = Sequence.MainLoop.NewService();
        asleep.Suspend();
        Sequence.Suspend([spared]);
        Assert.False(plain.Running);
        Assert.True(spared.Running);
        Sequence.Resume();
        Assert.True(plain.Running);
        Assert.False(asleep.Running);
        Sequence.Suspend();
        Quit();
    }

    [Fact]
    public void TheCommonInterfaceWaitsForItsBlockers()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        Begin();
        var splash = Sequence.NewTransient();
        Sequence.CommonUIBlockers.Add(splash);
        Run();
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, CommonUI.CurrentDisplayMode);
        splash.Delete();
        Frames(3);
        Assert.Equal(CommonUI.DisplayMode.InGame, CommonUI.CurrentDisplayMode);
        Quit();
    }

    [Fact]
    public void DataOfAnotherClassIsRefusedAndLeavesNoActivityBehind()
    {
        var refusal = Assert.ThrowsAny<Exception>(() => new ActivitySequence(_activity, Words("cat")));
        Assert.Contains("tried running Loop  with  WordListActivityData when it requires ActivityData", refusal.Message);
        Assert.Null(ActivityManager.Instance!.Current);
        Frames(3);
    }

    [Fact]
    public void AMessageInAnActivityGoesWithItsButton()
    {
        Begin();
        Run();
        var confirmed = false;
        ConfirmationPopup.ConfirmationPopupDA.Show("Time is up!", null, () => confirmed = true);
        Until(() => Shows("Time is up!"));
        Wait(0.5f);
        Shot("activity-message");
        Tap("DigitalActivityConfirmation/ConfirmButton");
        Until(() => confirmed && !Shows("Time is up!"), seconds: 2);
        Quit();
    }

    private void Begin() => (Sequence = new ActivitySequence(_activity, ActivityData.Default)).StartWhenReady();

    private void Run()
    {
        Sequence.SetReady();
        Until(() => Sequence.IsMainLoopRunning);
        Wait(0.3f);
    }

    private sealed class CountingBeat(ActivityMainLoop activity) : ActivityBeat(activity)
    {
        public int Inputs { get; private set; }

        public override void HandleInput() => Inputs++;
    }
}
