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
    public void Outside_the_world_it_waits_to_be_let_go_and_ends_without_celebration()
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
    public void It_can_be_quit_in_any_frame_of_its_start_and_of_a_restart()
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
    public void A_restart_out_of_a_pause_begins_anew_and_the_old_beats_hear_no_more()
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
        Assert.Equal((true, false, heard), (old.IsDeleted, Sequence.IsSuspended, beat.Inputs));
        Quit();
    }

    [Fact]
    public void A_pause_spares_what_is_excluded_and_wakes_only_what_it_froze()
    {
        Begin();
        Run();
        var (plain, spared, asleep) = (Sequence.MainLoop.NewService(), Sequence.MainLoop.NewService(), Sequence.MainLoop.NewService());
        asleep.Suspend();
        Sequence.Suspend([spared]);
        Assert.Equal((false, true), (plain.Running, spared.Running));
        Sequence.Resume();
        Assert.Equal((true, false), (plain.Running, asleep.Running));
        Sequence.Suspend();
        Quit();
    }

    [Fact]
    public void The_common_interface_waits_for_its_blockers()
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
    public void Data_of_another_class_is_refused_and_leaves_no_activity_behind()
    {
        var refusal = Assert.ThrowsAny<Exception>(() => new ActivitySequence(_activity, Words("cat")));
        Assert.Contains("tried running Loop  with  WordListActivityData when it requires ActivityData", refusal.Message);
        Assert.Null(ActivityManager.Instance!.Current);
        Frames(3);
    }

    [Fact]
    public void A_message_in_an_activity_goes_with_its_button()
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
