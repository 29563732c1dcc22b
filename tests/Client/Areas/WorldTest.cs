using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.Physicals;
using Client.Screens;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Areas;

/// <summary>Base of tests in which a child is in the world and nobody tells her what to do.</summary>
public abstract class WorldTest : EndToEndTestBase
{
    protected static Player Child => GameWorldRuntime.Player;

    protected static Area Here => AreaManager.Instance!.Current!;

    /// <summary>Puts the child into an area, in front of its first doorway.</summary>
    protected void GoTo(AreaNames area)
    {
        if (AreaManager.Instance == null)
            StartAndEnter(Product.WrenfoldWorld);
        var doorway = StaticAreaData.AreaData[area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>().First();
        var change = AreaManager.EnterArea(area, doorway.ExitPoint, TransitionType.None);
        Until(() => change.IsDeleted && Here.InteractiveWorld!.Interactables.Count == Here.Data.InteractiveObjects.Count);
    }

    protected void StandAt(Vector3 place)
    {
        Child.MoveToTransform(place, Child.Rotation);
        Wait(0.2f);
    }

    /// <summary>Stands before a doorway and taps it.</summary>
    protected void TapDoorway(DoorwayTrigger doorway)
    {
        StandAt(((RuntimeObjectTriggerDoorWay)doorway.Data!).ExitPoint);
        Tap(PlaceOf(doorway.Position with { Y = 1.2f }));
    }
}
