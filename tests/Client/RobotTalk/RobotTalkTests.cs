/*
 * Plays the robot activity from its launcher to its end with a simulated microphone, and covers
 * help from an adult, wrong words, a missing microphone, restarts and quits. Most tests begin with
 * Launch, which returns the running main loop, and then follow FlowState and the heart count round
 * by round. A sentence has to be given to the microphone before the recogniser listens, so the
 * tests do that while the second classmate speaks. WatchTheDance and WatchTheEnd check the finale
 * in the order in which it plays.
 */
using System.Linq;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Activities.RobotTalk;
using Client.Areas;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Tech.Speech;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.RobotTalk;

public sealed class RobotTalkTests : EndToEndTestBase
{
    /// <summary>The way from the launcher to a place beside it.</summary>
    private static readonly Vector3 OffsetFromTheLauncher = new(0.5f, 0, -2);

    [Fact]
    public void FirstRobotTalkIsExplainedPlayedAndRewarded()
    {
        var game = Launch(isFirst: true);
        Until(() => Tutor.Heard.Contains("Robot_1LRS_MI"));
        ShotAfter("robot-tutor", seconds: 1);
        for (var round = 1; round <= 5; round++)
        {
            // The current sentence is known by now and the recogniser is not yet listening, so the
            // answer is ready in time.
            Until(() => game.FlowState == RobotTalkFlowState.Bot2Speaks);
            TutorDriver.SayIntoMicrophone(game.CurrentSentence);
            // The picture must stay hidden until the robot has answered and everyone reacts.
            Assert.False(ShowsPicture(game));
            ShotInThirdRound(round, "classmate");
            Until(static () => Recognition.Listening);
            ShotInThirdRound(round, "listens");
            Until(() => game.FlowState == RobotTalkFlowState.RobotSpeaks, 10);
            ShotInThirdRound(round, "answers");
            Until(() => game.FlowState == RobotTalkFlowState.EveryoneReact);
            Until(() => ShowsPicture(game), 1);
            ShotInThirdRound(round, "cheers", seconds: 1.2f);
            // The heart closes the round. Without this wait, the next pass could act on the state
            // of the old one.
            Until(() => game.HUD.HeartCount == round);
        }

        ShotAfter("robot-hearts", seconds: 1.4f);
        Until(() => Tutor.Heard.Contains("CountingWonStars5"));
        ShotAfter("robot-last-heart", seconds: 0.75f);
        // Reaching five hearts must not hide the display at once.
        Assert.True(game.HUD.SceneObject.ActiveInScene, "The last heart must be seen bursting.");
        WatchTheDance(game);
        WatchTheEnd(game);
        // Five hearts out of five, with no help from an adult.
        Assert.Equal(new ActivityMainLoop.ActivityResult(5, 5), game.Result);
        Assert.Equal("1 2 3 4 5", Tutor.LinesOf("Robot"));
        Assert.Equal(1, Flags.GetValue(InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay, 0));
    }

    [Fact]
    public void RobotTalkLetsAnAdultRepeatOrAcceptAnAnswerAndRemembersIt()
    {
        var game = Launch(isFirst: false);
        Tap("CrossButton");
        // Launch left the microphone without a sentence, so the adult's buttons are what moves the
        // game on. Trying again must keep the sentence and give no heart.
        Tap("SpeechRecordQuestion/TryAgain");
        var sentence = game.CurrentSentence;
        Until(static () => Recognition.Listening);
        Assert.Equal(sentence, game.CurrentSentence);
        Assert.Equal(0, game.HUD.HeartCount);
        for (var round = 1; round <= 5; round++)
        {
            // Accepts the answer without any speech. Each such tap earns a heart, but the result
            // below is marked with DidSomeCheat and the struggling flag is set.
            Tap("SpeechRecordQuestion/DidWell");
            Until(() => game.HUD.HeartCount == round);
        }

        Until(() => Tutor.Heard.Contains("Robot_Kid_Hi5"));
        ShotAfter("robot-wow", seconds: 1);
        Until(static () => ActivityManager.Instance!.Current == null, 120);
        Assert.Equal(new ActivityMainLoop.ActivityResult(5, 5, DidSomeCheat: true), game.Result);
        Assert.Equal(1, Flags.GetValue(InGameFlags.PlayerIsStillStruggling_RobotTalkActivity, 0));
    }

