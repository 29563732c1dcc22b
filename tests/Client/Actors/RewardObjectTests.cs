/*
 * Spawns each reward beside the player and checks its sounds, its parts or its layer. The
 * constructor enters the open ground before each test, as the spawn places are measured from the
 * player.
 */
using System.Linq;
using System.Numerics;
using Client.Physicals;
using Client.Sequences.RewardCoinsOrItem.Physicals;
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

        // Compares the key as well as the playing state, so that an appearance sound that is still
        // playing can't pass for the collecting sound.
        bool IsPlaying(Rewards sound) =>
            coin.AnimationSounds!.FMODEvents.Values.Any(played => played.EventKey is Rewards key && key == sound && played.IsPlaying);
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
        // Assert.All passes on an empty list, so this check keeps the last one from passing
        // without sparkles.
        Assert.NotEmpty(reward.Layout.RewardParticlesSceneObjects);
        // Changes the layer first, so that the result depends on SetToDefaultLayer and not on the
        // spawn.
        reward.Layout.RewardParticlesSceneObjects.ForEach(static sparkle => sparkle.Layer = 0);
        reward.SetToDefaultLayer();
        Assert.All(reward.Layout.RewardParticlesSceneObjects, static sparkle => Assert.Equal((int)Client.Layers.GMAdditive, sparkle.Layer));
    }
}
