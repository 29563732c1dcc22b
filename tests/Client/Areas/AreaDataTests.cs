/*
 * Checks rules that the placed data of the areas has to keep: doorways lead somewhere, crowds keep
 * their distance from doorways and each other, and the landing spot is near its robot. The tests
 * only read positions and links, and no area is entered.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Physicals.StudentActivities;
using Tech.Engine;
using Xunit;

namespace Tests.Areas;

public sealed class AreaDataTests : AreaDataTestBase
{
    /// <summary>The outer radius of the ring in which a group stands: see StudentNonTraversal.</summary>
    private const float GroupRadiusMetres = 0.8f;

    private static readonly (AreaNames Area, RuntimeObjectCrowdGroup Crowd)[] Crowds =
    [
        (AreaNames.World, WorldAreaData.Global.CrowdGroup),
        (AreaNames.Kitchen, KitchenAreaData.Global.CrowdGroup),
        (AreaNames.FishingHole, FishingHoleAreaData.Global.CrowdGroup),
    ];

    [Fact]
    public void EveryDoorwayButTheTreehousesLeadsToADoorwayOfAnotherArea()
    {
        var doorways = StaticAreaData.AreaData.Values.SelectMany(static data => data.TriggerMapping.Values).OfType<RuntimeObjectTriggerDoorWay>();
        // A doorway has no target if it leads to its own area, to Undefined, or to a name that is
        // no doorway there. The first two checks come first, so that Undefined is never looked up.
        var withoutTarget = doorways.Where(static door => door.TargetArea == door.Area || door.TargetArea == AreaNames.Undefined
            || StaticAreaData.AreaData[door.TargetArea].TriggerMapping.GetValueOrDefault(door.TargetTriggerName!) is not RuntimeObjectTriggerDoorWay);
        Assert.Equal([WorldAreaData.Global.DoorwayToTreehouse], withoutTarget);
    }

    [Fact]
    public void CrowdSpotsAreTooFarFromDoorwaysToInviteThePlayer()
    {
        // A spot is the centre of a group whose members stand up to 0.8 metres from it, so that
        // radius is added to the inviting range.
        Assert.All(Crowds, static place => Assert.All(
            StaticAreaData.AreaData[place.Area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>(),
            door => Assert.DoesNotContain(
                place.Crowd.Spots!,
                spot => spot.Position.Distance2D(door.ExitPoint) < StudentInvitingPlayer.InvitingRange + GroupRadiusMetres)));
    }

    [Fact]
    public void CrowdSpotsLeaveRoomForTwoGroups()
    {
        // Leaves out the pair of a spot with itself, whose distance of 0 would fail. The centres
        // of two groups need 2 * 0.8 = 1.6 metres.
        var pairs = Crowds.SelectMany(static place => place.Crowd.Spots!.SelectMany(a => place.Crowd.Spots!.Where(b => b != a).Select(b => (a, b))));
        Assert.DoesNotContain(pairs, static pair => pair.a.Position.Distance2D(pair.b.Position) < 2 * GroupRadiusMetres);
    }

    [Fact]
    public void WorldMapLandingSpotIsBesideTheRobotOfTheRobotStation()
    {
        var landing = RobotStationAreaData.Global.WorldMapLandingSpots_RobotStation.Position;
        // The lower limit keeps the player from landing inside the robot.
        Assert.InRange(landing.Distance2D(RobotStationAreaData.Global.RobotPositionGroup_RobotHotspot1_Robot1.Position), 1, 2.5f);
    }
}