    [Fact]
    public void MouthsOfClassmatesAndTheRobotFollowTheirVoices()
    {
        var game = Launch(isFirst: false);
        Tap("CrossButton");
        MouthWatch.AssertSpeaks(this, game.Bots[0].SceneObject);
        MouthWatch.AssertSpeaks(this, game.Bots[1].SceneObject);
        // Given only after both classmates have been watched, because the robot's turn follows the
        // player's answer.
        TutorDriver.SayIntoMicrophone(game.CurrentSentence);
        Until(() => game.FlowState == RobotTalkFlowState.RobotSpeaks);
        MouthWatch.AssertSpeaks(this, game.Robot.SceneObject);
    }

    [Fact]
    public void RobotTalkGoesOnIfAnAdultAnswersBeforeTheTutorCanAsk()
    {
        var game = Launch(isFirst: true);
        // Answers at the very moment the prompt begins, in each round. The game must still reach
        // its end, with the robot's five lines complete and in order.
        game.HUD.Microphone.OnOverridePromptBegan += () => UiDispatcher.Current!.Click(Find("SpeechRecordQuestion/DidWell"));
        Until(() => game.FlowState == RobotTalkFlowState.CompleteRound, 90);
        Assert.Equal("1 2 3 4 5", Tutor.LinesOf("Robot"));
    }

    [Fact]
    public void RobotTalkGivesNoHeartForASentenceWithAnotherWord()
    {
        var game = Launch(isFirst: false);
        Tap("CrossButton");
        Until(() => game.FlowState == RobotTalkFlowState.Bot2Speaks);
        var word = game.CurrentLearningData.CurriculumWord.Text!;
        // Another word of the same activity, so the sentence differs from the right one in the
        // curriculum word alone. First throws if the activity has no second word.
        var otherWord = game.ActivityData.CurriculumWords!.First(other => other!.Text != word)!.Text!;
        TutorDriver.SayIntoMicrophone(game.CurrentSentence.Replace(word, otherWord));
        // Waits for either outcome, so that a heart given by mistake fails at the next line and
        // not through a timeout.
        Until(() => game.HUD.HeartCount > 0 || Sees("SpeechRecordQuestion/TryAgain"));
        Assert.Equal(0, game.HUD.HeartCount);

        // The right sentence is set before the tap, because listening starts again after it.
        TutorDriver.SayIntoMicrophone(game.CurrentSentence);
        Tap("SpeechRecordQuestion/TryAgain");
        Until(() => game.HUD.HeartCount == 1);
    }

    [Theory]
    [InlineData(BuildConfiguration.Debug)]
    [InlineData(BuildConfiguration.Release)]
    public void RobotTalkUsesTheDebugTextAsSpeechOnlyInDebugBuilds(BuildConfiguration configuration)
    {
        var game = Launch(isFirst: false);
        Tap("CrossButton");
        Until(() => game.FlowState == RobotTalkFlowState.Bot2Speaks);
        // Changed after the launch and before the answer, so both cases run the same way up to
        // this point.
        WrenfoldApp.BuildManifest.Configuration = configuration;
        DebugMenuController.CurrentSpeechText = game.CurrentSentence;
        // With no microphone, the debug text is the only possible source of speech. A debug build
        // earns the heart from it, while a release build has to offer the adult's button.
        GameEngine.Microphone.Close();
        Until(() => game.HUD.HeartCount == 1 || Sees("SpeechRecordQuestion/DidWell"));
        Assert.Equal(configuration == BuildConfiguration.Debug, game.HUD.HeartCount == 1);
        // The closed microphone is expected to log this error, which would otherwise count against
        // the test.
        ClaimErrors("No Microphone");
    }

    [Fact]
    public void RobotDoesNotKeepAPlayerWithoutAMicrophone()
    {
        Tutor.EnterHub();
        // Launch is not used here because it feeds the simulated microphone, and this test depends
        // on there being no device.
        Assert.Empty(GameEngine.Microphone.Devices);
        var launcher = FindLauncher();
        World.StandAtLauncher(launcher, OffsetFromTheLauncher);
        Tap(launcher.SceneObject);
        Wait(2);
        // No question is asked, and the controls and the player's freedom to walk remain.
        Assert.False(Sees("TickButton"));
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        World.AssertPlayerCanWalk(new Vector3(1.5f, 0, 0));
    }

    [Fact]
    public void RobotTalkClearsTheStageAfterARestartAndAQuit()
    {
        var game = Launch(isFirst: false);
        var sequence = game.ActivitySequence;
        foreach (var button in new[] { "RestartActivityButton", "QuitActivityButton" })
        {
            Tap("CrossButton");
            // The main loop is read from the sequence at every look, since after the restart the
            // one that was launched is no longer the one to follow.
            Until(() => ((RobotTalkActivity)sequence.MainLoop).FlowState == RobotTalkFlowState.Bot2Speaks);
            Tap("InGameDisplay/Button");
            Tap(button);
        }

        Until(static () => ActivityManager.Instance!.Current == null);
        // Leaves time for the stage and the classmates to go after the activity has ended.
        Wait(3);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.False(Sees("Microphone"));
        Assert.False(Sees("RobotTalkHud"));
        const float StageEdgeX = -13;
        // Only active classmates beyond the stage's edge count as left behind; others may stand
        // elsewhere in the area.
        Assert.DoesNotContain(Here.StudentManager.AllStudents, static student => student.IsActive && student.Position.X < StageEdgeX);
        World.AssertPlayerCanWalk(new Vector3(1.5f, 0, 0));
    }

