/*
 * Drives the running client into one situation at a time, such as a walk, a dialogue, an accepted
 * game or an opening map, lets the play time run out there, and checks when the message about it
 * appears. A typical test sets the scene, calls EndPlayTime, checks where needed that the message
 * holds back, finishes the activity, then calls AssertPlayIsOver and ExtendPlayTime. That order
 * matters, because ExtendPlayTime taps the OK of the message for which AssertPlayIsOver has
 * waited. The state they share is the client's own, chiefly GameManager.EndTime and
 * IsRecordingPlaytime.
 */
using System;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Areas.Generated;
using Client.Dialogue;
using Client.Learning;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Stories;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class PlayTimeEndTests : ParentTestBase
{
    /// <summary>
    /// Must equal the text that the client shows. The checks that it is absent would pass with any
    /// wrong text, so only the waits for it prove that it matches.
    /// </summary>
    private const string Message = "Play time is over. Well done today!";
    private const int RewardCoins = 4;

    [Fact]
    public void PlayTimeEndStopsAWalkAndWaitsUntilARewardHasBeenThrown()
    {
        EnterHub();
        var launcher = World.FindLauncher(static launcher => launcher.IsInstatiated);
        // Five units away from the launcher, so that there is a walk to interrupt.
        World.StandAt(launcher.InteractionPoint + new Vector3(5, 0, 0));
        _ = new RewardCoinsOrItemSequence(RewardCoins, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Child.Controller.SelectedInteractable(launcher);
        Until(static () => Child.IsMoving);

        EndPlayTime();
        AssertPlayIsOver("walk");
        // Four coins and one outfit make five objects. As the message is already up here, the
        // whole reward must have been thrown before it.
        Assert.Equal(RewardCoins + 1, RewardCoinsOrItemSequence.RewardObjects.Count);
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsUntilThePlayerHasEnteredTheNextArea()
    {
        EnterHub();
        // This doorway has no door, so the player walks through it before the transition covers the screen.
        World.TapDoorway(WorldAreaData.Global.DoorwayToFormalGarden.Trigger!);
        // The time has to end between the decision to switch and the arrival, so the test goes on
        // as soon as the switch is announced.
        Until(static () => Child.Controller.IsAboutToSwitchArea);

        EndPlayTime();
        // The message is awaited first and the area checked after it: had the message come before
        // the switch, the area would still be the old one.
        Until(static () => Shows(Message), seconds: 30);
        Assert.Equal(AreaNames.Formal_Garden, Here.AreaName);
        AssertPlayIsOver("doorway");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsForTheEndOfADialogue()
    {
        EnterHub();
        var npcs = new DialogueDriver(this);
        npcs.Visit(ActorNames.Squirrel);
        DialogueManager.Instance!.RunDialogue(StoryThreads.Instance.DefaultThreads.Pipa);
        Wait(2);

        EndPlayTime();
        Wait(2);
        // Recording stopped two seconds ago, so a message that did not wait for the dialogue would
        // have had time to appear.
        Assert.False(Shows(Message));
        npcs.Finish();
        AssertPlayIsOver("dialogue");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndStopsAPlayerWhoIsTurningToAFriend()
    {
        EnterHub();
        var friend = new DialogueDriver(this).Visit(ActorNames.Stork);
        World.PlacePlayer(Child.Position);
        // The end lies one frame ahead instead of now, so that the selection below still counts as
        // play and the time runs out during the turn that it starts. EndPlayTime would run frames
        // before the friend could be selected.
        GameManager.EndTime = Clock.Now + TimeSpan.FromSeconds(FrameSeconds);
        Child.Controller.SelectedInteractable(friend.Actor);
        Assert.True(Child.Controller.HasInteractionTweenStarted);

        AssertPlayIsOver("turning");
        // The turn was cut short, so the conversation to which it would have led must not have
        // begun.
        Assert.False(DialogueManager.Instance!.DialogueInProgress);
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsUntilTheQuestionForParentsIsClosed()
    {
        EnterHub();
        Tap("TopUI/MiniReport");
        Tap("ParentDashboardButton");
        Find("QuestionText");

        EndPlayTime();
        Wait(2);
        Assert.False(Shows(Message));
        Tap("CloseButton");
        AssertPlayIsOver("question");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsForTheEndOfAnActivity()
    {
        EnterHub();
        Tutor.StartActivity();

        EndPlayTime();
        Wait(2);
        Assert.False(Shows(Message));
        ActivityManager.Instance!.Current!.Quit();
        AssertPlayIsOver("activity");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsForAGameThatHasJustBeenAccepted()
    {
        World.GoTo(AreaNames.FishingHole);
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        // A launcher without an executor yields null here, which equals no area, so it is passed
        // over.
        var launcher = World.FindLauncher(static launcher => launcher.ActivityVariationExecutor?.AreaName == AreaNames.Monster_Lake);
        World.OpenPrompt(launcher, new Vector3(1.4f, 0, -0.6f));
        Tap("TickButton");
        // The launcher's cutscene still plays.
        Assert.Null(ActivityManager.Instance!.Current);

        // The game is accepted but no activity exists yet, so a check of the current activity
        // alone would miss that one is coming.
        EndPlayTime();
        // The comparison with true is needed because the expression is null as long as there is no
        // current activity.
        Until(static () => ActivityManager.Instance!.Current?.IsMainLoopRunning == true, 20);
        Assert.False(Shows(Message));
        ActivityManager.Instance.Current!.Quit();
        AssertPlayIsOver("accepted-game");
        ExtendPlayTime();
    }

    [Theory]
    [InlineData(AreaNames.FishingHole, EngineActivityType.Battle, 1.4f, -0.6f)]
    [InlineData(AreaNames.Formal_Garden, EngineActivityType.Drawing, -1, -2)]
    public void PlayTimeEndClosesAQuestionThatIsStillOpen(AreaNames area, EngineActivityType game, float x, float z)
    {
        AskToPlay(area, game, new Vector3(x, 0, z));
        // The place is stored while the button exists, because the end of play closes the
        // question. The later tap then hits the same spot whether or not the button is still
        // there.
        var tick = PlaceOf(Find("TickButton"));

        EndPlayTime();
        Tap(tick);
        AssertPlayIsOver("asked-" + area);
        // The late tap on the tick must not have started the game.
        Assert.Null(ActivityManager.Instance!.Current);
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsForAGameThatIsAcceptedWhileARewardIsThrown()
    {
        // Enough coins that the throw should still be going on when the question is accepted.
        const int ManyCoins = 30;
        AskToPlay(AreaNames.Formal_Garden, EngineActivityType.Drawing, new Vector3(-1, 0, -2));
        _ = new RewardCoinsOrItemSequence(ManyCoins, null);

        EndPlayTime();
        Tap("TickButton");
        Until(static () => ActivityManager.Instance!.Current?.IsMainLoopRunning == true, 20);
        Wait(2);
        Assert.False(Shows(Message));
        ActivityManager.Instance!.Current!.Quit();
        AssertPlayIsOver("accepted-during-reward");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndDuringTheOpeningOfAPresentKeepsTheControlsForLater()
    {
        Tutor.EnterHub();
        // No coins and one outfit give exactly one object, which is the present at index 0 below.
        _ = new RewardCoinsOrItemSequence(0, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count == 1);
        var present = RewardCoinsOrItemSequence.RewardObjects[0];
        Wait(3);
        Tap(present.SceneObject);
        // Hidden controls show that the opening has begun. Ending the time earlier would test an
        // unopened present.
        Until(static () => Mode == CommonUI.DisplayMode.HIDDEN);

        EndPlayTime();
        TapText("OK");
        Find("ContinueLearningButton");
        // The report is already up while the present still exists, so the opening finishes behind
        // it. The next wait lets it do so.
        Assert.False(present.IsDeleted);
        Until(() => present.IsDeleted);
        Shot("play-time-over-present");
        // The end of the opening must not bring the controls back while play is over; only the
        // granted time does, as the last check shows.
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, Mode);
        GrantPlayTime();
        Until(static () => GameManager.IsRecordingPlaytime);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void PlayTimeEndLetsTheSettingsOpenNoReportBehindTheMessage()
    {
        EnterHub();
        Tap("TopUI/Settings");
        var report = Find("ChangeStudentButton");
        Wait(1);
        InputFeed.Move(PlaceOf(report));
        Frames();
        // The button goes down before the time ends and comes up after the message's screen has
        // become current, so the tap is completed on settings that now lie behind it.
        InputFeed.Press();
        GameManager.EndTime = Clock.Now;
        Until(static () => ScreenManager.CurrentIs<GenericScreen<GenericPopupGame>>());
        // The message has not loaded yet, so the settings still react.
        InputFeed.Release();
        Frames(2);

        TapText("OK");
        GrantPlayTime();
        Until(static () => GameManager.IsRecordingPlaytime);
        // The settings are still open after the extension. Had the tap opened a report, closing
        // them would not lead back to the main controls.
        Tap("CloseButton");
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }

    [Fact]
    public void PlayTimeEndShowsTheReportInFrontOfAMapThatIsStillOpening()
    {
        EnterHub();
        Tap("MainBottomDisplay/WorldMap");
        // No wait comes before this, so the map is still opening when the time runs out.
        EndPlayTime();
        TapText("OK");
        Find("WorldMap/Exit");
        ShotAfter("play-time-over-map", seconds: 1);
        GrantPlayTime();
        Until(static () => GameManager.IsRecordingPlaytime);
    }

    /// <summary>
    /// Leaves the question whether to play open, without an answer. The offset is the player's
    /// place relative to the launcher and differs between areas.
    /// </summary>
    private void AskToPlay(AreaNames area, EngineActivityType game, Vector3 offset)
    {
        World.GoTo(area);
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        World.OpenPrompt(World.FindLauncher(launcher => launcher.ActivityConfig.Type == game), offset);
    }

    private void EnterHub()
    {
        World.GoTo(AreaNames.World);
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
    }

    /// <summary>
    /// Returns once recording has stopped, which can be long before the message appears. Callers
    /// that expect the message have to wait for it themselves.
    /// </summary>
    private void EndPlayTime()
    {
        GameManager.EndTime = Clock.Now;
        Until(static () => !GameManager.IsRecordingPlaytime);
    }

    private void AssertPlayIsOver(string picture)
    {
        // The long limit covers whatever the client finishes first, such as a reward or a change
        // of area. The checks below follow three seconds later, so a walk or a question that
        // lingers after the message fails the test.
        Until(static () => Shows(Message), seconds: 30);
        ShotAfter("play-time-over-" + picture, seconds: 3);
        Assert.False(Child.IsMoving);
        Assert.Null(YesNoPrompt.Current);
    }

    /// <summary>Lets a parent extend the play time, and checks that the child can play on.</summary>
    private void ExtendPlayTime()
    {
        TapText("OK");
        GrantPlayTime();
        Until(static () => GameManager.IsRecordingPlaytime);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
    }
}
