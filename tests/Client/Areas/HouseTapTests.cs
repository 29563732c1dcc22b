/*
 * Drives the player with real taps on doors, roofs, a rocket, a horse and a wardrobe, and checks
 * what each tap leads to. Most tests enter an area, let TapDoor place the player before a door and
 * tap it, and then wait with a time limit for an animation, a prompt or a moved part. Objects are
 * looked up after the area is entered and before the tap, so that their resting state is known.
 * Two tests skip the walk and ask the player's controller directly what a point of the screen
 * hits.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Client.InteractiveWorld;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>Tests of taps on houses and other big things without a door that opens.</summary>
public sealed class HouseTapTests : EndToEndTestBase
{
    /// <summary>
    /// TapDoor aims this high above the ground, so that the tap meets the door and not the floor
    /// before it.
    /// </summary>
    private const float DoorHeightMetres = 1;
    private const float ReachMetres = 1.5f;

    [Theory]
    [InlineData(-36, 20.5f, "MushroomCaveLauncher")]
    [InlineData(-22.2f, 19.9f, "MushroomBarnLauncher")]
    [InlineData(29.5f, 19.6f, "MushroomGreenhouseLauncher")]
    public void TapOnAHouseLeadsToItsGame(float x, float z, string launcher)
    {
        var expected = TapHouse(AreaNames.World, x, z, launcher);
        Until(static () => YesNoPrompt.Current != null, 15);
        // A prompt alone could belong to a neighbouring launcher, so the player must also stand
        // within reach of the expected one.
        Assert.InRange(Child.Position.Distance2D(expected.Position), 0, ReachMetres);
        ShotAfter("house-" + launcher, 1);
    }

    [Fact]
    public void TapOnTheRocketLeadsToItsSlideEvenWithoutAMicrophone()
    {
        World.GoTo(AreaNames.RobotStation);
        TapDoor(-12.6f, -2.9f, playerX: -14.5f);
        Until(static () => Child.IsPlayingAnimation(StudentAnimControllerAnimations.Slide), 15);
        ShotAfter("rocket-slide", 1);
    }

    [Theory]
    [InlineData(-21, 19.9f)]
    [InlineData(30.6f, 19.6f)]
    [InlineData(-1.2f, 20.4f)]
    public void PlayerFindsTheDoorOfAHouseLockedAndStopsTryingAtATapElsewhere(float x, float z)
    {
        World.GoTo(AreaNames.World);
        // The house is found by its X alone. A door at the wanted X but another Z would be taken
        // for it.
        var house = InteractiveProps.Where(static prop => prop.LeadsNowhere && !prop.UsesLoopingAnimation).MinBy(door => MathF.Abs(door.Position.X - x))!;
        TapDoor(x, z, playerX: x);
        Until(static () => Child.IsPlayingAnimation(StudentAnimControllerAnimations.DoorLocked), 15);
        // A part whose scale differs from one shows that the house is being animated in answer to
        // the player.
        Until(() => house.SceneObject.GetBelow<Renderer>().Exists(static part => part.Transform.LocalScale != Vector3.One), 2, "the house to answer");
        ShotAfter($"locked-door-{x}", 0.1f);
        // This place lies 2 m to the side of the player and 2 m further from the door. The short
        // limit below means that the player must give up at once, not after finishing the
        // animation.
        Tap(PlaceOf(Child.Position + new Vector3(-2, 0, -2)));
        Until(Child.Controller.IsPlayingDefaultAnimation, 0.5f);
    }

    /// <summary>Otherwise the child does not see why the door stays closed.</summary>
    [Theory]
    [InlineData(-1.2f, 20.4f)]
    [InlineData(25.1f, 19.8f)]
    public void PlayerStandsBesideThePadlockOfALockedDoor(float x, float z)
    {
        World.GoTo(AreaNames.World);
        var padlock = FindPadlockNear(x);
        TapDoor(x, z, playerX: x + 1);
        // The walk needs time to begin. Without this pause, the next line could take the player's
        // first standstill for the arrival.
        Wait(1);
        Until(static () => !Child.IsMoving);
        Shot($"padlock-{x}");
        // The lower bound keeps the player from covering the padlock, and the upper one from
        // stopping too far from the door.
        Assert.InRange(MathF.Abs(Child.Position.X - padlock.FindMiddle().X), 0.5f, 1);
    }

    [Theory]
    [InlineData(-1.2f, 20.4f)]
    [InlineData(25.1f, 19.8f)]
    public void PadlockRattlesAsSoonAsItsDoorIsTapped(float x, float z)
    {
        World.GoTo(AreaNames.World);
        var padlock = FindPadlockNear(x).Transform;
        var rest = padlock.Position;
        TapDoor(x, z, playerX: x);
        // The limit of half a second ties the rattle to the tap itself, since the player starts
        // 2.5 m before the door.
        Until(() => padlock.Position.Y > rest.Y + 0.1f, 0.5f);
        Wait(4);
        // The comparison is exact, so the rattle must put the padlock back without any drift.
        Assert.Equal(rest, padlock.Position);
    }

    /// <summary>The points lie on the head, the back and the belly.</summary>
    [Theory]
    [InlineData(-15.3f, 1.2f)]
    [InlineData(-14.6f, 0.8f)]
    [InlineData(-14.5f, 0.5f)]
    public void TapAnywhereOnTheHorseLetsThePlayerRide(float x, float y)
    {
        World.GoTo(AreaNames.World);
        World.PlacePlayer(new Vector3(-16.5f, 0, 17.3f));
        Tap(PlaceOf(new Vector3(x, y, 18.6f)));
        Until(static () => Child.IsPlayingAnimation(StudentAnimControllerAnimations.HorseMount), 6);
        ShotAfter("horse", 0.7f);
        ShotAfter("horse-ride", 3.2f);
        ShotAfter("horse-ride-end", 2);
        Assert.True(Child.IsPlayingAnimation(StudentAnimControllerAnimations.HorseMount));
        var horse = InteractiveProps.Single(static prop => prop.Record.Name == "Horse").SceneObject.Get<Animator>()!;
        Assert.True(horse.Target().Is("Mount_Idle"), "The horse must not freeze under its rider");
        // The ride ends by itself: no further tap is made before the horse returns to its default
        // animation.
        Until(() => horse.Target().Is("Default"), 6);
    }

    [Fact]
    public void ClockRingsAsSoonAsTheSchoolDoorIsTapped()
    {
        World.GoTo(AreaNames.World);
        var clock = SceneObject.FindActive("Door2/Clock")!.Transform;
        var rest = clock.Position;
        TapDoor(-1.2f, 20.4f, playerX: -1.2f);
        ShotAfter("school-clock", 0.15f);
        // The clock must have risen by more than 10 cm by the time of the picture. After the wait
        // below, it must hang exactly where it was.
        Assert.True(clock.Position.Y > rest.Y + 0.1f);
        Wait(4);
        Assert.Equal(rest, clock.Position);
    }

    [Fact]
    public void TapOnARoofFindsTheDoorAndATapOnTheSkyTheGround()
    {
        World.GoTo(AreaNames.World);
        World.PlacePlayer(new Vector3(8.5f, 0, 16));
        var roof = Child.Controller.GetRaycastResultAtMousePos(PointerDriver.PlaceOf(new Vector3(8.5f, 2.5f, 20.6f)));
        Assert.Same(Here.GetDoorwayToArea(AreaNames.Bedroom), roof.Physical);
        var sky = Child.Controller.GetRaycastResultAtMousePos(PointerDriver.PlaceOf(new Vector3(11.4f, 4, 20.6f)));
        // The ray still hits something, but nothing that the player can use, so such a tap counts
        // as one on the ground.
        Assert.True(sky is { HitSomething: true, Physical: null });
    }

    /// <summary>The doorway is close to the wardrobe, so a tap on the wardrobe's edge could lead the player out of the house.</summary>
    [Fact]
    public void TapAnywhereOnTheWardrobeOpensIt()
    {
        const float StepPixels = 6;
        const float MetresToWardrobe = 7;
        World.GoTo(AreaNames.Bedroom);
        World.PlacePlayer(new Vector3(-1, 0, 0));
        var trigger = Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe);
        var wardrobe = SceneObject.FindActive("Bedroom/Wardrobe")!;
        var camera = GameCamera.VirtualCameraRender;
        var seen = 0;
        for (var x = 0f; x < camera.PixelArea.Size.X; x += StepPixels)
        {
            for (var y = 0f; y < camera.PixelArea.Size.Y; y += StepPixels)
            {
                var place = new Vector2(x, y);
                var ray = camera.RayThrough(place);
                // A pixel counts only if the wardrobe hides the point 14 m along its ray and the
                // view to the point at 7 m is clear. This leaves out pixels beside the wardrobe
                // and those where something else stands before it.
                if (!camera.IsHiddenBy(wardrobe, ray.PointAt(MetresToWardrobe * 2)) || !camera.HasClearViewOf(ray.PointAt(MetresToWardrobe), wardrobe))
                    continue;
                seen++;
                Assert.True(Child.Controller.GetRaycastResultAtMousePos(place).Physical == trigger, place.ToString());
            }
        }

        // Without this check, the test would pass if no pixel had counted. On a grid of 6 pixels,
        // 500 to 2000 hits stand for about 18,000 to 72,000 pixels of wardrobe.
        Assert.InRange(seen, 500, 2000);
    }

    /// <summary>
    /// Compares only the distance along X. If the area has no padlock, the result is null despite
    /// the signature, and the caller fails when it uses it.
    /// </summary>
    private static SceneryToy FindPadlockNear(float x) =>
        All<SceneryToy>().Where(static toy => toy.SceneObject.Name == "Padlock").MinBy(toy => MathF.Abs(toy.FindMiddle().X - x))!;

    private ActivityLauncherPhysical TapHouse(AreaNames area, float x, float z, string launcher)
    {
        World.GoTo(area);
        // Only launchers that have loaded are considered, and the prefab key tells the houses
        // apart.
        var expected = World.FindLauncher(found => found.IsInstatiated && found.PrefabKey?.ToString() == launcher);
        TapDoor(x, z, playerX: x + 0.9f);
        return expected;
    }

    /// <summary>Taps a door from a place in front of it.</summary>
    private void TapDoor(float x, float z, float playerX)
    {
        // Classmates could stand in the way of the tap.
        Here.StudentManager.ExitArea();
        // The player stands 2.5 m nearer to the viewer than the door. Callers choose playerX to
        // start straight before the door or to one side of it.
        World.PlacePlayer(new Vector3(playerX, 0, z - 2.5f));
        Tap(PlaceOf(new Vector3(x, DoorHeightMetres, z)));
    }
}
