/*
 * Drives the area manager through real changes of area in a running game and checks what remains
 * afterwards: the current area, the order of events, the logged errors and the loaded scenes. A
 * test starts from a known area with World.GoTo, begins a change or a pre-load, lets frames pass,
 * and then asserts. Changes and pre-loads run over several frames and are over once the returned
 * object is deleted, so asserting earlier would look at a half-finished state. Tests that expect
 * errors share EnterKitchen, which also proves that the screen is uncovered again.
 */
using System;
using Client;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>Tests of moving between areas, also when something fails on the way.</summary>
public sealed class AreaManagerTests : EndToEndTestBase
{
    private static AreaManager Areas => AreaManager.Instance!;

    [Fact]
    public void AreaManagerRefusesToEnterAnotherAreaThanThePreloadedOne()
    {
        World.GoTo(AreaNames.World);
        var loading = Areas.PreLoadNextArea(AreaNames.Bedroom);
        Until(() => loading.IsDeleted);
        // The refused attempt has to leave the manager usable: the child stays in World, and the
        // same call succeeds without errors the second time.
        Assert.Contains("Attempting to enter Kitchen when Bedroom was pre-loaded", EnterKitchen());
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.World));
        Assert.Empty(EnterKitchen());
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    [Fact]
    public void AreaManagerUncoversTheScreenAfterAFailingHandler()
    {
        World.GoTo(AreaNames.World);
        // The test needs no assertion of its own about the screen, because EnterKitchen checks
        // after the throw that the transition is over and its screen is gone.
        Areas.AreaEntered += static _ => throw new InvalidOperationException("Handler failed");
        Assert.Contains("Handler failed", EnterKitchen());
    }

    [Fact]
    public void AreaManagerLogsAndSkipsInvalidRecords()
    {
        World.GoTo(AreaNames.World);
        var kitchen = StaticAreaData.AreaData[AreaNames.Kitchen];
        var goodRecords = kitchen.InteractiveObjects.Count;
        // The bad records go in front of the good ones, so the count below only matches if the
        // area carries on after an invalid record instead of stopping at it.
        kitchen.InteractiveObjects.InsertRange(0, [new InteractableLearningRuntimeObject { Words = ["Dragon"] }, new InteractableLearningRuntimeObject()]);
        kitchen.NewInteractiveObjects.Add(new NewInteractiveRuntimeObject { Name = "Ghost" });
        var errors = EnterKitchen();
        Assert.Contains("\"Dragon\" of a learning object in the area Kitchen", errors);
        Assert.Contains("Ghost of the area Kitchen", errors);
        Assert.Equal(goodRecords, LearningObjects.Count);
        Assert.Empty(InteractiveProps);
    }

    [Fact]
    public void AreaManagerRunsTransitionsInTurnAndRaisesEventsInOrder()
    {
        World.GoTo(AreaNames.World);
        var events = "";
        Areas.OnTransitionStarted += () => events += "( ";
        Areas.AreaExited += area => events += $"-{area.AreaName} ";
        Areas.AreaEntered += area => events += $"+{area.AreaName} ";
        Areas.OnTransitionCompleted += _ => events += ") ";
        // The record names the doorway at which the child arrives, so the Kitchen's door to World
        // leads into the Kitchen.
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToWorld, TransitionType.Fade);
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToGarden, TransitionType.Cut);
        Until(static () => !AreaManager.InTransition);
        // The second change begins only after the first has completed, hence two separate pairs of
        // brackets. It goes from the Kitchen to the Kitchen, and then no area is reported as
        // exited.
        Assert.Equal("( -World +Kitchen ) ( +Kitchen ) ", events);
        Assert.Empty(All("Fader"));
    }

    [Fact]
    public void AreaManagerChangesNoAreaAfterPlayTimeHasEnded()
    {
        World.GoTo(AreaNames.Kitchen);
        // An end equal to the start means that play time is already over. The change then comes
        // back as an object that is deleted from the outset.
        GameManager.EndTime = GameManager.StartTime;
        Assert.True(AreaManager.EnterArea(WorldAreaData.Global.DoorwayToKitchen, TransitionType.CircleFade).IsDeleted);
        Assert.Equal(AreaNames.Kitchen, Here.AreaName);
    }

    [Fact]
    public void RestartDuringAnAreaTransitionCancelsIt()
    {
        World.GoTo(AreaNames.World);
        AreaManager.EnterArea(KitchenAreaData.Global.DoorToWorld, TransitionType.CircleFade);
        // Long enough for the change to have begun, too short for it to end, so the restart hits
        // it midway.
        Wait(0.3f);
        Restart();
        Assert.Null(Scenes.Find("Kitchen"));
        Assert.Null(FinalCamera.Instance!.PostRender);
    }

    [Fact]
    public void AreaManagerForgetsAPreloadedAreaAtEveryStageOfItsLoading()
    {
        World.GoTo(AreaNames.World);
        var hasLoaded = false;
        // Loading is interrupted after 1, 3, 5 and more frames, until one round is long enough for
        // it to finish. The last round therefore forgets a fully loaded area.
        for (var frames = 1; !hasLoaded; frames += 2)
        {
            var loading = Areas.PreLoadNextArea(AreaNames.Kitchen);
            Frames(frames);
            // Read before ForgetNextArea, so that only a load which finished by itself ends the
            // loop.
            hasLoaded = loading.IsDeleted;
            Areas.ForgetNextArea();
            Frames(5);
            Assert.Null(Scenes.Find("Kitchen"));
        }
    }

    [Fact]
    public void PreloadedAreaCanBeHiddenShownAndEntered()
    {
        World.GoTo(AreaNames.World);
        var loading = Areas.PreLoadNextArea(AreaNames.Kitchen);
        Until(() => loading.IsDeleted);
        var kitchen = Areas.GetLoadedArea(AreaNames.Kitchen);
        kitchen.Hide();
        Assert.DoesNotContain(All<MeshRenderer>(), renderer => renderer.SceneObject.Scene == kitchen.Scene);
        Assert.Empty(kitchen.GetParentSceneObject().GetBelow<PlayerReaction>());
        Assert.All(kitchen.Doorways.Values, static doorway => Assert.False(doorway.IsActive));
        Assert.All(kitchen.Doorways.Values, static doorway => Assert.False(doorway.Door!.IsActive));
        kitchen.Show();
        Assert.All(kitchen.Triggers.Values, static trigger => Assert.True(trigger.IsActive));
        World.GoTo(AreaNames.Kitchen);
        // Being the same object proves that the pre-loaded area was entered and not loaded a
        // second time.
        Assert.Same(kitchen, Here);
    }

    /// <returns>The errors that were logged during the change.</returns>
    private string EnterKitchen()
    {
        // Both checks below hold for failed changes too, which is why callers can use this after
        // provoking an error.
        UntilEnded(AreaManager.EnterArea(AreaNames.Kitchen, KitchenAreaData.Global.DoorToWorld.ExitPoint, TransitionType.CircleFade));
        Assert.False(AreaManager.InTransition);
        Assert.False(ScreenManager.Owns<TransitionScreen>());
        return string.Join('\n', TakeErrors());
    }
}
