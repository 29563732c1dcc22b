/*
 * Tests doors and the changes of area behind them as the child meets them: walking through and
 * back, locked doors, cameras, the order of events, restarts and areas loaded ahead. GoThrough
 * taps a doorway and returns only when the child has arrived and stands still, so the assertions
 * after it see a settled area. AddCameraTrigger supplies triggers with a camera of their own.
 * Shown reads the current default camera anew each time, which lets the waiting conditions notice
 * a change.
 */
using System;
using System.Linq;
using System.Numerics;
using Client;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class DoorTests : EndToEndTestBase
{
    private static RuntimeObjectCamera? Shown => GameCamera.Instance!.DefaultCamera;

    [Fact]
    public void TheChildGoesThroughEveryDoorOfTheHubAndBackAndNothingStaysBehind()
    {
        World.GoTo(AreaNames.World);
        var hub = Here;
        // The number of scenes before the first trip. After each return it has to be the same, or
        // a visited area has left its scene behind.
        var scenes = Scenes.Loaded.Count;
        // Doorways without a target area are left out, since nothing lies behind them to visit.
        foreach (var doorway in hub.Triggers.Values.OfType<DoorwayTrigger>().Where(static doorway => doorway.TargetArea != AreaNames.Undefined))
        {
            var record = (RuntimeObjectTriggerDoorWay)doorway.Data!;
            GoThrough(doorway);
            var visited = Here;
            Assert.Same(visited.DefaultCamera, GameCamera.Instance!.DefaultCamera);
            // Sounds belong to the area being shown: those of the hub have to be released while
            // the child is away, and those of the visited area have to exist.
            Assert.All(hub.Data.FMODEventMapping.Values, static sound => Assert.Null(sound.Event));
            Assert.All(visited.Data.FMODEventMapping.Values, static sound => Assert.NotNull(sound.Event));
            Shot(doorway.DoorName);
            (visited as Bedroom)?.Locked = false;

            // The way back is found through the hub's own record, which names the matching doorway
            // in the visited area. This also proves that the two doorways belong together.
            GoThrough((DoorwayTrigger)visited.GetTrigger(record.TargetTriggerName!));
            Assert.Same(hub, Here);
            Assert.True(Child.Position.Distance2D(record.ExitPoint) < 0.6f, $"{doorway.DoorName}: {Child.Position}");
            Assert.True(visited.IsDeleted);
            Assert.Equal(scenes, Scenes.Loaded.Count);
            Assert.Equal(1, ScreenManager.Count);
            // Compares the objects in the scene with the records of the hub. A higher number means
            // leftovers from a trip, a lower one that something was not rebuilt.
            var shown = All<Transform>().Count(static thing => thing.Name.StartsWith("InteractableObject", StringComparison.Ordinal));
            Assert.Equal(hub.Data.InteractiveObjects.Count, shown);
        }
    }

    [Fact]
    public void ADoorOpensForWhoComesNearButNotALockedOne()
    {
        World.GoTo(AreaNames.World);
        foreach (var (record, opens) in new[] { (WorldAreaData.Global.DoorwayToKitchen, true), (WorldAreaData.Global.DoorwayToTreehouse, false) })
        {
            var door = record.Trigger!.Door!;
            var shut = door.Direction;
            World.StandAt(record.InteractionPoint);
            Wait(1.5f);
            // The dot product of the old and new directions is 1 for a door that has not moved and
            // 0 for one turned by a right angle.
            Assert.Equal(opens ? 0 : 1, Vector3.Dot(shut, door.Direction), 0.01f);
        }

        World.TapDoorway(WorldAreaData.Global.DoorwayToTreehouse.Trigger!);
        Wait(4);
        Assert.Equal(AreaNames.World, Here.AreaName);
        // Staying in World is not enough: the child must also not be left waiting for a change
        // that never comes.
        Assert.False(Child.Controller.IsAboutToSwitchArea);
    }

    [Fact]
    public void TheCameraGoesBackToThatOfATriggerAroundTheChildButNotToOneOfAnotherArea()
    {
        World.GoTo(AreaNames.World);
        var place = Child.Position;
        var wide = AddCameraTrigger(place, 4);
        // Narrow enough not to reach the child's first place, yet inside the wide trigger, so that
        // stepping back must bring the wide camera.
        var narrow = AddCameraTrigger(place + new Vector3(1.3f, 0, 0), 1);
        Until(() => Shown == wide.Camera);
        World.StandAt(narrow.Position);
        Until(() => Shown == narrow.Camera);
        World.StandAt(place);
        Until(() => Shown == wide.Camera);

        World.GoTo(AreaNames.Kitchen);
        // The wide trigger in the hub still surrounded the child when she left, and its camera
        // must not follow her here.
        Assert.Same(Here.DefaultCamera, Shown);
        var inKitchen = AddCameraTrigger(KitchenAreaData.Global.DoorToGarden.ExitPoint, 1);
        World.StandAt(inKitchen.Position);
        Until(() => Shown == inKitchen.Camera);
        World.StandAt(KitchenAreaData.Global.DoorToWorld.ExitPoint);
        Until(static () => Shown == Here.DefaultCamera);
    }

    [Fact]
    public void ChangesWaitForEachOtherTellTheirStepsInOrderAndEndWithPlayTime()
    {
        World.GoTo(AreaNames.World);
        var areas = AreaManager.Instance!;
        var told = "";
        areas.OnTransitionStarted += () => told += "( ";
        areas.AreaExited += area => told += $"-{area.AreaName} ";
        areas.AreaEntered += area => told += $"+{area.AreaName} ";
        areas.OnTransitionCompleted += _ => told += ") ";
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToWorld, TransitionType.Fade);
        // Requested while the first change is still running, so it has to wait its turn. The
        // expected text shows it starting after the first closing bracket, without an exit because
        // the child is already in the Kitchen.
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToGarden, TransitionType.Cut);
        Until(static () => !AreaManager.InTransition);
        Assert.Equal("( -World +Kitchen ) ( +Kitchen ) ", told);
        Assert.Empty(All("Fader"));

        GameManager.EndTime = GameManager.StartTime;
        Assert.True(AreaManager.EnterArea(WorldAreaData.Global.DoorwayToKitchen, TransitionType.CircleFade).IsDeleted);
        Assert.Equal(AreaNames.Kitchen, Here.AreaName);
    }

    [Fact]
    public void ARestartInTheMiddleOfAChangeBringsNoAreaIntoTheNextRun()
    {
        World.GoTo(AreaNames.World);
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToWorld, TransitionType.CircleFade);
        // Stops partway through the circle fade, when both a half-loaded area and an effect on the
        // final camera could survive the restart.
        Wait(0.3f);
        Restart();
        Assert.Null(Scenes.Find("Kitchen"));
        Assert.Null(FinalCamera.Instance!.PostRender);
    }

    [Fact]
    public void AnAreaThatIsLoadedAheadCanBeHiddenShownAndGivenUpAtAnyMoment()
    {
        World.GoTo(AreaNames.World);
        var areas = AreaManager.Instance!;
        // Gives up after 1, 3, 5, 7, 9 and 11 frames to catch loading at different stages. The
        // five frames that follow leave time for unloading before the scene is looked for.
        for (var frames = 1; frames < 12; frames += 2)
        {
            areas.PreLoadNextArea(AreaNames.Kitchen);
            Frames(frames);
            areas.ForgetNextArea();
            Frames(5);
            Assert.Null(Scenes.Find("Kitchen"));
        }

        var loading = areas.PreLoadNextArea(AreaNames.Kitchen);
        Until(() => loading.IsDeleted);
        var kitchen = areas.GetLoadedArea(AreaNames.Kitchen);
        kitchen.Hide();
        // Hiding has to take away what can be seen, what reacts to the player and the doors, while
        // the area itself stays loaded.
        Assert.DoesNotContain(All<MeshRenderer>(), renderer => renderer.SceneObject.Scene == kitchen.Scene);
        Assert.Empty(kitchen.GetParentSceneObject().GetBelow<PlayerReaction>());
        Assert.All(kitchen.Doorways.Values, static doorway => Assert.False(doorway.IsActive || doorway.Door!.IsActive));
        kitchen.Show();
        Assert.All(kitchen.Triggers.Values, static trigger => Assert.True(trigger.IsActive));
        World.GoTo(AreaNames.Kitchen);
        Assert.Same(kitchen, Here);
    }

    /// <summary>
    /// The width scales the trigger on all three axes. It belongs to the current area, so the child
    /// has to be there before this is called.
    /// </summary>
    private CameraTrigger AddCameraTrigger(Vector3 place, float width)
    {
        var camera = new RuntimeObjectCamera { Fov = 50, ClippingPlanes = new Vector2(0.3f, 100) };
        var record = new RuntimeObjectTriggerCamera { Camera = camera, Transform = new GeTransform(place, Quaternion.Identity, new Vector3(width)) };
        return World.Spawn(new CameraTrigger(Here, record), place);
    }

    private void GoThrough(DoorwayTrigger doorway)
    {
        World.TapDoorway(doorway);
        // The area becomes current before the transition completes, and the child may still be
        // walking after that, so all three conditions are needed. The door's name is passed along
        // to tell which trip got stuck.
        Until(() => AreaManager.CurrentAreaIs(doorway.TargetArea) && !AreaManager.InTransition && !Child.IsMoving, 20, doorway.DoorName);
    }
}
