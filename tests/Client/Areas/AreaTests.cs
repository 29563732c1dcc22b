/*
 * Checks the area records and the rules computed from them, mostly without entering an area: where
 * doorways lead, where things stand, which camera is shown and which scene the calendar picks. The
 * constructor starts the engine with the real content pack and a clock that the tests move by
 * hand, then builds the static records that the tests read. Because those records are shared by
 * the whole process, a test that changed them would affect the others.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.Account;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.EntrySequence;
using Client.Physicals.StudentActivities;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Areas;

public sealed class AreaTests : HostTestBase
{
    /// <summary>
    /// The same clock that the engine runs on, so advancing it here moves the date that the
    /// calendar sees.
    /// </summary>
    private readonly SteppedTime _time;

    /// <summary>
    /// Creates the clock first and passes it on, because the private constructor needs one object
    /// both for the engine options and for the field.
    /// </summary>
    public AreaTests() : this(new SteppedTime(new DateTimeOffset(2019, 1, 14, 0, 0, 0, TimeSpan.Zero)))
    {
    }

    private AreaTests(SteppedTime time) : base(new EngineOptions
    {
        // The records are built once for all tests of this process, so they need their real places.
        Packs = [ProjectFolder.ContentPack],
        Boot = AddCameras,
        Time = time,
    })
    {
        _time = time;
        SetupApplicationSequence.HookIntoFrames();
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldTeacherPlatform };
        StaticAreaData.Initialize();
    }

    [Fact]
    public void EveryDoorwayLeadsToADoorwayOfAnotherArea()
    {
        var doorways = StaticAreaData.AreaData.Values.SelectMany(static data => data.TriggerMapping.Values).OfType<RuntimeObjectTriggerDoorWay>().ToArray();
        Assert.Equal(18, doorways.Length);
        // A doorway is lost if it has no target area, or if the trigger it names there is missing
        // or is no doorway. The undefined target is tested first, so that it is never used as a
        // key into the records.
        var lost = doorways.Where(static door => door.TargetArea == AreaNames.Undefined
            || StaticAreaData.AreaData[door.TargetArea].TriggerMapping.GetValueOrDefault(door.TargetTriggerName!) is not RuntimeObjectTriggerDoorWay);
        // The doorway to the treehouse is the one permitted exception. A new doorway without a
        // proper target makes this list longer and fails the test.
        Assert.Equal([WorldAreaData.Global.DoorwayToTreehouse], lost);
    }

    [Fact]
    public void RecordsStandWhereTheContentHasPutThem()
    {
        var door = FishingHoleAreaData.Global.Entrance;
        Assert.Equal(new Vector3(-10, 2.1f, 6.5f), door.Position);
        Assert.InRange(Vector3.Distance(door.InteractionPoint, door.ExitPoint), 0.5f, 5);
        Assert.Equal(Vector3.One, FishingHoleAreaData.Global.MainCamera.LocalScale);
    }

    [Fact]
    public void NoClassmateDrawsAChildIntoAGameAtTheDoor()
    {
        // How far a classmate stands from the middle of its group at most, in metres.
        const float GroupRadius = 0.8f;
        (AreaNames Area, RuntimeObjectCrowdGroup Crowd)[] crowds =
        [
            (AreaNames.World, WorldAreaData.Global.CrowdGroup),
            (AreaNames.Kitchen, KitchenAreaData.Global.CrowdGroup),
            (AreaNames.FishingHole, FishingHoleAreaData.Global.CrowdGroup),
        ];
        // Spots are the middles of groups, and a classmate may stand up to 0.8 nearer to the door
        // than that. The radius is therefore added to the inviting range before comparing with the
        // point where the child arrives.
        Assert.All(crowds, static place => Assert.All(
            StaticAreaData.AreaData[place.Area].TriggerMapping.Values.OfType<RuntimeObjectTriggerDoorWay>(),
            door => Assert.DoesNotContain(
                place.Crowd.Spots!,
                spot => spot.Position.Distance2D(door.ExitPoint) < StudentInvitingPlayer.InvitingRange + GroupRadius)));
    }

    [Fact]
    public void TheRobotOfTheMapStandsWhereItLeadsTo()
    {
        var landing = RobotStationAreaData.Global.WorldMapLandingSpots_RobotStation.Position;
        // The lower bound keeps the child from landing inside the robot, the upper one keeps the
        // robot close by.
        Assert.InRange(landing.Distance2D(RobotStationAreaData.Global.RobotPositionGroup_RobotHotspot1_Robot1.Position), 1, 2.5f);
    }

    /// <summary>
    /// The shares lie just on either side of the middle between the entrance and the teacher: at
    /// 0.49 the child is nearer to the entrance and gets the path camera, at 0.51 the main camera.
    /// </summary>
    [Theory]
    [InlineData(0.49f, true)]
    [InlineData(0.51f, false)]
    public void TheLakeIsShownFromTheEndAtWhichTheChildArrives(float share, bool isEntrance)
    {
        var lake = new FishingHole();
        Assert.Same(FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        var place = Vector3.Lerp(FishingHoleAreaData.Global.Entrance.Position, FishingHoleAreaData.Global.TeacherHotspot.Position, share);
        lake.SetSpawnPoint(new GeTransform(place), shouldValidateSpawnPoint: false);
        Assert.Same(isEntrance ? FishingHoleAreaData.Global.PathCamera : FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        lake.Delete();
    }

    [Fact]
    public void TheHubIsDecoratedForTheFestivalOrWhenSomebodyWantsIt()
    {
        var hub = StaticAreaData.AreaData[AreaNames.World];
        string Scene() => EventCalendarManager.CheckCalenderForCorrectScene(hub);
        // Exactly one day after the start of the clock the hub is still plain, and one second
        // later it is decorated, so the first moment is exclusive.
        _time.Advance(24 * 3600);
        Assert.Equal("World", Scene());
        _time.Advance(1);
        Assert.Equal("World.CNY", Scene());
        Assert.Equal("Kitchen", EventCalendarManager.CheckCalenderForCorrectScene(StaticAreaData.AreaData[AreaNames.Kitchen]));
        // Together with the second above this makes exactly 50 days since the start, at which the
        // decoration has ended. The preference set next brings it back outside that period.
        _time.Advance(49 * 24 * 3600 - 1);
        Assert.Equal("World", Scene());
        DevicePrefs.SetInt(EventCalendarManager.ChineseNewYearEnabled, 1);
        Assert.Equal("World.CNY", Scene());
    }

    /// <summary>
    /// Nodes get the fields of view 40, 60, 80 in turn. Time 0.4 lies halfway between nodes at 0.2
    /// and 0.6, which gives 50; before the first or after the last node that node's own value
    /// holds.
    /// </summary>
    [Theory]
    [InlineData("", 0.5f, 60)]
    [InlineData("0.2", 0.9f, 40)]
    [InlineData("0.2 0.6", 0.1f, 40)]
    [InlineData("0.2 0.6", 0.4f, 50)]
    [InlineData("0.2 0.6 0.8", 0.6f, 60)]
    [InlineData("0.2 0.6 0.8", 0.9f, 80)]
    public void ATravellingCameraLooksAsTheNodesAroundItSay(string times, float time, float fieldOfView)
    {
        // Dropping empty entries turns the empty string into a list without nodes; otherwise
        // float.Parse would fail on it.
        var nodes = times.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (at, i) => new CameraNode { SplineTime = float.Parse(at), FieldOfView = 40 + 20 * i, Rotation = Quaternion.Identity }).ToList();
        Assert.Equal(fieldOfView, RuntimeObjectCamera.GetCameraData(nodes, Camera.Main!, time).FOV, 0.001f);
    }
}
