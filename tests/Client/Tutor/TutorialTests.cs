using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities;
using Client.Activities.Common.Tutorials;
using Client.Activities.Common.UI;
using Client.Activities.Common.UITutorial;
using Client.Screens.Common;
using GameEngine;
using Tech.Speech;
using Tests.Support;
using Xunit;
using static Client.Activities.Common.UITutorial.TutorialHand;
using static Tests.Support.GameState;

namespace Tests.Tutor;

public sealed class TutorialTests : EndToEndTestBase
{
    [Fact]
    public void StepsRunInTurnAndAnInterruptedOneSkipsItsLaterPhases()
    {
        Tutor.EnterHub();
        var log = new List<string>();
        Tutor.StartActivity((tutorial, _) =>
        {
            tutorial.AddSequence(new Noting(tutorial, "a", log) { IsInterrupted = true });
            tutorial.AddSequence(new Noting(tutorial, "b", log));
        });
        Wait(1);
        Assert.Equal("a:await a:cleanup b:await b:begin b:end b:cleanup", string.Join(' ', log));
    }

    [Fact]
    public void HandAndSpotFollowTheirTargetAndTheControlsComeBack()
    {
        Tutor.EnterHub();
        var tutorial = (UITutorialSpots)Tutor.StartActivity().ActivitySequence.Tutorial!;
        Until(static () => Mode == CommonUI.DisplayMode.InGame);
        var target = new SceneObject("Target");
        target.Transform.Position = Child.AboveHeadPosition - System.Numerics.Vector3.UnitY / 2;
        tutorial.AddSpot3D(target);
        tutorial.AddSpot(Child.Position + new System.Numerics.Vector3(4, 0, 3));
        var gesture = tutorial.Hand.Gesture(GestureType.Tapping, target, follow: true);
        Wait(0.5f);
        Shot("spot");
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, Mode);
        Assert.True(System.Numerics.Vector2.Distance(PlaceOf(target.Transform.Position), PlaceOf(tutorial.Hand.SceneObject)) < 2);

        target.Destroy();
        Frames(2);
        Assert.True(gesture.IsDeleted);
        Assert.False(Sees("Tapping"));
        tutorial.RemoveAllSpots();
        Assert.Equal(CommonUI.DisplayMode.InGame, Mode);
    }

    [Theory]
    [InlineData("TickButton", "General_GW_2GF_TR Robot_1LRS_MI Robot_2LRS_AD")]
    [InlineData("CrossButton", "General_GW_2GF_TR General_GW_3GF_TR")]
    public void TheTutorOffersHelpWhileTheActivityStandsStill(string answer, string lines)
    {
        Tutor.EnterHub();
        Offering step = null!;
        var game = Tutor.StartActivity((tutorial, loop) => tutorial.AddSequence(step = new Offering(tutorial, loop)));
        Find(answer);
        var frames = game.FramesRun;
        Wait(0.5f);
        Shot("offer");
        Assert.Equal(frames, game.FramesRun);
        Tap(answer);
        Wait(2.3f);
        Shot("after-" + answer);
        Until(() => step.IsEndedSuccessfully);
        var heard = Tutor.Heard.FindAll(
            static name => name.StartsWith("General_", StringComparison.Ordinal) || name.StartsWith("Robot_", StringComparison.Ordinal));
        Assert.Equal(lines, string.Join(' ', heard));
        Assert.False(Sees("MonkeyTutorial"));
        Until(() => game.FramesRun > frames, 1);
    }

    [Fact]
    public void ASpokenAnswerIsRecognisedAndSilenceIsPutToTheGrownUp()
    {
        Tutor.EnterHub();
        var game = Tutor.StartActivity();
        var prompt = World.Spawn(new MicrophonePrompt(game) { PlaybackEnabled = true, OverridePromptEnabled = true }, default);
        var log = new List<string>();
        MonkeyAsks asking = null!;
        prompt.OnRecordingFinished += _ => log.Add(prompt.DidYouSay(prompt.TargetSentence!) ? "right" : "wrong");
        prompt.OnOverridePromptBegan += () => asking = MonkeyOverridePrompt.TryStart(game, prompt);
        prompt.OnOverridePromptEnded += () => asking.AbortMonkeyCurrentSpeech();
        prompt.OnTryAgain += () => log.Add("again");
        prompt.SetTargetSpeech("A big red tiger.", reinitializeWordsToListenFor: true);
        Assert.Equal(["big", "red", "tiger"], prompt.WordsToListenFor);

        TutorDriver.SayIntoMicrophone("a big red tiger");
        prompt.ActivateButton(3);
        Wait(0.1f);
        // A double tap must not cut the recording short.
        prompt.ActivateButton(3);
        Wait(1);
        Shot("listening");
        prompt.ActivateButton(3);
        Find("SpeechRecordBar");
        Wait(0.8f);
        Shot("playback");
        Until(() => log.Count == 1);

        TutorDriver.SayIntoMicrophone(null);
        prompt.ActivateButton(1);
        Until(() => Tutor.Heard.Contains("Robot_7LRS_F"));
        Wait(0.5f);
        Shot("did-well");
        Tap("SpeechRecordQuestion/TryAgain");
        Until(() => asking.IsEndedSuccessfully && log.Count == 3, 2);
        Assert.Equal(["right", "again", "wrong"], log);

        prompt.ActivateButton(3);
        Wait(1);
        prompt.Delete();
        Assert.False(Recognition.Listening);
    }

    [Fact]
    public void TheRecordButtonHearsWhatIsSaidWhileItIsHeld()
    {
        Tutor.EnterHub();
        var button = World.Spawn(new RecordButton(Here), default);
        button.Initialize("tiger", ["tiger", "apple"]);
        TutorDriver.SayIntoMicrophone("tiger");
        InputFeed.Move(PlaceOf(button.SceneObject));
        Frames();
        InputFeed.Press();
        Wait(1.5f);
        InputFeed.Release();
        Frames(2);
        Assert.True(button.DidYouSay("tiger"));
        Assert.False(Recognition.Listening);
    }

    private sealed class Noting(UITutorialSpots tutorial, string name, List<string> log) : TutorialSequence(tutorial)
    {
        public override void Cleanup() => log.Add(name + ":cleanup");

        protected override IEnumerator Await() => Note("await");

        protected override IEnumerator Begin() => Note("begin");

        protected override IEnumerator End() => Note("end");

        private IEnumerator Note(string phase)
        {
            yield return null;
            log.Add($"{name}:{phase}");
        }
    }

    private sealed class Offering(UITutorialSpots tutorial, ActivityMainLoop loop) : TutorialMonkeySequence(tutorial, loop)
    {
        protected override IEnumerator Begin()
        {
            while (!MainLoop.IsRunning)
                yield return null;
            SuspendActivity();
            yield return base.Begin();
            var script = MonkeyScriptData.LoadJSON(Client.Assets.Common.Data.RobotMonkeyScript);
            var accepted = false;
            yield return MonkeyOffersTutorial(() => accepted = true);
            if (accepted)
                yield return PlayMonkeyTutorials(script.B, [1, 2]);
            ResumeActivity();
        }
    }
}
