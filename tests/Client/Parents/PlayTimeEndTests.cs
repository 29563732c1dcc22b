using System.Numerics;
using Client;
using Client.Activities;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.Stories;
using GameEngine;
using Tests.Activities;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class PlayTimeEndTests : ParentTestBase
{
    private const int CoinsAtTheEnd = 4;

    [Theory]
    [InlineData("walk")]
    [InlineData("doorway")]
    [InlineData("dialogue")]
    [InlineData("activity")]
    public void PlayTimeEndsAtTheNextSuitableMomentAndCanBeExtended(string moment)
    {
        StartAndEnter(Product.WrenfoldWorld);
        World.GoTo(AreaNames.World);
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
        Begin(moment);
        GameManager.EndTime = Clock.Now;
        Until(static () => !GameManager.IsRecordingPlaytime);
        Finish(moment);

        Until(static () => Shows("Play time is over. Well done today!"), seconds: 30);
        Assert.Empty(RewardCoinsOrItemSequence.RewardObjects);
        if (moment == "doorway")
            Assert.Equal(AreaNames.Kitchen, Here.AreaName);
        Wait(3);
        Shot("play-time-over-" + moment);
        Assert.False(Child.IsMoving);
        Assert.Null(YesNoPrompt.Current);
        Assert.Equal(moment == "walk" ? CoinsAtTheEnd : 0, Coins);

        TapText("OK");
        Tap("ContinueLearningButton");
        Tap("NextButton");
        AnswerParentalGate();
        Tap("OKButton");
        Until(static () => GameManager.IsRecordingPlaytime);
        Assert.Equal(CommonUI.DisplayMode.Main, CommonUI.CurrentDisplayMode);
    }

    [Fact]
    public void ActivityStartedAfterThePlayTimeBringsItsRewardBeforeTheMessage()
    {
        StartAndEnter(Product.WrenfoldWorld);
        World.GoTo(AreaNames.World);
        _ = new RewardCoinsOrItemSequence(0, PlayerOutfitsOwn.Instance.GetRandomOutfit());
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count > 0);
        GameManager.EndTime = Clock.Now;
        Until(static () => !GameManager.IsRecordingPlaytime);
        Wait(1);

        Tutor.StartActivity();
        var activity = ActivityManager.Instance!.Current!;
        activity.MainLoop.SetResult(CoinsAtTheEnd, totalQuestions: CoinsAtTheEnd + 1);
        activity.MainLoop.Completed = true;
        activity.Quit();
        Until(static () => Shows("Play time is over. Well done today!"), seconds: 30);
        Assert.Equal(CoinsAtTheEnd, Coins);
    }

    private void Begin(string moment)
    {
        switch (moment)
        {
            case "walk":
                var launcher = this.FindLauncher(static launcher => launcher.IsInstatiated);
                World.StandAt(launcher.InteractionPoint + new Vector3(5, 0, 0));
                _ = new RewardCoinsOrItemSequence(CoinsAtTheEnd, PlayerOutfitsOwn.Instance.GetRandomOutfit());
                Child.Controller.SelectedInteractable(launcher);
                Until(static () => Child.IsMoving);
                break;
            case "doorway":
                World.TapDoorway(WorldAreaData.Global.DoorwayToKitchen.Trigger!);
                Until(static () => Child.Controller.IsAboutToSwitchArea);
                break;
            case "dialogue":
                var spot = NPCConfigurationsFactory.CreateSingle(ActorNames.Squirrel)!.Location;
                var entering = AreaManager.EnterArea(spot.Area, spot.PlayerPosition!, TransitionType.None);
                Until(() => entering.IsDeleted);
                Wait(2);
                DialogueManager.Instance!.RunDialogue(StoryThreads.Instance.DefaultThreads.Pipa);
                Wait(2);
                break;
            case "activity":
                Tutor.StartActivity();
                break;
        }
    }

    private void Finish(string moment)
    {
        switch (moment)
        {
            case "dialogue":
                Assert.False(Shows("Play time is over. Well done today!"));
                while (DialogueManager.Instance!.DialogueInProgress)
                {
                    Until(static () => DialogueManager.Instance!.Dialogue is null or { HUD.IsWaitingForTap: true } || All("Response1").Count > 0);
                    if (DialogueManager.Instance.Dialogue != null)
                        Tap(DialogueManager.Instance.Dialogue.HUD!.IsWaitingForTap ? "GoOn" : "Response1");
                }

                break;
            case "activity":
                Wait(2);
                Assert.False(Shows("Play time is over. Well done today!"));
                ActivityManager.Instance!.Current!.Quit();
                break;
        }
    }
}
