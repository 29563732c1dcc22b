using System;
using System.Linq;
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
    [Fact]
    public void TheChildGoesThroughEveryDoorOfTheHubAndBackAndNothingStaysBehind()
    {
        World.GoTo(AreaNames.World);
        var hub = Here;
        var scenes = Scenes.Loaded.Count;
        foreach (var doorway in hub.Triggers.Values.OfType<DoorwayTrigger>().Where(static doorway => doorway.TargetArea != AreaNames.Undefined))
        {
            var record = (RuntimeObjectTriggerDoorWay)doorway.Data!;
            GoThrough(doorway);
            var visited = Here;
            Assert.Same(visited.DefaultCamera, GameCamera.Instance!.DefaultCamera);
            Assert.All(hub.Data.FMODEventMapping.Values, static sound => Assert.Null(sound.Event));
            Assert.All(visited.Data.FMODEventMapping.Values, static sound => Assert.NotNull(sound.Event));
            Shot(doorway.DoorName);
            (visited as Bedroom)?.Locked = false;

            GoThrough((DoorwayTrigger)visited.GetTrigger(record.TargetTriggerName!));
            Assert.Same(hub, Here);
            Assert.True(Child.Position.Distance2D(record.ExitPoint) < 0.6f, $"{doorway.DoorName}: {Child.Position}");
            Assert.True(visited.IsDeleted);
            Assert.Equal(scenes, Scenes.Loaded.Count);
            Assert.Equal(1, ScreenManager.Count);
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
            Assert.Equal(opens ? 0 : 1, System.Numerics.Vector3.Dot(shut, door.Direction), 0.01f);
        }

        World.TapDoorway(WorldAreaData.Global.DoorwayToTreehouse.Trigger!);
        Wait(4);
        Assert.Equal(AreaNames.World, Here.AreaName);
        Assert.False(Child.Controller.IsAboutToSwitchArea);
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
        Assert.DoesNotContain(All<MeshRenderer>(), renderer => renderer.SceneObject.Scene == kitchen.Scene);
        Assert.Empty(kitchen.GetParentSceneObject().GetBelow<PlayerReaction>());
        Assert.All(kitchen.Doorways.Values, static doorway => Assert.False(doorway.IsActive || doorway.Door!.IsActive));
        kitchen.Show();
        Assert.All(kitchen.Triggers.Values, static trigger => Assert.True(trigger.IsActive));
        World.GoTo(AreaNames.Kitchen);
        Assert.Same(kitchen, Here);
    }

    private void GoThrough(DoorwayTrigger doorway)
    {
        World.TapDoorway(doorway);
        Until(() => AreaManager.CurrentAreaIs(doorway.TargetArea) && !AreaManager.InTransition && !Child.IsMoving, 20, doorway.DoorName);
    }
}
