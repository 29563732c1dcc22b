using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Physicals;
using Client.Screens.Common;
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
        Assert.All(things, static thing => Assert.True(
            Navigation.NearestPoint(thing.InteractionPoint, 1, Navigation.AllAreas, out var ground) && thing.IsCloseEnough(ground), thing.Record.Name));
        // Objects with the same animation are used alike, so one of each is enough.
        foreach (var thing in things.DistinctBy(static thing => thing.Record.PlayerAnimation))
        {
            var name = thing.Record.Name!;
            var played = false;
            thing.OnInteract += _ => played = true;
            Navigation.NearestPoint(thing.InteractionPoint - Vector3.UnitZ * 0.6f, 2, Navigation.AllAreas, out var start);
            World.StandAt(start);
            Assert.True(CanBeTapped(thing), name);
            Child.Controller.SelectedInteractable(thing);
            Until(() => played, 8, $"{name} is reached");
            Wait(0.5f);
            Child.Controller.CancelCurrentInteraction();
            Until(() => IsFree() && Child.Position.Distance2D(thing.InteractionPoint) < 0.05f, 15, $"{name} lets go");
        }
    }

    [Fact]
    public void ToyFromTheClawMachineIsSeenBesideTheHead()
    {
        const float HeadRadiusMetres = 0.3f;
        const float HeadMiddleMetres = 0.22f;
        World.GoTo(AreaNames.RobotStation);
        Here.StudentManager.ExitArea();
        var machine = InteractiveProps.Find(static thing => thing.Record.Name == "Claw Machine")!;
        World.StandAt(machine.InteractionPoint);
        Child.Controller.SelectedInteractable(machine);
        Until(static () => Child.IsPlayingAnimation(Moves.Clawmachine), 5);
        var secondsSeen = 0f;
        WaitChecking(seconds: 7, () => secondsSeen += IsToySeen() ? Clock.Delta : 0);
        Assert.InRange(secondsSeen, 2, 7);

        static bool IsToySeen()
        {
            if (Child.PropBone.ChildCount == 0 || Child.PropBone.LocalScale.X < 0.9f)
                return false;
            var camera = GameCamera.VirtualCameraRender.Transform.Position;
            var toToy = Child.PropBone.Position - camera;
            var toHead = Child.Layout.HeadJoint.Position + Vector3.UnitY * HeadMiddleMetres - camera;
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
        var pointer = PlaceOf(seat.Position + Vector3.UnitY * 0.3f);
        var groundBesideTheBench = new Vector2(100, 200);
        InputFeed.Move(pointer);
        InputFeed.Press();
        Wait(0.2f);
        Assert.True(Child.Controller.IsInteractingWithNewInteractiveObject);
        const int Steps = 60;
        for (var step = 1; step <= Steps; step++)
        {
            InputFeed.Move(Vector2.Lerp(pointer, groundBesideTheBench, (float)step / Steps));
            Frames();
        }

        Assert.False(Child.Controller.IsInteractingWithNewInteractiveObject);
        InputFeed.Release();
    }

    [Fact]
    public void PlayerSitsOnAClassmatesBenchOnlyIfItIsFree()
    {
        World.GoTo(AreaNames.World);
        var spots = Here.CrowdGroup!.Spots!.Where(static spot => spot.AllowSittingBench).ToList();
        Assert.All(spots, static spot => Assert.Equal(!Students.BehaviourOrganizer.StaticBased.HasRestingStudent(spot), IsPropAt(spot.Position)));

        var free = spots.First(static spot => IsPropAt(spot.Position)).Position;
        Here.StudentManager.ExitArea();
        // An animal in front of the bench would take the tap.
        LearningObjects.ForEach(static thing => thing.SetActive(false));
        World.StandAt(free + new Vector3(1.5f, 0, -0.5f));
        Tap(PlaceOf(free + new Vector3(0, 0.3f, 0.7f)));
        Until(static () => Child.IsPlayingAnimation(Moves.SittingBenchEnter), 10);
        ShotAfter("classmates-bench", 2);

        static bool IsPropAt(Vector3 place) => InteractiveProps.Exists(prop => prop.InteractionPoint == place);
    }

    [Fact]
    public void PlayerWhoLosesThePathJustBeforeAnNpcStillTalksToIt()
    {
        World.GoTo(AreaNames.Kitchen);
        var npc = Here.NPCManager.NPCs.Values.First().Actor;
        World.StandAt(npc.InteractionPoint - Vector3.UnitZ * 2);
        Child.Controller.SelectedInteractable(npc);
        Until(() => Child.Position.Distance2D(npc.InteractionPoint) < 0.7f, 5);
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
        Students.BehaviourOrganizer.Stop();
        var classmate = Students.AllStudents[0];
        classmate.SetActive(true);
        classmate.ActorController.SetAsMobile(waitForNavmeshRebake: false);
        classmate.ActorController.Warp(launcher.InteractionPoint, Quaternion.Identity);
        classmate.ActorController.IsStatic = isObstacle;
        World.OpenPrompt(launcher, new Vector3(0.9f, 0, -1.2f));
    }

    [Fact]
    public void LauncherAsksAlthoughAClassmateHidesIt()
    {
        World.GoTo(AreaNames.World);
        var launcher = World.FindLauncher(static launcher => launcher.ActivityLauncherRuntimeObject.ActivityVariation == AreaNames.Mushroom_World);
        Students.BehaviourOrganizer.Stop();
        World.StandAt(launcher.Position + new Vector3(0.9f, 0, -1.2f));
        Wait(1.5f);
        var classmate = Students.AllStudents.Find(static student => !student.CanInteract())!;
        classmate.SetActive(true);
        classmate.ActorController.Warp(launcher.Position + new Vector3(0.2f, 0, -2.6f), Quaternion.Identity);
        var place = PlaceOf(launcher.SceneObject);
        Assert.Same(classmate, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        Tap(place);
        Until(static () => YesNoPrompt.Current is { IsDeleted: false }, 10);
    }

    [Fact]
    public void AnimalSaysItsWordAtEveryTapAndLetsThePlayerWalkOn()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var pig = LearningObjects.Where(static thing => thing.Word == "Pig").MinBy(static thing => thing.Position.Z)!;
        var heard = new List<FMODEvent>();
        FMODEvent.EventAdded += heard.Add;
        World.StandAt(pig.Position + new Vector3(1, 0, -1.2f));
        Wait(1);
        Assert.True(Shows("pig"));
        Tap(pig.SceneObject);
        Until(() => WordsHeard() == 1, 3);
        Wait(0.3f);
        Assert.True(pig.SceneObject.Get<Animator>()!.Target().Is("Activate"));
        Shot("pig");

        Wait(4);
        Tap(pig.SceneObject);
        Until(() => WordsHeard() == 2, 3);
        World.AssertPlayerCanWalk(Vector3.UnitX);

        int WordsHeard() => heard.Count(static sound => sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip { Name: "Pig" });
    }

    [Fact]
    public void PlayerComesToATappedAnimalAndPointsAtIt()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var rat = LearningObjects.Find(static thing => thing.Word == "Rat")!;
        World.PlacePlayer(rat.Position + new Vector3(2.5f, 0, -1.7f));
        Tap(rat.SceneObject);
        Until(static () => Shows("rat"), 1);
        Until(static () => Child.IsPlayingAnimation(Moves.Point), 5);
        Assert.InRange(Child.Position.Distance2D(rat.Position), 0.7f, 1.1f);
    }

    [Fact]
    public void PlayerWalksUpToTheFenceBeforeATappedAnimalAndNotRoundIt()
    {
        const float MiddleOfPenZ = 13;
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        var road = new Vector3(-23, 0, 16.8f);
        World.PlacePlayer(road);
        // Its kind is random.
        var animal = LearningObjects.MinBy(static thing => thing.Position.Distance2D(new Vector3(-23.3f, 0, 12.1f)))!;
        Tap(animal.SceneObject);
        WaitChecking(4, static () => Assert.True(Child.Position.Z > MiddleOfPenZ));
        Shot("animal-behind-fence");
        Assert.True(Child.Position.Distance2D(animal.Position) < road.Distance2D(animal.Position) - 1);
    }

    [Fact]
    public void TapOnAFruitThatIsSeenBesideAGameSaysItsWord()
    {
        World.GoTo(AreaNames.Kitchen);
        Here.StudentManager.ExitArea();
        var game = Here.ActivityLauncherManager.Launchers.MinBy(static launcher => -launcher.Position.X)!;
        var pear = LearningObjects.Where(static thing => thing.Word == "Pear").MinBy(thing => thing.Position.Distance2D(game.Position))!;
        World.PlacePlayer(game.Position + new Vector3(-1.3f, 0, 1.4f));
        var place = PlaceOf(pear.Position + Vector3.UnitY * 0.25f);
        Assert.Same(game, Child.Controller.GetRaycastResultAtMousePos(place).Physical);
        Tap(place);
        Until(static () => Shows("pear"), 1);
        Shot("pear-beside-game");
        Assert.False(Child.Controller.IsHeadingFor(game));
    }

    [Fact]
    public void TappedAnimalShowsItsWordFromAfar()
    {
        World.GoTo(AreaNames.Observatory);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(1, 0, 4.9f));
        Assert.False(Shows("bat"));
        Tap(LearningObjects.Where(static thing => thing.Word == "Bat").MinBy(static thing => thing.Position.Distance2D(Child.Position))!.SceneObject);
        Until(static () => Shows("bat"), 1);
    }

    private static bool CanBeTapped(Interactable thing) => Array.Exists([0.3f, 0.6f, 0.9f], height =>
        Child.Controller.GetRaycastResultAtMousePos(PlaceOf(thing.Position + Vector3.UnitY * height)).Physical == thing);

    private static bool IsFree() => !Child.Controller.IsInteractingWithNewInteractiveObject && Child.Controller.IsPlayingDefaultAnimation()
        && GameCamera.CameraStack!.Peek() == GameCamera.Cinecamera.VirtualCamera && Child.Layout.PropTransform.ChildCount == 0;
}
