using System;
using System.Linq;
using System.Numerics;
using Client.Assets.Activities.Common.Content;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.EditorWorldData;
using Client.Enums;
using Client.GameData.Common;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens.Intro;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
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
    public void ControllersStackUpAndOneThatIsInterruptedIsForgotten()
    {
        World.EnterOpenGround();
        var controller = Child.Controller;

        string After(Tech.Flow.Transient change)
        {
            Until(() => change.IsDeleted, 2);
            return controller.Animator.Controller!.Name;
        }

        Assert.Equal("StudentRobotAnimController", After(controller.PushAnimatorController(Controllers.StudentRobotAnimController)));
        controller.PushAnimatorController(Controllers.StudentFishingAnimController);
        Wait(0.4f);
        Assert.Equal("StudentWardrobeAnimController", After(controller.PushAnimatorController(Controllers.StudentWardrobeAnimController)));
        Assert.Equal("StudentRobotAnimController", After(controller.PopAnimationController()));
        Assert.Equal("StudentAnimController", After(controller.PopAnimationController()));
        Assert.Equal("StudentAnimController", After(controller.PopAnimationController()));
    }

    [Fact]
    public void AFollowerKeepsUpAndWhoStandsStillIsWalkedAround()
    {
        World.EnterOpenGround();
        var start = Child.Position;
        var sam = World.Spawn(new StudentNamed(Here, ActorNames.Sam), start + new Vector3(1.2f, 0, 0));
        sam.ActorController.IsStatic = true;
        Assert.Throws<InvalidOperationException>(() => sam.ActorController.WalkToWorldPoint(start));
        Wait(0.5f);
        var walk = Child.Controller.WalkToWorldPoint(start + new Vector3(2.5f, 0, 0))!;
        var nearest = float.MaxValue;
        Until(() => (nearest = Math.Min(nearest, Child.Position.Distance2D(sam.Position))) < 0 || walk.IsDeleted, 4);
        Assert.InRange(nearest, 0.3f, 1);

        sam.ActorController.IsStatic = false;
        sam.Follow(Child);
        Child.Controller.WalkToWorldPoint(start - new Vector3(2.5f, 0, 0));
        Wait(6);
        Assert.InRange(Child.Position.Distance2D(sam.Position), 0.5f, 1.5f);
    }

    [Fact]
    public void NamesRideOnHeadsAndMakeWayForCloseUps()
    {
        World.EnterOpenGround();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        kim.ActorController.Warp(Child.Position + Vector3.UnitX, Child.Rotation);
        Wait(1);
        var name = kim.SceneObject.GetBelow<WorldText>().Single();
        Assert.Equal("Kim", name.Text);
        // Names hang nearer to the camera, so that nothing hides them: only their place in the picture tells whose they are.
        var aboveHead = PlaceOf(kim.Position + new Vector3(0, 1.35f, 0));
        Assert.InRange(Vector2.Distance(PlaceOf(name.Transform.Position), aboveHead), 0, 15);
        Shot("name");

        // A tap on a classmate must not reach the ground behind.
        Tap(PlaceOf(kim.Position + new Vector3(0, 0.5f, 0)));
        Wait(0.5f);
        Assert.False(Child.IsMoving);

        var scale = name.Transform.Scale.X;
        var closeUp = GameCamera.CreateCloseUpOfPositions([kim.Position], 5, LerpMode.Snap);
        Wait(0.7f);
        Assert.False(name.SceneObject.ActiveInScene);
        closeUp.Delete(LerpMode.Snap);
        Wait(0.5f);
        Assert.False(name.SceneObject.ActiveInScene);
        Wait(1.5f);
        Assert.True(name.SceneObject.ActiveInScene);
        Assert.Equal(scale, name.Transform.Scale.X, 2);
    }

    [Fact]
    public void OnlyTheSharedDefaultAnimationIsLeftToTheAnimator()
    {
        World.EnterOpenGround();
        var animator = Child.Controller.Animator;
        Child.PlayAnimation(ActorAnimations.Default);
        Assert.True(animator.GetBool(ActorAnimations.Parameters.ReturnToDefault));
        Child.PlayAnimation(new Client.Animation("Default"));
        Assert.False(animator.GetBool(ActorAnimations.Parameters.ReturnToDefault));
    }

    [Fact]
    public void TheIntroHidesClassmatesWithoutStoppingThem()
    {
        World.EnterOpenGround();
        Students.CreateStudentNamed(ActorNames.Kim, out var kim);
        var dance = new Client.Animation("Dance2");
        kim.PlayAnimation(dance);
        var view = Here.SetDependant(new ClearView(Here, GameCamera.Cinecamera, depth: 1000));
        Wait(0.2f);
        Assert.False(kim.MeshCombiner.FinalRenderer.Enabled);
        Assert.True(kim.IsPlayingAnimation(dance));
        view.Delete();
        Assert.True(kim.MeshCombiner.FinalRenderer.Enabled);
    }

    [Fact]
    public void FiguresOfScenesAreDressedPlacedAndPlayed()
    {
        World.EnterOpenGround();
        var wishes = new StudentCustomSO { Select = StudentCustomSO.SelectMode.AssetMapper, CustomOutfitName = "elfgirlcustomdata", AnimationName = "Dance2" };
        var elf = World.Spawn(new StudentCustom(Here, wishes), Child.Position + Vector3.UnitX);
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
    public void TheBatsEyesFollowItsMovesAndCoinsRing()
    {
        World.EnterOpenGround();
        var bat = World.Spawn(new Bat(Here), Child.Position + new Vector3(0.9f, 0, -0.5f));
        bat.Rotation = Child.Rotation;
        string Eyes() => string.Join(' ', bat.SceneObject.GetBelow<SkinnedMeshRenderer>()
            .Where(static renderer => renderer.Name.EndsWith("Eye_Mesh", StringComparison.Ordinal)).Select(static eye => eye.SharedMaterial!.Name));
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

        var coin = World.Spawn(new CollectableCoin(Here), Child.Position - Vector3.UnitX);
        bool Rings(Rewards sound) => coin.AnimationSounds!.FMODEvents.Values.Any(played => played.EventKey is Rewards key && key == sound && played.IsPlaying);
        Until(() => Rings(Rewards.CoinsExplode), 1);
        coin.Collect();
        Until(() => Rings(Rewards.CoinCollect), 1);
    }

    [Fact]
    public void WorkThrowsPaintStarsAndLetters()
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
    public void SmallThingsOfTheWorldCanBeMadeAndUsed()
    {
        World.EnterOpenGround();
        var box = World.Spawn(new RewardsBox(Here), Child.Position + Vector3.UnitX);
        Assert.NotNull(box.Layout.BoxTopTransform);
        var reward = World.Spawn(new ItemReward(Here), Child.Position - Vector3.UnitX);
        reward.SetToDefaultLayer();
        Assert.All(reward.Layout.RewardParticlesSceneObjects, static sparkle => Assert.Equal((int)Client.Layers.GMAdditive, sparkle.Layer));
        var flat = new Interactable2D(Here.NewSceneObject("Flat"), Here, preserveSceneObject: false);
        Assert.True(flat.IsInstatiated);

        var bar = World.Spawn(new ProgressBar(Here, "Looks/ProgressBar", displayText: true, isVertical: false), Vector3.Zero);
        bar.SetMaxFill(10);
        bar.UpdateFillImmediate(4);
        Assert.Equal(0.4f, bar.FillPercentage, 0.001f);
        Assert.Equal("4/10", bar.SceneObject.GetBelow<UiText>().Single().Text);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-2, false)]
    [InlineData(2, false)]
    public void APointLiesInAColliderOnlyBetweenItsSurfaces(float height, bool isInside)
    {
        var box = new SceneObject().Add<BoxCollider>();
        Assert.Equal(isInside ? box : null, CollisionTest.GetCollider(new Vector3(0, 5, 0), new Vector3(0, height, 0)));
    }

    [Fact]
    public void OtherPicturesBelongToTheChunkNamedLast()
    {
        var chunk = Guid.NewGuid();
        const string Key = "Client.Assets.World.Physicals.Actors.";
        var table = new TextAsset("table", System.Text.Encoding.UTF8.GetBytes(
            $"ChunkGuid,Word,AssetKey,AssetType\n,lost,{Key}Bat,Sprite\n{chunk},cat,{Key}Mole,sprite\n,Dog,{Key}Bulldog,Sprite\n"));
        var scope = new EmptyScope();
        OverridenPictureData.ParseData(table, scope).MoveNext();
        var pictures = OverridenPictureData.GetBy(chunk)!;
        Assert.Equal(new(Templates.Mole, OverridenPictureData.AssetType.Texture2D), pictures.GetAssetData("Cat"));
        Assert.Equal(new(Templates.Bulldog, OverridenPictureData.AssetType.Sprite), pictures.GetAssetData("dog"));
        Assert.Null(pictures.GetAssetData("lost"));
        var typo = new TextAsset("table", System.Text.Encoding.UTF8.GetBytes($"ChunkGuid,Word,AssetKey,AssetType\n{chunk},cat,{Key}Batt,Sprite\n"));
        var fault = Assert.Throws<NullReferenceException>(() => OverridenPictureData.ParseData(typo, scope).MoveNext());
        Assert.Equal($"No asset found for ' {Key}Batt'.", fault.Message);

        OverridenPictureData.ParseData(ContentPack.Load<TextAsset>("TeacherPlatform/OverridenPictures")!, scope).MoveNext();
        var colouredThings = OverridenPictureData.GetBy(Guid.Parse("93950b41-d818-4c0b-9eed-77e712a4daeb"))!;
        Assert.Equal(Pictures.BlackCat, colouredThings.GetAssetData("cat")!.assetKey);
    }
}
