/*
 * Uses the interactive objects of several areas and checks that each lets the player in, behaves
 * as expected and lets go again. Tests place the player near an object, then either tap it on the
 * screen or hand it straight to the player's controller, and wait for the interaction to begin.
 * IsFree decides whether an interaction has fully ended, and CanBeTapped whether a tap would find
 * an object. Classmates are sent away first where they could get in the way.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Tests.Areas;

public sealed class InteractiveObjectTests : EndToEndTestBase
{
    [Theory]
    [InlineData(AreaNames.World)]
    [InlineData(AreaNames.Bedroom)]
    [InlineData(AreaNames.Formal_Garden)]
    [InlineData(AreaNames.Observatory)]
    [InlineData(AreaNames.FishingHole)]
    [InlineData(AreaNames.RobotStation)]
    public void EveryInteractiveObjectCanBeReachedUsedAndLeft(AreaNames area)
    {
        World.GoTo(area);
        Here.StudentManager.ExitArea();
        var things = InteractiveProps;
        Assert.NotEmpty(things);
        // Covers all objects, even those that the loop below skips: walkable ground must lie
        // within 1 m of the interaction point and be close enough to use the object from there.
        Assert.All(things, static thing => Assert.True(
            Navigation.NearestPoint(thing.InteractionPoint, 1, Navigation.AllAreas, out var ground) && thing.IsCloseEnough(ground), thing.Record.Name));
        // Objects with the same animation are used alike, so one of each is enough.
        foreach (var thing in things.DistinctBy(static thing => thing.Record.PlayerAnimation))
        {
            var name = thing.Record.Name!;
            // Declared inside the loop, so that the handler of an earlier object cannot set the
            // flag of a later one.
            var played = false;
            thing.OnInteract += _ => played = true;
            // Starts 0.6 m before the interaction point, moved to the nearest walkable ground, so
            // that the player has to walk a little.
            Navigation.NearestPoint(thing.InteractionPoint - Vector3.UnitZ * 0.6f, 2, Navigation.AllAreas, out var start);
            World.StandAt(start);
            Assert.True(CanBeTapped(thing), name);
            // The object is selected directly, as the line above has already shown that a tap
            // would find it.
            Child.Controller.SelectedInteractable(thing);
            Until(() => played, 8, $"{name} is reached");
            Wait(0.5f);
            // Cancels half a second after the start, so objects must also let go in the middle of
            // their animation.
            Child.Controller.CancelCurrentInteraction();
            Until(() => IsFree() && Child.Position.Distance2D(thing.InteractionPoint) < 0.05f, 15, $"{name} lets go");
        }
    }

    [Fact]
    public void ToyFromTheClawMachineIsSeenBesideTheHead()
    {
        // The head is treated as a ball of this radius, whose middle lies HeadMiddleMetres above
        // the head joint.
        const float HeadRadiusMetres = 0.3f;
        const float HeadMiddleMetres = 0.22f;
        World.GoTo(AreaNames.RobotStation);
        Here.StudentManager.ExitArea();
        var machine = InteractiveProps.Find(static thing => thing.Record.Name == "Claw Machine")!;
        World.StandAt(machine.InteractionPoint);
        Child.Controller.SelectedInteractable(machine);
        Until(static () => Child.IsPlayingAnimation(Moves.Clawmachine), 5);
        var secondsSeen = 0f;
        // Adds up the length of the frames in which the toy is seen. It need not be visible
        // throughout: 2 of the 7 seconds are enough.
        WaitChecking(seconds: 7, () => secondsSeen += IsToySeen() ? Clock.Delta : 0);
        Assert.InRange(secondsSeen, 2, 7);

        static bool IsToySeen()
        {
            // A toy that is missing or still scaled below 0.9 does not count as seen.
            if (Child.PropBone.ChildCount == 0 || Child.PropBone.LocalScale.X < 0.9f)
                return false;
            var camera = GameCamera.VirtualCameraRender.Transform.Position;
            var toToy = Child.PropBone.Position - camera;
            var toHead = Child.Layout.HeadJoint.Position + Vector3.UnitY * HeadMiddleMetres - camera;
            // Projects the head onto the line from the camera to the toy. With the toy 5 m away, a
            // head 4 m along that line hides it when 0.2 m aside, but not when 0.4 m aside. A head
            // 5.5 m along it is behind the toy and hides nothing.
            var distanceOfHead = Vector3.Dot(toHead, Vector3.Normalize(toToy));
            var fromLineOfSight = Vector3.Distance(toHead, Vector3.Normalize(toToy) * distanceOfHead);
            return distanceOfHead > toToy.Length() || fromLineOfSight > HeadRadiusMetres;
        }
    }

    [Fact]
    public void BenchSeatsThePlayerUntilATapElsewhere()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var bench = WorldAreaData.Interactives.Bench3;
        var seat = bench.SceneObjRef!.Object!.Find("Seat")!.Transform;
        World.StandAt(bench.InteractionPoint + new Vector3(1.5f, 0, -1));
        Tap(PlaceOf(seat.Position + Vector3.UnitY * 0.3f));
        Wait(8);
        // Being near the bench is not enough: the player must be exactly on the seat, and stay
        // there after 8 seconds.
        Assert.Equal(seat.Position, Child.Position);
        Assert.False(IsFree());
        Shot("bench");
        var groundBesideTheBench = new Vector2(100, 200);
        Tap(groundBesideTheBench);
        Until(() => IsFree() && Child.Position.Distance2D(bench.InteractionPoint) < 0.05f, 5);
    }

    [Fact]
    public void PlayerShowsThroughAWallButNotThroughAHorse()
    {
        World.GoTo(AreaNames.World);
        Assert.True(Reveals("Wallball"));
        Assert.False(Reveals("Horse"));

        // Inactive renderers are searched too, so the horse passes only if none of its parts,
        // shown or not, reveals the player.
        static bool Reveals(string name) => InteractiveProps.First(prop => prop.Record.Name == name).SceneObject
            .GetBelow<Renderer>(inactiveToo: true).Exists(static renderer => renderer.RevealsFocus);
    }

    [Fact]
    public void DragFromTheBenchToTheGroundLetsThePlayerGetUp()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var bench = WorldAreaData.Interactives.Bench3;
        var seat = bench.SceneObjRef!.Object!.Find("Seat")!.Transform;
        World.StandAt(bench.InteractionPoint);
        Tap(PlaceOf(seat.Position + Vector3.UnitY * 0.3f));
        Wait(5);
        Assert.True(Child.Controller.IsInteractingWithNewInteractiveObject);
        // The place of the seat is worked out again, now that the player sits and the view may
        // differ from that at the first tap.
        var pointer = PlaceOf(seat.Position + Vector3.UnitY * 0.3f);
        var groundBesideTheBench = new Vector2(100, 200);
        InputFeed.Move(pointer);
        InputFeed.Press();
        Wait(0.2f);
        // Pressing on the seat must not end the sitting. Only the drag away from it may.
        Assert.True(Child.Controller.IsInteractingWithNewInteractiveObject);
        const int Steps = 60;
        // Moves the pointer in 60 small steps with time for the game to react after each. Counting
        // from 1 to Steps makes the last step end exactly on the ground point, and the cast avoids
        // a whole-number division, which would give 0 until then.
        for (var step = 1; step <= Steps; step++)
        {
            InputFeed.Move(Vector2.Lerp(pointer, groundBesideTheBench, (float)step / Steps));
            Frames();
        }

        // The player must be up while the button is still held. The check after the release shows
        // that letting go does not seat the player again.
        Assert.False(Child.Controller.IsInteractingWithNewInteractiveObject);
        Wait(2);
        InputFeed.Release();
        Wait(2);
        Assert.False(Child.Controller.IsInteractingWithNewInteractiveObject);
    }

    [Fact]
    public void PlayerWhoLosesThePathJustBeforeAnNpcStillTalksToIt()
    {
        World.GoTo(AreaNames.Kitchen);
        var npc = Here.NPCManager.NPCs.Values.First().Actor;
        World.StandAt(npc.InteractionPoint - Vector3.UnitZ * 2);
        Child.Controller.SelectedInteractable(npc);
        Until(() => Child.Position.Distance2D(npc.InteractionPoint) < 0.7f, 5);
        // Takes the path away within 0.7 m of the NPC, before the interaction has to have begun.
        // The player must then start the talk without a path.
        Child.Controller.Agent.ClearPath();
        Until(static () => Child.Controller.IsInteractingWithNewInteractiveObject, 5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LauncherAsksAlthoughAClassmateStandsInThePlayersPlace(bool isObstacle)
    {
        World.GoTo(AreaNames.World);
        var launcher = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        // Stops the organizer, so that it does not send the classmate elsewhere during the test.
        Students.BehaviourOrganizer.Stop();
        var classmate = Students.AllStudents[0];
        classmate.SetActive(true);
        classmate.ActorController.SetAsMobile(waitForNavmeshRebake: false);
        classmate.ActorController.Warp(launcher.InteractionPoint, Quaternion.Identity);
        // The classmate blocks the place once as a static obstacle and once as a mobile actor, as
        // the player may have to deal with either.
        classmate.ActorController.IsStatic = isObstacle;
        World.OpenPrompt(launcher, new Vector3(0.9f, 0, -1.2f));
    }

    [Fact]
    public void AnimalShowsItsWordNearbyAndKeepsThePlayerUntilATapElsewhere()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        // Several objects can carry this word, so the one with the smallest Z is taken to get the
        // same pig each time.
        var pig = LearningObjects.Where(static thing => thing.Word == "Pig").MinBy(static thing => thing.Position.Z)!;
        var heard = new List<FMODEvent>();
        FMODEvent.EventAdded += heard.Add;
        World.StandAt(pig.Position + new Vector3(1, 0, -1.8f));
        Wait(1);
        Assert.True(Shows("pig"));
        var place = Child.Position;
        Tap(pig.SceneObject);
        // Looks for the spoken word among the sounds started since the handler was added.
        // HasProgrammerSounds is tested first, as the first entry is read right after it.
        Until(() => heard.Exists(static sound => sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip { Name: "Pig" }), 3);
        Wait(0.3f);
        Assert.True(pig.SceneObject.Get<Animator>()!.Target().Is("Activate"));
        Shot("pig");

        Wait(4);
        // The player must not walk to the pig, but still counts as interacting until the tap
        // elsewhere.
        Assert.InRange(Child.Position.Distance2D(place), 0, 0.1f);
        Assert.True(Child.Controller.IsInteractingWithNewInteractiveObject);
        Tap(PlaceOf(Child.Position + Vector3.UnitX));
        Until(IsFree, 4);
        World.AssertPlayerCanWalk(Vector3.UnitX);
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
        Until(static () => Child.IsPlayingAnimation(Moves.HorseMount), 6);
        ShotAfter("horse", 0.7f);
        ShotAfter("horse-ride", 3.2f);
        ShotAfter("horse-ride-end", 2);
        Assert.True(Child.IsPlayingAnimation(Moves.HorseMount));
        var horse = InteractiveProps.Single(static prop => prop.Record.Name == "Horse").SceneObject.Get<Animator>()!;
        // Checked while the player is still riding. The horse has to reach its default animation
        // only afterwards.
        Assert.True(horse.Target().Is("Mount_Idle"), "The horse must not freeze under its rider");
        Until(() => horse.Target().Is("Default"), 6);
    }

    /// <summary>The doorway is close to the wardrobe, so a tap on the wardrobe's edge could lead the player out of the house.</summary>
    [Fact]
    public void TapAnywhereOnTheWardrobeOpensIt()
    {
        World.GoTo(AreaNames.Bedroom);
        World.PlacePlayer(new Vector3(-1, 0, 0));
        var parts = SceneObject.FindActive("Bedroom/Wardrobe")!.GetBelow<Renderer>();
        // Joins the bounds of all parts into one box, from which the tested points are taken.
        var doors = parts.Select(static renderer => renderer.Bounds).Aggregate(static (all, part) => all.With(part));
        var trigger = Here.GetTrigger(BedroomAreaData.Triggers.Wardrobe);
        // Shares of the box's width and height: its middle and four points a tenth in from the
        // corners, where a wrong hit is likeliest.
        Vector2[] shares = [new(0.1f, 0.1f), new(0.9f, 0.1f), new(0.5f, 0.5f), new(0.1f, 0.9f), new(0.9f, 0.9f)];
        // The note over the toy bus sways in front of the wardrobe.
        for (var tenth = 0; tenth < 40; tenth++)
        {
            Wait(0.1f);
            foreach (var share in shares)
            {
                // The share has a depth of 0, so the point lies on the side of the box with the
                // smallest Z. For a box 2 m wide, a share of 0.1 is 0.2 m from its left edge.
                var point = doors.Min + doors.Size * new Vector3(share, 0);
                Assert.Same(trigger, Child.Controller.GetRaycastResultAtMousePos(PlaceOf(point)).Physical);
            }
        }
    }

    /// <summary>
    /// Tries three heights above the object's position, as low and tall objects are hit at
    /// different ones. One hit is enough.
    /// </summary>
    private static bool CanBeTapped(Interactable thing) => Array.Exists([0.3f, 0.6f, 0.9f], height =>
        Child.Controller.GetRaycastResultAtMousePos(PlaceOf(thing.Position + Vector3.UnitY * height)).Physical == thing);

    /// <summary>
    /// The end of the interaction alone is not enough: the player must also be back in the default
    /// animation, the usual camera on top of the stack, and no prop left in the hand.
    /// </summary>
    private static bool IsFree() => !Child.Controller.IsInteractingWithNewInteractiveObject && Child.Controller.IsPlayingDefaultAnimation()
        && GameCamera.CameraStack!.Peek() == GameCamera.Cinecamera.VirtualCamera && Child.Layout.PropTransform.ChildCount == 0;
}