    [Fact]
    public void RobotTalkRestoresThePlayerAfterAQuitDuringTheDance()
    {
        var game = Launch(isFirst: false);
        Tap("CrossButton");
        for (var round = 1; round <= 5; round++)
        {
            Until(() => game.FlowState == RobotTalkFlowState.Bot2Speaks);
            TutorDriver.SayIntoMicrophone(game.CurrentSentence);
            Until(() => game.HUD.HeartCount == round);
        }

        // This line is heard during the dance, when the player is under the activity's control.
        Until(() => Tutor.Heard.Contains("Robot_SuperWow"));
        game.ActivitySequence.Quit();
        Until(static () => ActivityManager.Instance!.Current == null);
        Wait(2);
        // Quitting in mid-dance must undo what the dance did to the player: the pushed controller,
        // the standstill and the changed height.
        Assert.False(Child.Controller.HasPushedController);
        Assert.False(Child.Controller.IsStatic);
        Assert.Equal(1, Child.LocalScale.Y);
    }

    private static bool ShowsPicture(RobotTalkActivity game) => game.Robot.WorldCanvas.Layout.FaceImage.SceneObject.Active;

    /// <summary>
    /// The flag says that the game has been explained, so it is set to the opposite of isFirst, and
    /// before the launch that reads it. The microphone starts without a sentence, which leaves each
    /// test to choose its own answer.
    /// </summary>
    private RobotTalkActivity Launch(bool isFirst)
    {
        Tutor.EnterHub();
        Flags.Set(InGameFlags.PlayerHasCompleted_MonkeyTeachesHowToPlay, !isFirst);
        TutorDriver.SayIntoMicrophone(null);
        // The recogniser misses some sentences of a synthesised voice, but none of those that this seed chooses.
        Rand.Seed(1);
        World.Launch(FindLauncher(), OffsetFromTheLauncher);
        return (RobotTalkActivity)ActivityManager.Instance!.Current!.MainLoop;
    }

    private ActivityLauncherPhysical FindLauncher()
    {
        // Enters the area first, as the launcher is looked up in the world that is loaded.
        World.GoTo(AreaNames.RobotStation);
        return World.FindLauncher(static launcher => launcher.ActivityConfig is RobotTalkActivityConfiguration);
    }

    /// <summary>Checks that the player dances in front of the robot, between the classmates.</summary>
    private void WatchTheDance(RobotTalkActivity game)
    {
        Until(() => Tutor.Heard.Contains("Robot_SuperWow"));
        // About one unit from the robot, give or take 0.15.
        Assert.InRange(Child.Position.Distance2D(game.Robot.Position), 0.85f, 1.15f);
        // The first classmate stands half a unit to the player's right and the second as far to
        // the left, each within 0.2 of that place.
        Assert.InRange(game.Bots[0].Position.Distance2D(Child.Position + Child.Transform.Right / 2), 0, 0.2f);
        Assert.InRange(game.Bots[1].Position.Distance2D(Child.Position - Child.Transform.Right / 2), 0, 0.2f);
        ShotAfter("robot-superwow", seconds: 0.5f);
        ShotAfter("robot-superwow-2", seconds: 1.5f);
    }

    /// <summary>Checks that the stage disappears soon after the activity's camera has ended, and that a reward follows.</summary>
    private void WatchTheEnd(RobotTalkActivity game)
    {
        // While the child walks back, the stage would stand before the area's own camera.
        Until(() => game.ActivityCamera!.IsDeleted, 60);
        Until(static () => !Sees("Stage/Screen"), 4);
        // The stage has to go before the activity itself is deleted, not merely along with it.
        Assert.False(game.IsDeleted);
        // At least one object for each of the five hearts, with room for an extra item.
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count >= 5, 120);
        ShotAfter("robot-after", seconds: 1);
    }

    /// <summary>Takes a screenshot, in the third round only.</summary>
    private void ShotInThirdRound(int round, string name, float seconds = 0.6f)
    {
        if (round == 3)
            ShotAfter($"robot-{name}", seconds);
    }
}
