/*
 * Checks two panels, TopUI and ScoreTimeCrossUI, apart from the games that use them. SortIt runs
 * only as the host with which each panel is built, and Load must finish before a panel is opened
 * or instantiated.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.SortIt;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Xunit;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Tests.Games;

public sealed class TopUITests : PlayedGame
{
    [Fact]
    public void TopUILimitsItsRoundsToTheirMaximumAndHidesAnEmptyTitle()
    {
        var game = Play<SortItActivity>(EngineActivityType.SortIt, Farm);
        var bar = new TopUI(game);
        Load(bar, game.FindMaster<RoundItem>()!);
        bar.Open("", rounds: 5);
        bar.SetRoundMax(3);
        // The limit of 3 replaces the 5 rounds given to Open, so a count of 5 is cut to 3 and
        // completes the rounds.
        bar.RoundCount = 5;
        Assert.Equal(3, bar.RoundCount);
        Assert.Equal(3, All("Checked").Count);
        Assert.True(bar.CompleteAllRounds);
        Assert.Empty(All("TitleContainer"));
        Quit();
    }

    [Fact]
    public void ScoreTimeCrossUIAnnouncesItsLastCrossOnceAndCountsDown()
    {
        var game = Play<SortItActivity>(EngineActivityType.SortIt, Farm);
        var panel = new ScoreTimeCrossUI(game, Templates.ScoreTimeCrossUI1, Templates.CrossItem1);
        Load(panel, game.FindMaster<CrossItem>()!);
        var announced = new List<int>();
        panel.Instantiate();
        panel.SetCrossMax(3);
        panel.OnAllCrossed += () => announced.Add(panel.CrossCount);
        // Only the step from 2 to 3 may announce; the repeated 3 and the 4 beyond the limit must
        // stay silent, as must -1.
        foreach (var count in new[] { -1, 1, 2, 3, 3, 4 })
            panel.CrossCount = count;
        Assert.Equal([3], announced);

        var time = panel.SetTimeout(4);
        Wait(2);
        // After 2 of 4 seconds half the fill is left; the tolerance of 0.03 equals 0.12 seconds.
        Assert.Equal(0.5f, Find("TimerFill").Get<UiImage>()!.FillAmount, 0.03f);
        Until(() => time.IsDeleted, seconds: 2.2f);
        Assert.Equal(0, Find("TimerFill").Get<UiImage>()!.FillAmount);
        Quit();
    }

    private void Load(params Physical[] pieces)
    {
        var loading = new Barrier([.. pieces.Select(static piece => new Coroutine(piece.Load))]);
        Until(() => loading.IsDeleted);
    }
}
