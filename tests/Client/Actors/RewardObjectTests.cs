using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using Rewards = Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence;

namespace Tests.Actors;

/// <summary>Tests of the coins, boxes and items that appear in the world as rewards.</summary>
public sealed class RewardObjectTests : EndToEndTestBase
{
    public RewardObjectTests() => World.EnterOpenGround();

    [Fact]
    public void CollectableCoinPlaysASoundWhenItAppearsAndWhenItIsCollected()
    {
        var coin = World.Spawn(new CollectableCoin(Here), Child.Position - Vector3.UnitX);
        Until(() => IsPlaying(Rewards.CoinsExplode), 1);
        coin.Collect();
        Until(() => IsPlaying(Rewards.CoinCollect), 1);

        bool IsPlaying(Rewards sound) =>
            coin.AnimationSounds!.FMODEvents.Values.Any(played => played.EventKey is Rewards key && key == sound && played.IsPlaying);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.8f)]
    public void PressOnACoinFetchesItAndDoesNotStartTheGameBehindIt(float seconds)
    {
        var coin = PutCoinBeforeGame();
        var place = PlaceOf(coin.Middle);
        Assert.Same(coin, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        InputFeed.Move(place);
        InputFeed.Press();
        Wait(seconds);
        InputFeed.Release();
        Until(() => coin.IsDeleted, 5, "the coin to be collected");
        Wait(3);
        Assert.Null(YesNoPrompt.Current);
    }

    [Fact]
    public void RewardsBoxHasALid()
    {
        var box = World.Spawn(new RewardsBox(Here), Child.Position + Vector3.UnitX);
        Assert.NotNull(box.Layout.BoxTopTransform);
    }

    [Fact]
    public void ItemRewardPutsItsSparklesIntoTheAdditiveLayer()
    {
        var reward = World.Spawn(new ItemReward(Here), Child.Position - Vector3.UnitX);
        Assert.NotEmpty(reward.Layout.RewardParticlesSceneObjects);
        reward.Layout.RewardParticlesSceneObjects.ForEach(static sparkle => sparkle.Layer = 0);
        reward.SetToDefaultLayer();
        Assert.All(reward.Layout.RewardParticlesSceneObjects, static sparkle => Assert.Equal((int)Client.Layers.GMAdditive, sparkle.Layer));
    }

    private CollectableCoin PutCoinBeforeGame()
    {
        World.PlacePlayer(new Vector3(-1.2f, 0, 8));
        var game = World.FindLauncher(static launcher =>
            launcher is { IsInstatiated: true, ActivityLauncherRuntimeObject.ActivityVariation: AreaNames.Mushroom_World });
        World.PlacePlayer(game.Position + new Vector3(1, 0, -1.7f));
        var coin = World.Spawn(new CollectableCoin(Here), Child.Position);
        Wait(2);
        coin.Position = game.Position + new Vector3(0, 0, -1.1f);
        Frames();
        ShotAfter("coin-before-game", 0.1f);
        return coin;
    }
}
