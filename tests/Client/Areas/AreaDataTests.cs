using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Physicals.StudentActivities;
using Tech.Engine;
using Xunit;

namespace Tests.Areas;

public sealed class AreaDataTests : AreaDataTestBase
{
    [Fact]
    public void EveryDoorwayLeadsToADoorwayOfAnotherArea()
    {
        var doorways = StaticAreaData.AreaData.Values.SelectMany(static data => data.TriggerMapping.Values).OfType<RuntimeObjectTriggerDoorWay>().ToArray();
        Assert.Equal(18, doorways.Length);
        var withoutTarget = doorways.Where(static door => door.TargetArea == AreaNames.Undefined
            || StaticAreaData.AreaData[door.TargetArea].TriggerMapping.GetValueOrDefault(door.TargetTriggerName!) is not RuntimeObjectTriggerDoorWay);
        Assert.Equal([WorldAreaData.Global.DoorwayToTreehouse], withoutTarget);
    }

    [Fact]
    public void AreaRecordsHaveThePlacesOfTheirSceneObjects()
    {
        var door = FishingHoleAreaData.Global.Entrance;
        Assert.Equal(new Vector3(-10, 2.1f, 6.5f), door.Position);
        Assert.InRange(Vector3.Distance(door.InteractionPoint, door.ExitPoint), 0.5f, 5);
        Assert.Equal(Vector3.One, FishingHoleAreaData.Global.MainCamera.LocalScale);
    }

    [Fact]
    public void CrowdSpotsAreTooFarFromDoorwaysToInviteThePlayer()
    {
        // The greatest distance of a student from the middle of its group.
        const float GroupRadiusMetres = 0.8f;
        (AreaNames Area, RuntimeObjectCrowdGroup Crowd)[] crowds =
        [
            (AreaNames.World, WorldAreaData.Global.CrowdGroup),
            (AreaNames.Kitchen, KitchenAreaData.Global.CrowdGroup),
            (AreaNames.FishingHole, FishingHoleAreaData.Global.CrowdGroup),
        ];
        Assert.All(crowds, static place => Assert.All(
            StaticAreaData.AreaData[place.Area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>(),
            door => Assert.DoesNotContain(
                place.Crowd.Spots!,
                spot => spot.Position.Distance2D(door.ExitPoint) < StudentInvitingPlayer.InvitingRange + GroupRadiusMetres)));
    }

    [Fact]
    public void WorldMapLandingSpotIsBesideTheRobotOfTheRobotStation()
    {
        var landing = RobotStationAreaData.Global.WorldMapLandingSpots_RobotStation.Position;
        Assert.InRange(landing.Distance2D(RobotStationAreaData.Global.RobotPositionGroup_RobotHotspot1_Robot1.Position), 1, 2.5f);
    }
}
