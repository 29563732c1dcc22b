using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens.Common;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.World;
using static Tests.Support.GameState;

namespace Tests.Support;

/// <summary>Moves the player through the world in an end-to-end test.</summary>
public sealed class WorldDriver(EndToEndTestBase test)
{
    /// <summary>Lets the trail lead to games, and not to friends who have something to tell.</summary>
    public static void FinishAllStories()
    {
        foreach (var part in StoryThreads.Instance.All.Where(static thread => !thread.IsDefaultActorThread).SelectMany(static thread => thread.StoryPoints))
            part.Initialize(StoryState.Finished);
    }

    /// <summary>Puts the player into an area, in front of its first doorway. Starts the program if it is not running.</summary>
    public void GoTo(AreaNames area)
    {
        if (AreaManager.Instance == null)
            test.StartAndEnter(Product.WrenfoldWorld);
        var doorway = StaticAreaData.AreaData[area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().First();
        var change = AreaManager.EnterArea(area, doorway.ExitPoint, TransitionType.None);
        test.Until(() => change.IsDeleted && LearningObjects.Count == Here.Data.InteractiveObjects.Count);
    }

    /// <summary>Starts the program and puts the player on open ground in the hub.</summary>
    /// <param name="withCrowd">Whether the other children stay; they may get in the way.</param>
    public void EnterOpenGround(bool withCrowd = false)
    {
        Rand.Seed(7);
        test.StartAndEnter(Product.WrenfoldWorld);
        if (!withCrowd)
            Students.ExitArea();
        PlacePlayer(FindOpenGround());
    }

    /// <summary>Teleports the player without turning them.</summary>
    public void StandAt(Vector3 place)
    {
        Child.MoveToTransform(place, Child.Rotation);
        test.Wait(0.2f);
    }

    /// <summary>Teleports the player, turns them to face the camera, and waits for the camera to catch up.</summary>
    public void PlacePlayer(Vector3 place)
    {
        Child.MoveToTransform(place, Rotations.FromEuler(0, 180, 0));
        test.Wait(1.5f);
    }

    /// <summary>Taps the ground beside the player, and fails unless they set off in that direction.</summary>
    /// <param name="way">The way from the player to the tapped place.</param>
    public void AssertPlayerCanWalk(Vector3 way)
    {
        const float EnoughMetres = 0.5f;
        var start = Child.Position;
        var direction = Vector3.Normalize(way);
        test.Pointer.Tap(PointerDriver.PlaceOf(start + way));
        test.Until(() => Vector3.Dot(Child.Position - start, direction) > EnoughMetres, seconds: 5, what: "the player to walk to the tapped place");
    }

    /// <summary>Stands in front of a doorway and taps it.</summary>
    public void TapDoorway(DoorwayTrigger doorway)
    {
        StandAt(((RuntimeObjectTriggerDoorWay)doorway.Data!).ExitPoint);
        test.Pointer.Tap(PointerDriver.PlaceOf(doorway.Position));
    }

    /// <summary>Waits until the current area has a launcher that matches, and returns it.</summary>
    public ActivityLauncherPhysical FindLauncher(Predicate<ActivityLauncherPhysical> match)
    {
        test.Until(() => Here.ActivityLauncherManager.Launchers.Exists(match), what: "the launcher to appear");
        return Here.ActivityLauncherManager.Launchers.Find(match)!;
    }

    /// <summary>Brings the player to a launcher, and takes a screenshot there.</summary>
    /// <param name="offset">The way from the launcher to the player's place.</param>
    public void StandAtLauncher(ActivityLauncherPhysical launcher, Vector3 offset)
    {
        var place = launcher.ActivityLauncherRuntimeObject.Position + offset;

        // At the fishing hole the camera changes only for a player who walks past its threshold.
        if (Here.AreaName == AreaNames.FishingHole)
            Child.Controller.WalkToWorldPoint(place);
        else
            StandAt(place);
        test.Until(static () => !Child.IsMoving);
        test.ShotAfter($"launcher-{launcher.ActivityConfig.Type}-{Here.AreaName}", seconds: 3);
    }

    /// <summary>Brings the player to a launcher, taps it, waits until it asks whether to play, and takes a screenshot.</summary>
    /// <param name="offset">The way from the launcher to the player's place.</param>
    /// <returns>The place to which the player will return from the activity.</returns>
    public Vector3 OpenPrompt(ActivityLauncherPhysical launcher, Vector3 offset)
    {
        StandAtLauncher(launcher, offset);
        test.Pointer.Tap(launcher.SceneObject);
        test.Until(static () => YesNoPrompt.Current is { IsDeleted: false }, 10);
        test.ShotAfter($"launcher-{launcher.ActivityConfig.Type}-asks", seconds: 1);
        return launcher.Sequence?.OriginalPlayerTransform?.Position ?? Child.Position;
    }

    /// <summary>Starts the activity of a launcher as a child does.</summary>
    /// <param name="offset">The way from the launcher to the player's place.</param>
    /// <returns>The place to which the player will return from the activity.</returns>
    public Vector3 Launch(ActivityLauncherPhysical launcher, Vector3 offset)
    {
        var returnPlace = OpenPrompt(launcher, offset);
        test.Tap("TickButton");
        test.Until(static () => ActivityManager.Instance!.Current != null);
        return returnPlace;
    }

    /// <summary>Loads a physical and instantiates it at a place.</summary>
    public T Spawn<T>(T physical, Vector3 place) where T : Physical
    {
        var loading = physical.NewCoroutine(physical.Load);
        test.Until(() => loading.IsDeleted);
        physical.Instantiate(place);
        return physical;
    }

    /// <summary>Finds the place nearest to the player with walkable ground and nothing to tap for 3 m to both sides, 1 m in front and 2 m behind.</summary>
    private static Vector3 FindOpenGround() => GridAround(Child.Position, sides: 14, front: 7, behind: 7)
        .OrderBy(static place => place.Distance2D(Child.Position))
        .First(static middle => GridAround(middle, sides: 3, front: 1, behind: 2).All(IsOpen));

    private static bool IsOpen(Vector3 place)
    {
        // The camera looks down at the player from about this direction.
        var lineOfSight = new Ray(place + new Vector3(0, 9, -3), new Vector3(0, -3, 1));
        return Navigation.NearestPoint(place, 0.1f, Navigation.AllAreas, out _) && !Physics.RayCast(lineOfSight, out _, mask: 1 << Physical.InteractLayer);
    }

    /// <summary>Returns places 1 m apart, up to a number of metres from the middle in each direction. The camera is in front.</summary>
    private static IEnumerable<Vector3> GridAround(Vector3 middle, int sides, int front, int behind) =>
        from x in Enumerable.Range(-sides, 2 * sides + 1)
        from z in Enumerable.Range(-front, front + 1 + behind)
        select middle + new Vector3(x, 0, z);
}
