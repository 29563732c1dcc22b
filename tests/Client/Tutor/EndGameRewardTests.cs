/*
 * Runs the shower of coins in the hub and checks when it starts, pauses and ends. Three tests
 * start it through EndGameRewardSequenceManager, while the last one masters all words and restarts
 * the game, so that it starts by itself. The EndGameCoins flag holds the number collected so far,
 * and MaxCoinsCollected is the limit at which no more coins may fall.
 */
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.EntrySequence;
using Client.Screens;
using Client.Sequences.EndGameReward;
using Client.UIs.DebugMenu;
using GameEngine;
using GameWorld.Core;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Tutor;

/// <summary>Tests of the coins that fall in the hub once all levels are completed.</summary>
public sealed class EndGameRewardTests : EndToEndTestBase
{
    [Fact]
    public void EndGameRewardStopsAtTheAccountsCoinLimit()
    {
        Tutor.EnterHub();
        // Leaves room for 12 coins, which must have fallen within the 3 + 1.2 + 7.8 = 12 seconds
        // of this test.
        Flags.Set(InGameFlags.EndGameCoins, EndGameRewardSequence.MaxCoinsCollected - 12);
        EndGameRewardSequenceManager.StartSequence();
        Wait(3);
        Child.Controller.WalkToWorldPoint(Child.Position + new Vector3(-2.5f, 0, -1));
        ShotAfter("shower", seconds: 1.2f);
        Wait(7.8f);
        // The walk picks up some of the coins, so those collected and those still lying there are
        // added up. With 4 collected, 8 must be left, and the flag, which counts only collected
        // ones, must stand at the limit minus 8.
        Assert.Equal(12, Coins + All("CoinAnim").Count);
        Assert.Equal(EndGameRewardSequence.MaxCoinsCollected - 12 + Coins, Flags.GetValue(InGameFlags.EndGameCoins, 0));
    }

    [Fact]
    public void EndGameRewardIsHiddenDuringAnActivity()
    {
        Tutor.EnterHub();
        EndGameRewardSequenceManager.StartSequence();
        // Both must have been seen first, or their absence during the activity would prove
        // nothing.
        Until(static () => Sees("CoinAnim") && Sees("RainbowTrail"), 10);
        Tutor.StartActivity();
        Assert.False(Sees("CoinAnim"));
        Assert.False(Sees("RainbowTrail"));
    }

    [Fact]
    public void EndGameRewardContinuesOnlyAfterItsCoinsAreReset()
    {
        Tutor.EnterHub();
        EndGameRewardSequenceManager.StartSequence();
        Until(static () => All("CoinAnim").Count == 5);
        DebugMenuLevelProgression.MaxEndGameCoinsCollected();
        Wait(3);
        // Where is evaluated as the loop goes on, so a coin picked up on the way to an earlier one
        // is passed over.
        foreach (var coin in All("CoinAnim").Where(static coin => coin.Exists()))
        {
            Child.Controller.WalkToWorldPoint(coin.Transform.Position);
            Until(() => !coin.Exists(), 10);
        }

        // Five seconds without a new coin show that the shower is held back by the limit, and the
        // reset must then bring coins again without another StartSequence.
        Wait(5);
        Assert.False(Sees("MeteorCoin"));
        Assert.False(Sees("CoinAnim"));
        DebugMenuLevelProgression.ResetEndGameCoinsCollected();
        Until(static () => Sees("CoinAnim"), 10);
    }

    [Fact]
    public void EndGameRewardStartsOnceAllLevelsAreCompleted()
    {
        Tutor.EnterHub();
        Assert.False(EndGameRewardSequenceManager.IsRunning);
        var levels = GameWorldProgression.GetInstance().Progression.Levels;
        // A word can occur in several levels, and Distinct keeps it from being looked up more than
        // once.
        foreach (var element in AdaptiveLearning.GetInstance().GetLearningElements([.. levels.SelectMany(static level => level.AllCurriculumWords).Distinct()]))
        {
            for (var answer = 0; answer < LearningElement.MasteryCountThreshold; answer++)
                AdaptiveLearning.GetInstance().RegisterResult(element.CurriculumObject.ID, element.Category, true);
        }

        // Without a logout the account stays the same, so the answers registered above still count
        // after the restart.
        new RestartApplication().Perform(logout: false);
        UntilInRealTime(static () => ScreenManager.Current is GenericScreen<WelcomeScreen> { IsLoading: false });
        ShotAfter("welcome", seconds: 3);
        Assert.True(EndGameRewardSequenceManager.IsRunning);
        Assert.False(LoadingIcon.CurrentlyVisible);
        // The entry ends in the bedroom. The trip to the world, where the coins are looked for,
        // has to wait until no transition is running.
        GoOnUntil(static () => AreaManager.CurrentAreaIs(AreaNames.Bedroom) && !AreaManager.InTransition);
        World.GoTo(AreaNames.World);
        Until(static () => Sees("CoinAnim"), 10);
    }
}
