/*
 * Tests the tutorial of an activity: the order of its steps, the pointing hand, the spots and the
 * tutor's spoken help. Each test enters the hub and starts the waiting activity, either with a
 * callback that queues steps or through StartTutorial, which returns the tutorial for direct use.
 * The nested sequences are the steps under test. Their results are read from a log, from the
 * sounds heard and from the activity's frame count.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Screens.Common;
using GameEngine;
using Tests.Support;
using Xunit;
using static Client.Activities.Common.UITutorial.TutorialHand;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class TutorialTests : EndToEndTestBase
{
    [Fact]
    public void TutorialStepsRunInTurnAndAnInterruptedOneSkipsItsLaterPhases()
    {
        Tutor.EnterHub();
        var log = new List<string>();
        Tutor.StartActivity((tutorial, _) =>
        {
            // Step "a" is interrupted while it awaits, so its begin and end are left out, but its
            // cleanup still runs before "b" starts. In the same way "b" loses only its end, and
            // "c" runs through all phases.
            tutorial.AddSequence(new RecordingSequence(tutorial, "a", log, interruptedIn: "await"));
            tutorial.AddSequence(new RecordingSequence(tutorial, "b", log, interruptedIn: "begin"));
            tutorial.AddSequence(new RecordingSequence(tutorial, "c", log));
        });
        Wait(1);
        Assert.Equal("a:await a:cleanup b:await b:begin b:cleanup c:await c:begin c:end c:cleanup", string.Join(' ', log));
    }

    [Fact]
    public void TutorialHandFollowsItsTargetAndEndsWithIt()
    {
        var tutorial = StartTutorial();
        var target = new SceneObject("Target");
        // Half a unit below the point above the child's head.
        target.Transform.Position = Child.AboveHeadPosition - Vector3.UnitY / 2;
        var gesture = tutorial.Hand.Gesture(GestureType.Tapping, target, follow: true);
        Wait(0.5f);
        // The hand gets two frames to catch up with this half unit, and the two places are then
        // compared on the screen.
        target.Transform.Position += Vector3.UnitX / 2;
        Frames(2);
        Assert.True(Vector2.Distance(PlaceOf(target.Transform.Position), PlaceOf(tutorial.Hand.SceneObject)) < 2);

        // Nothing stops the gesture explicitly. Losing its target has to end it and remove its
        // picture.
        target.Destroy();
        Frames(2);
        Assert.True(gesture.IsDeleted);
        Assert.False(Sees("Tapping"));
    }

    [Fact]
    public void TutorialSpotsHideTheControlsUntilTheyAreRemoved()
    {
        var tutorial = StartTutorial();
        tutorial.AddSpot3D(Child.SceneObject);
        tutorial.AddSpot(Child.Position + new Vector3(4, 0, 3));
        ShotAfter("spots", seconds: 0.5f);
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, Mode);
        // The mode is checked right after this call, with no frame between, so the controls must
        // return at once.
        tutorial.RemoveAllSpots();
        Assert.Equal(CommonUI.DisplayMode.InGame, Mode);
    }

    [Theory]
    [InlineData("TickButton", "General_GW_2GF_TR Robot_1LRS_MI Robot_2LRS_AD")]
    [InlineData("CrossButton", "General_GW_2GF_TR General_GW_3GF_TR")]
    public void TutorOffersHelpWhileTheActivityIsSuspended(string answer, string lines)
    {
        Tutor.EnterHub();
        // Assigned by the callback, which runs when the configuration creates the tutorial. The
        // test reads it only later.
        HelpOfferSequence step = null!;
        var game = Tutor.StartActivity((tutorial, loop) =>
        {
            step = new HelpOfferSequence(tutorial, loop);
            tutorial.AddSequence(step);
        });
        Find(answer);
        // The step suspends the activity before it makes the offer, so once the button is there
        // this count must not change.
        var frames = game.FramesRun;
        ShotAfter("offer", seconds: 0.5f);
        Assert.Equal(frames, game.FramesRun);
        Tap(answer);
        ShotAfter("after-" + answer, seconds: 2.3f);
        Until(() => step.IsEndedSuccessfully);
        // Heard holds all sounds, so only the tutor's lines are kept, in the order in which they
        // were played.
        var heard = Tutor.Heard.FindAll(
            static name => name.StartsWith("General_", StringComparison.Ordinal) || name.StartsWith("Robot_", StringComparison.Ordinal));
        Assert.Equal(lines, string.Join(' ', heard));
        Assert.False(Sees("MonkeyTutorial"));
        // The step resumes the activity as its last action, and the count must then rise within a
        // second.
        Until(() => game.FramesRun > frames, 1);
    }

    [Fact]
    public void TutorSkipsHisRemainingLinesWhenHisSpeechIsAborted()
    {
        Tutor.EnterHub();
        ThreeLineSequence step = null!;
        Tutor.StartActivity((tutorial, loop) =>
        {
            step = new ThreeLineSequence(tutorial, loop);
            tutorial.AddSequence(step);
        });
        // Aborts when the second of three lines has begun. The step must still end successfully,
        // without the third line.
        Until(() => Tutor.Heard.Contains("Robot_2LRS_AD"));
        step.AbortMonkeyCurrentSpeech();
        Until(() => step.IsEndedSuccessfully);
        Assert.Equal(["Robot_1LRS_MI", "Robot_2LRS_AD"], Tutor.Heard.FindAll(static name => name.StartsWith("Robot_", StringComparison.Ordinal)));
    }

    private UITutorialSpots StartTutorial()
    {
        Tutor.EnterHub();
        var tutorial = (UITutorialSpots)Tutor.StartActivity().ActivitySequence.Tutorial!;
        // Waits for the normal mode, so that a later change to HIDDEN can only come from what the
        // test does.
        Until(static () => Mode == CommonUI.DisplayMode.InGame);
        return tutorial;
    }

    /// <summary>A tutorial step that records its phases.</summary>
    private sealed class RecordingSequence(UITutorialSpots tutorial, string name, List<string> log, string? interruptedIn = null) : TutorialSequence(tutorial)
    {
        public override void Cleanup() => log.Add(name + ":cleanup");

        protected override IEnumerator Await() => Record("await");

        protected override IEnumerator Begin() => Record("begin");

        protected override IEnumerator End() => Record("end");

        private IEnumerator Record(string phase)
        {
            // This has no effect while a step is running.
            Tutorial.NextSequence();
            // Every phase takes at least one frame. The entry is written before the interruption
            // is set, so the interrupted phase itself still appears in the log.
            yield return null;
            log.Add($"{name}:{phase}");
            if (phase == interruptedIn)
                IsInterrupted = true;
        }
    }

    /// <summary>A tutorial step in which the tutor offers an explanation and gives it if the player accepts.</summary>
    private sealed class HelpOfferSequence(UITutorialSpots tutorial, ActivityMainLoop loop) : TutorialMonkeySequence(tutorial, loop)
    {
        protected override IEnumerator Begin()
        {
            // The suspension is meant for a running activity, so the step first waits for the main
            // loop.
            while (!MainLoop.IsRunning)
                yield return null;
            SuspendActivity();
            yield return base.Begin();
            var script = MonkeyScriptData.LoadJSON(Client.Assets.Common.Data.RobotMonkeyScript);
            var accepted = false;
            // The callback runs only if the player accepts. Otherwise the flag stays false and the
            // explanation is left out.
            yield return MonkeyOffersTutorial(() => accepted = true);
            if (accepted)
                yield return PlayMonkeyTutorials(script.B, [1, 2]);
            // Reached after both answers. Without it the activity would stay suspended.
            ResumeActivity();
        }
    }

    /// <summary>A tutorial step in which the tutor speaks three lines.</summary>
    private sealed class ThreeLineSequence(UITutorialSpots tutorial, ActivityMainLoop loop) : TutorialMonkeySequence(tutorial, loop)
    {
        protected override IEnumerator Begin()
        {
            yield return base.Begin();
            // Has to finish before the next line, which reads Script.
            yield return LoadScript(Client.Assets.Common.Data.RobotMonkeyScript);
            yield return PlayMonkeyTutorials(Script, [1, 2, 3]);
        }
    }
}
