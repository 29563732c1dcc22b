/*
 * Tests the doorways of the hub from the player's side: trips there and back, doors that open or
 * stay shut, and the outline around the player. The constructor enters the hub, so the doorways
 * used through the records already have their triggers. GoThrough waits for a trip to end before
 * anything is compared. Locking is done on the live trigger and not on the record.
 */
using System;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class DoorwayTests : EndToEndTestBase
{
    public DoorwayTests() => World.GoTo(AreaNames.World);

    [Fact]
    public void EveryHubDoorwayLeadsToItsAreaAndBackAndLeavesNothingBehind()
    {
        var hub = Here;
        var scenes = Scenes.Loaded.Count;
        var doorways = hub.Triggers.Values.OfType<DoorwayTrigger>().Where(static doorway => doorway.TargetArea != AreaNames.Undefined).ToList();
        // Without this, a hub with no doorways would pass, because the loop would check nothing.
        Assert.NotEmpty(doorways);
        foreach (var doorway in doorways)
        {
            var record = (RuntimeObjectTriggerDoorWay)doorway.Data!;
            GoThrough(doorway);
            var visited = Here;
            Assert.Same(visited.DefaultCamera, GameCamera.Instance!.DefaultCamera);
            Assert.All(hub.Data.FMODEventMapping.Values, static sound => Assert.Null(sound.Event));
            Assert.All(visited.Data.FMODEventMapping.Values, static sound => Assert.NotNull(sound.Event));
            Shot(doorway.DoorName);

            GoThrough((DoorwayTrigger)visited.GetTrigger(record.TargetTriggerName!));
            Assert.Same(hub, Here);
            Assert.True(Child.Position.Distance2D(record.ExitPoint) < 0.6f, $"{doorway.DoorName}: {Child.Position}");
            Assert.True(visited.IsDeleted);
            // The records outlive the area, so they must let go of its triggers, or they would
            // still point to deleted objects.
            Assert.All(visited.Data.TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>(), static left => Assert.Null(left.Trigger));
            Assert.Equal(scenes, Scenes.Loaded.Count);
            Assert.Equal(1, ScreenManager.Count);
            var shown = All<Transform>().Count(static thing => thing.Name.StartsWith("InteractableObject", StringComparison.Ordinal));
            Assert.Equal(hub.Data.InteractiveObjects.Count, shown);
        }
    }

    [Fact]
    public void DoorOpensForANearbyPlayerUnlessItIsLocked()
    {
        foreach (var (record, opens) in new[] { (WorldAreaData.Global.DoorwayToKitchen, true), (WorldAreaData.Global.DoorwayToTreehouse, false) })
        {
            var door = record.Trigger!.Door!;
            var shut = door.Direction;
            World.StandAt(record.InteractionPoint);
            Wait(1.5f);
            // Opening turns the door by a right angle, which makes the dot product 0; a shut door
            // keeps its direction and gives 1.
            Assert.Equal(opens ? 0 : 1, Vector3.Dot(shut, door.Direction), 0.01f);
        }
    }

    [Fact]
    public void LockedDoorKeepsThePlayerOutside()
    {
        var doorway = WorldAreaData.Global.DoorwayToKitchen.Trigger!;
        // This door normally opens, so the lock alone can be what keeps the player out.
        doorway.DoorLocked = true;
        World.TapDoorway(doorway);
        // Long enough to walk through an open door.
        Wait(4);
        Assert.Equal(AreaNames.World, Here.AreaName);
        Assert.False(Child.Controller.IsAboutToSwitchArea);
    }

    /// <summary>Without the outline, the player could not be seen behind houses and trees.</summary>
    [Fact]
    public void PlayerWhoTriesALockedDoorGetsTheOutlineBack()
    {
        var doorway = WorldAreaData.Global.DoorwayToKitchen.Trigger!;
        doorway.DoorLocked = true;
        Assert.True(HasOutline());
        // Placed at the door beforehand, so the attempt begins at once and the missing outline can
        // be checked without waiting for a walk.
        World.StandAt(doorway.InteractionPoint);
        Child.Controller.SelectedInteractable(doorway);
        Assert.False(HasOutline());
        // The outline goes away while the player tries the door and has to be back within a
        // second, although no change of area follows.
        Wait(1);
        Assert.True(HasOutline());
    }

    private static bool HasOutline() => Child.SceneObject.Find("Player Highlight")!.Active;

    private void GoThrough(DoorwayTrigger doorway)
    {
        World.TapDoorway(doorway);
        // Waits for arrival, for the end of the transition and for the player to stand still,
        // since her position is compared with the exit point afterwards.
        Until(() => AreaManager.CurrentAreaIs(doorway.TargetArea) && !AreaManager.InTransition && !Child.IsMoving, 20, doorway.DoorName);
    }
}
