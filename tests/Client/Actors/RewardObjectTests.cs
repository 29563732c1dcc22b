using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Physicals;
using Client.Screens.Common;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;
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

    [Fact]
    public void CollectableCoinLandsBesideWhatWouldHideIt()
    {
        const float LandingSeconds = 2;
        const float MiddleHeightMetres = 0.36f;
        var wall = new SceneObject("Wall").Add<MeshRenderer>();
        wall.SharedMesh = Shapes.Ball();
        wall.SharedMaterial = new Material(Shader.Find("Unlit")!);
        wall.Transform.Position = Child.Position + Vector3.UnitZ * 0.6f;
        wall.Transform.LocalScale = new Vector3(0.8f, 4, 0.1f);
        // The coin is thrown away from the camera.
        var coin = World.Spawn(new CollectableCoin(Here), Child.Position);
        ShotAfter("coin-behind-a-wall", LandingSeconds);
        Assert.True(Camera.Main!.HasClearViewOf(coin.Position + Vector3.UnitY * MiddleHeightMetres, coin.SceneObject, Child.SceneObject));
    }

    [Fact]
    public void CoinsLandWithinThePictureOfACameraThatStandsStill()
    {
        const int Coins = 8;
        const float LandingSeconds = 3;
        World.GoTo(AreaNames.FishingHole);
        Child.Controller.WalkToWorldPoint(new Vector3(-4.6f, 0, 0.4f));
        Until(static () => !Child.IsMoving, 20);
        _ = new RewardCoinsOrItemSequence(Coins, null);
        Until(static () => RewardCoinsOrItemSequence.RewardObjects.Count > Coins / 2, 10);
        ShotAfter("coins-at-the-edge", LandingSeconds);
        Assert.All(RewardCoinsOrItemSequence.RewardObjects, static coin =>
        {
            Assert.InRange(GameCanvas.WorldToCanvas(coin.Position).X, -GameCanvas.CanvasWidth / 2, GameCanvas.CanvasWidth / 2);
            Assert.InRange(GameCanvas.WorldToCanvas(coin.Position).Y, -GameCanvas.CanvasHeight / 2, GameCanvas.CanvasHeight / 2);
        });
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

    /// <summary>A coin that moves on the screen stands for a camera that moves.</summary>
    [Theory]
    [InlineData(0.3f, false, false)]
    [InlineData(0.3f, true, false)]
    [InlineData(2.5f, false, true)]
    public void TapWhereACoinWasAMomentAgoDoesNotStartTheGameBehindIt(float secondsSince, bool isMoved, bool startsGame)
    {
        var coin = PutCoinBeforeGame();
        var place = PlaceOf(coin.Middle);
        if (isMoved)
            coin.Position += new Vector3(3, 0, 0);
        else
            coin.Delete();
        Wait(secondsSince);
        Tap(place);
        Wait(4);
        Assert.Equal(startsGame, YesNoPrompt.Current != null);
    }

    /// <summary>The coins of a game fly out beside its launcher, and the child may want to play again at once.</summary>
    [Fact]
    public void TapWhereACoinOnlyFlewPastStartsTheGameBehindIt()
    {
        var landed = PutCoinBeforeGame();
        var place = PlaceOf(landed.Middle);
        var launcherSide = landed.Position;
        landed.Delete();
        Wait(1.5f);
        var flying = World.Spawn(new CollectableCoin(Here), launcherSide);
        Frames();
        flying.Delete();
        Tap(place);
        Until(static () => YesNoPrompt.Current != null, 5, "the game's question");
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
