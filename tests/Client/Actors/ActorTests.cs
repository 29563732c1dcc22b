using System;
using System.Linq;
using System.Numerics;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.EditorWorldData;
using Client.GameData.Common;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using Client.Stories;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using BatMoves = Client.Animations.World.Physicals.Actors.Bat.BatController.BatControllerAnimations;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;
using Rewards = Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence;
using Templates = Client.Assets.World.Physicals.Actors;

namespace Tests.Actors;

public sealed class ActorTests : EndToEndTestBase
{
    [Fact]
    public void SceneFiguresWearTheirOutfitsAndPlayTheirAnimations()
    {
        World.EnterOpenGround();
        var settings = new StudentCustomSO
        {
            Select = StudentCustomSO.SelectMode.AssetMapper,
            CustomOutfitName = "elfgirlcustomdata",
            AnimationName = "Dance2",
        };
        var elf = World.Spawn(new StudentCustom(Here, settings), Child.Position + Vector3.UnitX);
        elf.Rotation = Child.Rotation;
        var model = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(Child.Position - Vector3.UnitX, Child.Rotation);
        var pirate = new StudentData(ActorOutfitData.Data[ActorNames.Pat]) { Hat = Hats.HatPirate };
        var dresser = new StudentOutfitHandler(Here, model, pirate, Client.Layers.Water);
        var otter = World.Spawn(new DummyNPC(Templates.Otter, Here, disableNavMesh: true), Child.Position);
        otter.SetPosition(new RuntimeObject { Position = Child.Position + new Vector3(2, 0, 0), Rotation = Child.Rotation });
        otter.PlayAnimation(ActorAnimations.Dialogue);
        World.Spawn(new DummyRobot(Here), Child.Position - new Vector3(2, 0, 0)).Rotation = Child.Rotation;
        World.Spawn(new PlayerMarker(Here, Child), Vector3.Zero);
        World.Spawn(new SpeechBubble(Here), Child.Position + new Vector3(0, 1.6f, 0)).SetText("Hello!");
        World.Spawn(new SolidSprite(Here), Child.Position + new Vector3(1, 0.25f, -1));
        Wait(0.3f);
        Shot("figures");

        Assert.True(dresser.Loading.IsDeleted && otter.IsPlayingAnimation(ActorAnimations.Dialogue) && elf.IsPlayingAnimation(new Client.Animation("Dance2")));
        Assert.Equal((int)Client.Layers.Water, Assert.Single(dresser.StudentLayout.SkinHat01JntTransform.Children).SceneObject.Layer);
        Assert.Equal("HatElf(Clone)", Assert.Single(elf.Layout.SkinHat01JntTransform.Children).Name);
    }

    [Fact]
    public void BatEyesMatchItsAnimation()
    {
        World.EnterOpenGround();
        var bat = World.Spawn(new Bat(Here), Child.Position + new Vector3(0.9f, 0, -0.5f));
        bat.Rotation = Child.Rotation;
        bat.PlayAnimation(BatMoves.IdleFlying);
        Until(() => Eyes() == "Eye001Blink Eye001Blink", 4);
        Until(() => Eyes() == "Eye000Default Eye000Default", 1);
        Shot("bat-flying");
        bat.PlayAnimation(BatMoves.FireworkCelebrate1);
        Until(() => Eyes() == "Eye002Happy Eye002Happy", 1);
        Shot("bat-happy");
        bat.PlayAnimation(BatMoves.FireworkWrong1);
        Until(() => Eyes() == "Eye004Sad Eye004Sad", 2);
        Shot("bat-sad");

        string Eyes() => string.Join(' ', bat.SceneObject.GetBelow<SkinnedMeshRenderer>()
            .Where(static renderer => renderer.Name.EndsWith("Eye_Mesh", StringComparison.Ordinal)).Select(static eye => eye.SharedMaterial!.Name));
    }

    [Fact]
    public void CollectableCoinPlaysASoundWhenItAppearsAndWhenItIsCollected()
    {
        World.EnterOpenGround();
        var coin = World.Spawn(new CollectableCoin(Here), Child.Position - Vector3.UnitX);
        Until(() => IsPlaying(Rewards.CoinsExplode), 1);
        coin.Collect();
        Until(() => IsPlaying(Rewards.CoinCollect), 1);

        bool IsPlaying(Rewards sound) =>
            coin.AnimationSounds!.FMODEvents.Values.Any(played => played.EventKey is Rewards key && key == sound && played.IsPlaying);
    }

    [Fact]
    public void StudentWorkAnimationsSpawnTheirEffects()
    {
        World.EnterOpenGround();
        foreach (var (who, moves, state, effect) in ((ActorNames, Controllers, string, string)[])[
            (ActorNames.Sam, Controllers.StudentArtClassAnimController, "Artclass_PaintingVigorous", "PaintingEffect"),
            (ActorNames.Dan, Controllers.StudentAnimController, "Build", "HammerEffect"),
            (ActorNames.Kim, Controllers.StudentAnimController, "Type", "TypingEffect")])
        {
            var kid = World.Spawn(new StudentNamed(Here, who), Child.Position + new Vector3(1, 0, -1));
            kid.Rotation = Child.Rotation;
            var change = kid.ActorController.PushAnimatorController(moves);
            Until(() => change.IsDeleted, 2);
            kid.PlayAnimation(new Client.Animation(state));
            Until(() => kid.SceneObject.GetBelow<Transform>().Exists(place => place.Name == effect), 2);
            Wait(effect == "TypingEffect" ? 1 : 0.15f);
            Shot(effect);
            kid.Delete();
        }
    }

    [Fact]
    public void RewardsBoxAndItemRewardCanBeSpawned()
    {
        World.EnterOpenGround();
        var box = World.Spawn(new RewardsBox(Here), Child.Position + Vector3.UnitX);
        Assert.NotNull(box.Layout.BoxTopTransform);
        var reward = World.Spawn(new ItemReward(Here), Child.Position - Vector3.UnitX);
        reward.SetToDefaultLayer();
        Assert.All(reward.Layout.RewardParticlesSceneObjects, static sparkle => Assert.Equal((int)Client.Layers.GMAdditive, sparkle.Layer));
    }

    [Fact]
    public void Interactable2DUsesAnExistingSceneObject()
    {
        World.EnterOpenGround();
        var existing = Here.NewSceneObject("Flat");
        var flat = new Interactable2D(existing, Here, preserveSceneObject: false);
        Assert.Same(existing, flat.SceneObject);
        Assert.True(flat.IsInstatiated);
    }

    [Fact]
    public void ProgressBarShowsItsValue()
    {
        World.EnterOpenGround();
        var bar = World.Spawn(new ProgressBar(Here, "Looks/ProgressBar", displayText: true, isVertical: false), Vector3.Zero);
        bar.SetMaxFill(10);
        bar.UpdateFillImmediate(4);
        Assert.Equal(0.4f, bar.FillPercentage, 0.001f);
        Assert.Equal("4/10", bar.SceneObject.GetBelow<UiText>().Single().Text);
    }
}
