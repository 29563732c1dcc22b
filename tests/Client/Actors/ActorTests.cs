/*
 * Spawns characters and props next to the child on open ground, and checks that their outfits,
 * animations, texts and effects appear. A typical test spawns a figure, waits a fraction of a
 * second with ShotAfter, which also takes a screenshot, and then inspects materials, child objects
 * or animation state. Figures that only need to be seen share AssertIsVisible.
 */
using System.Numerics;
using Client.Assets.World.Physicals.Actors_.Player_.Customization;
using Client.EditorWorldData;
using Client.GameData.Common;
using Client.Physicals;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;
using Templates = Client.Assets.World.Physicals.Actors;

namespace Tests.Actors;

public sealed class ActorTests : EndToEndTestBase
{
    /// <summary>
    /// The test framework creates a new instance for each test, so each one begins on open ground.
    /// </summary>
    public ActorTests() => World.EnterOpenGround();

    [Fact]
    public void SceneStudentWearsItsOutfitAndDances()
    {
        var settings = new StudentCustomSO
        {
            Select = StudentCustomSO.SelectMode.AssetMapper,
            CustomOutfitName = "elfgirlcustomdata",
            AnimationName = "Dance2",
        };
        var elf = World.Spawn(new StudentCustom(Here, settings), Child.Position + Vector3.UnitX);
        elf.Rotation = Child.Rotation;
        ShotAfter("elf", seconds: 0.3f);
        Assert.True(elf.IsPlayingAnimation(new Client.Animation("Dance2")));
        Assert.Contains(elf.MeshCombiner.Materials, static material => material!.Name == "RedSweater");
        // Exactly one child is required at the hat joint, so a missing hat fails as well as a
        // second one.
        Assert.Equal("HatElf(Clone)", Assert.Single(elf.Layout.SkinHat01JntTransform.Children).Name);
    }

    [Fact]
    public void OutfitHandlerDressesAModelAndPutsItsHatOnTheGivenLayer()
    {
        var model = ContentPack.Load<ObjectTemplate>("World/Physicals/Actors/Kid")!.Instantiate(Child.Position - Vector3.UnitX, Child.Rotation);
        // Starts from Pat's outfit data and replaces only the hat, which makes the expected hat
        // independent of that entry.
        var pirate = new StudentData(ActorOutfitData.Data[ActorNames.Pat]) { Hat = Hats.HatPirate };
        var dresser = new StudentOutfitHandler(Here, model, pirate, Client.Layers.Water);
        ShotAfter("pirate", seconds: 0.3f);
        // Asserted rather than awaited: the outfit has to finish loading within the 0.3 seconds of
        // the screenshot.
        Assert.True(dresser.Loading.IsDeleted);
        Assert.Contains(model.Get<SkinnedMeshRenderer>()!.SharedMaterials, static material => material!.Name == "BlueBlazer");
        Assert.Equal((int)Client.Layers.Water, Assert.Single(dresser.StudentLayout.SkinHat01JntTransform.Children).SceneObject.Layer);
    }

    [Fact]
    public void SceneNpcPlaysItsAnimation()
    {
        var otter = World.Spawn(new DummyNPC(Templates.Otter, Here, disableNavMesh: true), Child.Position);
        // Moves the otter 2 units along X from where it was spawned, by means of a placement
        // object like those in area data.
        otter.SetPosition(new RuntimeObject { Position = Child.Position + new Vector3(2, 0, 0), Rotation = Child.Rotation });
        otter.PlayAnimation(ActorAnimations.Dialogue);
        ShotAfter("otter", seconds: 0.3f);
        Assert.True(otter.IsPlayingAnimation(ActorAnimations.Dialogue));
    }

    [Fact]
    public void SpeechBubbleShowsItsText()
    {
        var bubble = World.Spawn(new SpeechBubble(Here), Child.Position + new Vector3(0, 1.6f, 0));
        bubble.SetText("Hello!");
        ShotAfter("speech-bubble", seconds: 0.3f);
        Assert.True(Shows("Hello!"));
    }

    [Fact]
    public void SceneRobotIsVisible() => AssertIsVisible(new DummyRobot(Here), Child.Position - new Vector3(2, 0, 0));

    [Fact]
    public void PlayerMarkerIsVisible() => AssertIsVisible(new PlayerMarker(Here, Child), Vector3.Zero);

    [Fact]
    public void SolidSpriteIsVisible() => AssertIsVisible(new SolidSprite(Here), Child.Position + new Vector3(1, 0.25f, -1));

    [Fact]
    public void StudentWorkAnimationsSpawnTheirEffects()
    {
        // A screenshot is taken when the particles of its effect are easiest to see.
        (ActorNames Who, Controllers Moves, string State, string Effect, float SecondsUntilShot)[] cases =
        [
            (ActorNames.Sam, Controllers.StudentArtClassAnimController, "Artclass_PaintingVigorous", "PaintingEffect", 0.15f),
            (ActorNames.Dan, Controllers.StudentAnimController, "Build", "HammerEffect", 0.15f),
            (ActorNames.Kim, Controllers.StudentAnimController, "Type", "TypingEffect", 1),
        ];
        // The students are handled one after another at the same spot, so each is deleted before
        // the next one is spawned.
        foreach (var (who, moves, state, effect, secondsUntilShot) in cases)
        {
            var kid = World.Spawn(new StudentNamed(Here, who), Child.Position + new Vector3(1, 0, -1));
            kid.Rotation = Child.Rotation;
            var change = kid.ActorController.PushAnimatorController(moves);
            // The controller has to be in place before the state is played, since the state is
            // looked up in it by name.
            Until(() => change.IsDeleted, 2);
            kid.PlayAnimation(new Client.Animation(state));
            // The effect is recognised by the name of a transform somewhere below the student,
            // which appears only once the animation has spawned it.
            Until(() => kid.SceneObject.GetBelow<Transform>().Exists(place => place.Name == effect), 2);
            ShotAfter(effect, seconds: secondsUntilShot);
            kid.Delete();
        }
    }

    /// <summary>
    /// Passes if at least one live renderer of the figure has the centre of its bounds inside the
    /// window. It compares positions and not pixels, so a figure hidden behind another object would
    /// still pass, and the screenshot is there for a closer look.
    /// </summary>
    private void AssertIsVisible(Physical figure, Vector3 place)
    {
        World.Spawn(figure, place);
        ShotAfter(figure.GetType().Name, seconds: 0.3f);
        var window = new Rect(0, 0, Window.Width, Window.Height);
        Assert.Contains(figure.SceneObject.GetBelow<Renderer>(), part => part.IsLive && window.Contains(PlaceOf(part.Bounds.Centre)));
    }
}
