using System.Numerics;
using Client.Areas.Generated;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The lake with its beach and the fishing teacher.</summary>
public sealed class FishingHole : Area
{
    public override AreaNames AreaName => AreaNames.FishingHole;

    public override RuntimeObjectCrowdGroup CrowdGroup => FishingHoleAreaData.Global.CrowdGroup;

    public override RuntimeObjectGroup ActivityLauncherGroup => FishingHoleAreaData.Global.ActivityLaunchers;

    public override RuntimeObjectCamera DefaultCamera => GetClosestCamera();

    /// <summary>Returns the camera for the part of the area in which the player arrives.</summary>
    public RuntimeObjectCamera GetClosestCamera()
    {
        if (SpawnPoint is not { Position: var place })
            return FishingHoleAreaData.Global.MainCamera;

        // A player who returns from an activity beyond a camera trigger does not cross it.
        if (place.X > FishingHoleAreaData.Global.HillCameraTrigger.Position.X)
            return FishingHoleAreaData.Global.HillCamera;
        if (place.X < FishingHoleAreaData.Global.MainCameraTrigger.Position.X)
            return FishingHoleAreaData.Global.PathCamera;
        var toEntrance = Vector3.DistanceSquared(place, FishingHoleAreaData.Global.Entrance.Position);
        var toTeacher = Vector3.DistanceSquared(place, FishingHoleAreaData.Global.TeacherHotspot.Position);
        return toEntrance <= toTeacher ? FishingHoleAreaData.Global.PathCamera : FishingHoleAreaData.Global.MainCamera;
    }
}
