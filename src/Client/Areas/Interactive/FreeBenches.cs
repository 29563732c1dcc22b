using System.Linq;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>Lets the player sit on the classmates' benches that are free. They look like the player's own.</summary>
public static class FreeBenches
{
    /// <summary>The greatest distance from a crowd spot to its bench, in metres.</summary>
    private const float ReachMetres = 1;

    /// <summary>Makes the benches of an area interactive on which no classmate has a seat.</summary>
    public static void Open(Area area)
    {
        var classmates = area.StudentManager.BehaviourOrganizer.StaticBased;
        foreach (var spot in area.CrowdGroup?.Spots ?? [])
        {
            if (spot.AllowSittingBench && !classmates.HasRestingStudent(spot) && FindBench(area, spot) is { } bench)
                _ = new NewInteractiveObject(RecordOf(spot), area, bench);
        }
    }

    private static SceneObject? FindBench(Area area, RuntimeObjectCrowdSpot spot) => area.Scene?.Roots
        .FirstOrDefault(root => root.Find("Seat") != null && root.Transform.Position.Distance2D(spot.Position) < ReachMetres);

    private static NewInteractiveRuntimeObject RecordOf(RuntimeObjectCrowdSpot spot) => new()
    {
        Name = "Bench",
        InteractionPoint = spot.Position,
        InteractionPointRotation = spot.Rotation,
        PlayerAnimation = StudentAnimControllerAnimations.SittingBenchEnter,
        UsesLoopingAnimation = true,
    };
}
