using System.Linq;
using System.Numerics;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Dialogue;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.Stories;
using GameEngine;
using Tests.Stories;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class PlayTimeEndTests : ParentTestBase
{
    private const string Message = "Play time is over. Well done today!";
    private const int RewardCoins = 4;

    [Fact]
    public void PlayTimeEndStopsAWalkAndCollectsTheCoinsOfAReward()
    {
        EnterHub();
        var launcher = World.FindLauncher(static launcher => launcher.IsInstatiated);
        World.StandAt(launcher.InteractionPoint + new Vector3(5, 0, 0));
        _ = new RewardCoinsOrItemSequence(RewardCoins, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Child.Controller.SelectedInteractable(launcher);
        Until(static () => Child.IsMoving);

        EndPlayTime();
        AssertPlayIsOver("walk", RewardCoins);
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndWaitsUntilThePlayerHasEnteredTheNextArea()
    {
        EnterHub();
        // This doorway has no door, so the player walks through it before the transition covers the screen.
        World.TapDoorway(WorldAreaData.Global.DoorwayToFormalGarden.Trigger!);
        Until(static () => Child.Controller.IsAboutToSwitchArea);

        EndPlayTime();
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
        Assert.False(Shows(Message));
        npcs.Finish();
        AssertPlayIsOver("dialogue");
        ExtendPlayTime();
    }

    [Fact]
    public void PlayTimeEndOpensNoPresentDuringADialogue()
    {
        EnterHub();
        _ = new RewardCoinsOrItemSequence(0, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count > 0);
        EndPlayTime();
        Wait(1);

        var npcs = new DialogueDriver(this);
        npcs.Visit(ActorNames.Squirrel);
        DialogueManager.Instance!.RunDialogue(StoryThreads.Instance.DefaultThreads.Pipa);
        Wait(20);
        Assert.Single(RewardCoinsOrItemSequence.RewardObjects);
        Assert.Equal(CommonUI.DisplayMode.HIDDEN, Mode);
        npcs.Finish();
        AssertPlayIsOver("present");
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
    public void ActivityStartedAfterThePlayTimeBringsItsRewardBeforeTheMessage()
    {
        World.GoTo(AreaNames.World);
        // The message waits until this reward has been collected, which leaves the child time to start an activity.
        _ = new RewardCoinsOrItemSequence(0, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count > 0);
        EndPlayTime();
        Wait(1);

        Tutor.StartActivity();
        var activity = ActivityManager.Instance!.Current!;
        activity.MainLoop.SetResult(RewardCoins, totalQuestions: RewardCoins + 1);
        activity.MainLoop.Completed = true;
        activity.Quit();
        Until(static () => Shows(Message), seconds: 30);
        Assert.Equal(RewardCoins, Coins);
    }

    [Fact]
    public void PlayTimeEndMessageIsNotClosedByTapsThatWereMeantForTheWorld()
    {
        EnterHub();
        EndPlayTime();
        var button = PlaceOf(Find("Footer"));
        // These taps take more than half a second.
        for (var taps = 0; taps < 4; taps++)
            Tap(button);
        Wait(1);
        Assert.True(Shows(Message));
        Tap(button);
        Wait(1);
        Assert.False(Shows(Message));
    }

    [Fact]
    public void PlayTimeQuestionKeepsTheFocusWhileAParentChoosesTheMinutes()
    {
        EnterHub();
        _ = ParentAuthenticationScreen.AuthenticateAndGetTime();
        var panel = Find("MainSection").Transform;
        Wait(1);
        var raised = panel.LocalPosition;
        InputFeed.Type("4");
        InputFeed.Move(PlaceOf(Find("TimeSetter/NextButton")));
        InputFeed.Press();
        WaitChecking(seconds: 1, () => Assert.Equal(raised, panel.LocalPosition));
        InputFeed.Release();
        InputFeed.Type("2");
        Wait(0.2f);
        Assert.True(Shows("30 minutes"));
        Assert.Equal("42", Find("AnswerField").Get<UiInputField>()!.Text);
    }

    [Fact]
    public void PlayTimeQuestionCallsForTheParentsAgainAndAfterVainTaps()
    {
        Tutor.EnterHub();
        _ = ParentAuthenticationScreen.AuthenticateAndGetTime();
        var picture = Find("SettingsImage");
        AssertCalls(1);
        // The tutor repeats his call by himself.
        AssertCalls(2);
        Tap("SaveSettingsButton");
        AssertCalls(3);
        Tap(picture);
        AssertCalls(4);

        // A parent can still type at once, and is not sent for after a mistake.
        InputFeed.Type("421");
        Wait(0.2f);
        Assert.Equal("421", Find("AnswerField").Get<UiInputField>()!.Text);
        Tap("SaveSettingsButton");
        Find("IncorrectAnswerMessage");
        Wait(9);
        Assert.Equal(4, CountCalls());

        void AssertCalls(int count)
        {
            Until(() => CountCalls() == count, seconds: 4);
            Wait(5);
        }
    }

    [Fact]
    public void PlayTimeQuestionDoesNotSendForAParentWhoChoosesTheMinutes()
    {
        Tutor.EnterHub();
        _ = ParentAuthenticationScreen.AuthenticateAndGetTime();
        Find("SettingsImage");
        Until(() => CountCalls() == 1, seconds: 2);
        Tap("TimeSetter/NextButton");
        Wait(9);
        Assert.Equal(1, CountCalls());
    }

    [Fact]
    public void TrailAndHandLeadOnAtOnceAfterThePlayTimeWasExtended()
    {
        const float AtOnceSeconds = 2;
        EnterHub();
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 0, 15);
        EndPlayTime();
        AssertPlayIsOver("trail");
        ExtendPlayTime();
        Until(static () => BreadCrumbs.Instance!.VisibleCrumbs.Count > 0 && Sees("TutorialHand/Tapping"), AtOnceSeconds);
        Shot("trail-after-play-time");
    }

    private int CountCalls() => Tutor.Heard.Count(static name => name == "General_GW_25GF_GAHS");

    private void EnterHub()
    {
        World.GoTo(AreaNames.World);
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
    }

    private void EndPlayTime()
    {
        GameManager.EndTime = Clock.Now;
        Until(static () => !GameManager.IsRecordingPlaytime);
    }

    private void AssertPlayIsOver(string picture, int coins = 0)
    {
        Until(static () => Shows(Message), seconds: 30);
        Assert.Empty(RewardCoinsOrItemSequence.RewardObjects);
        ShotAfter("play-time-over-" + picture, seconds: 3);
        Assert.False(Child.IsMoving);
        Assert.Null(YesNoPrompt.Current);
        Assert.Equal(coins, Coins);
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
