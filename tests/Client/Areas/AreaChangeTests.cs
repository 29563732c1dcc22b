/*
 * Provokes faults while the player goes from the world to the kitchen: a wrong pre-loaded area, a
 * handler that throws and faulty records. The tests all enter through EnterKitchen, which steps
 * the change to its end, checks that the screen is free again and returns the logged errors.
 */
using System;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EditorWorldData.RuntimeObjects;
using Tech.Engine;
using Tests.Support;
using Xunit;

namespace Tests.Areas;

/// <summary>Faults during a change of area must not lock the program or leave the area half filled.</summary>
public sealed class AreaChangeTests : EndToEndTestBase
{
    private static AreaManager Areas => AreaManager.Instance!;

    [Fact]
    public void EnteringAnotherAreaThanThePreLoadedOneFailsButTheNextChangeWorks()
    {
        World.GoTo(AreaNames.World);
        var loading = Areas.PreLoadNextArea(AreaNames.Bedroom);
        Until(() => loading.IsDeleted);
        Assert.Contains("Attempting to enter Kitchen when Bedroom was pre-loaded", EnterKitchen());
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.World));
        // The failed attempt must also have dropped the pre-loaded bedroom, or this one would fail
        // in the same way.
        Assert.Empty(EnterKitchen());
        Assert.True(AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    [Fact]
    public void AFailingHandlerDoesNotLeaveTheScreenCovered()
    {
        World.GoTo(AreaNames.World);
        Areas.AreaEntered += static _ => throw new InvalidOperationException("Handler failed");
        Assert.Contains("Handler failed", EnterKitchen());
    }

    [Fact]
    public void FaultyRecordsAreLoggedAndSkipped()
    {
        World.GoTo(AreaNames.World);
        var kitchen = StaticAreaData.AreaData[AreaNames.Kitchen];
        // Counted before the faulty records go in, as the area has to end up with just these.
        var goodRecords = kitchen.InteractiveObjects.Count;
        // The faulty records go to the front, so the good ones load only if the work goes on after
        // a fault.
        kitchen.InteractiveObjects.InsertRange(0, [new InteractableLearningRuntimeObject { Words = ["Dragon"] }, new InteractableLearningRuntimeObject()]);
        kitchen.NewInteractiveObjects.Add(new NewInteractiveRuntimeObject { Name = "Ghost" });
        var errors = EnterKitchen();
        Assert.Contains("\"Dragon\" of a learning object in the area Kitchen", errors);
        Assert.Contains("Ghost of the area Kitchen", errors);
        Assert.Equal(goodRecords, Areas.Current!.InteractiveWorld!.Interactables.Count);
        Assert.Empty(Areas.Current.Interactables);
    }

    /// <returns>The errors that were logged during the change.</returns>
    private string EnterKitchen()
    {
        var change = AreaManager.EnterArea(AreaNames.Kitchen, KitchenAreaData.Global.DoorToWorld.ExitPoint, TransitionType.CircleFade);
        // The limit of 600 frames keeps a change that never ends from hanging the test; the checks
        // below then report it.
        for (var frame = 0; frame < 600 && !change.IsDeleted; frame++)
            Frames();
        Assert.False(AreaManager.InTransition);
        Assert.False(ScreenManager.Owns<TransitionScreen>());
        return string.Join('\n', TakeErrors());
    }
}
