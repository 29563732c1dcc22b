/*
 * Checks the area records, the choice of cameras and scenes, and the loading and leaving of areas
 * against small made-up content. The constructor puts a text for every area name into the content
 * pack and then initializes the records, which the tests read through static data. The festival
 * test moves the stepped clock that the engine also uses. The scene test runs frames between its
 * calls, because loading, entering and exiting take effect while frames pass.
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
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Areas;

public sealed class AreaTests : TestProgram
{
    /// <summary>
    /// Content of the fishing hole. Its two triggers differ in position only along x, at 1 and 5,
    /// which puts the middle between them at x = 3.
    /// </summary>
    private const string Door = """
        { "Global.Entrance": { "position": [1, 2, 3], "rotation": [0, 1, 0, 0], "scale": [3, 3, 1], "InteractionPoint": [1, 2, 4], "ExitPoint": [1, 2, 7] },
          "Global.TeacherHotspot": { "position": [5, 2, 3], "rotation": [0, 0, 0, 1], "scale": [1, 1, 1] } }
        """;

    private readonly SteppedTime _time;

    public AreaTests() : this(new SteppedTime(new DateTimeOffset(2019, 1, 14, 0, 0, 0, TimeSpan.Zero)))
    {
    }

    /// <summary>
    /// Takes the clock as a parameter so that one instance reaches both the engine options and the
    /// field; the base call cannot read an instance field.
    /// </summary>
    private AreaTests(SteppedTime time) : base(new EngineOptions { Boot = AddCameras, Time = time })
    {
        _time = time;
        SetupApplicationSequence.HookIntoFrames();
        // The records are built once for all tests of this process.
        foreach (var area in Enum.GetNames<AreaNames>())
            ContentPack.Put("Areas/Places/" + area, new TextAsset(area, Encode(area == "FishingHole" ? Door : "{}")));
        WrenfoldApp.BuildManifest = new BuildManifest { Product = Product.WrenfoldTeacherPlatform };
        // Has to follow the loop, because the records take their places from the content put
        // there.
        StaticAreaData.Initialize();
    }

    public override void Dispose()
    {
        WrenfoldApp.Reset();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    [Fact]
    public void Every_doorway_leads_to_a_doorway_of_another_area()
    {
        var doorways = StaticAreaData.AreaData.Values.SelectMany(static data => data.TriggerMapping.Values).OfType<RuntimeObjectTriggerDoorWay>().ToArray();
        Assert.Equal(18, doorways.Length);
        // A doorway is lost if it names no area or if its target is missing or of another kind.
        // Undefined is tested first, so the area lookup is not reached for a door without a
        // target.
        var lost = doorways.Where(static door => door.TargetArea == AreaNames.Undefined
            || StaticAreaData.AreaData[door.TargetArea].TriggerMapping.GetValueOrDefault(door.TargetTriggerName!) is not RuntimeObjectTriggerDoorWay);
        // The way to the treehouse is the one accepted exception; a second lost doorway, or a
        // target for this one, fails the test.
        Assert.Equal([WorldAreaData.Global.DoorwayToTreehouse], lost);
    }

    [Fact]
    public void Records_stand_where_the_content_has_put_them()
    {
        var door = FishingHoleAreaData.Global.Entrance;
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(3, 3, 1)), (door.Position, door.LocalScale));
        Assert.Equal((new Vector3(1, 2, 4), new Vector3(1, 2, 7)), (door.InteractionPoint, door.ExitPoint));
        // The content has no entry for this camera, so its scale is expected to be one.
        Assert.Equal(Vector3.One, FishingHoleAreaData.Global.MainCamera.LocalScale);
    }

    [Theory]
    [InlineData(2.9f, true)]
    [InlineData(3, true)]
    [InlineData(3.1f, false)]
    public void The_lake_is_shown_from_the_end_at_which_the_child_arrives(float x, bool isEntrance)
    {
        // At x = 2.9 the spawn point is 1.9 from the entrance and 2.1 from the hotspot; at 3.1 it
        // is the reverse. At 3 both are 2 away, and the tie counts as the entrance.
        var lake = new FishingHole();
        Assert.Same(FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        lake.SetSpawnPoint(new GeTransform(new Vector3(x, 2, 3)), shouldValidateSpawnPoint: false);
        Assert.Same(isEntrance ? FishingHoleAreaData.Global.PathCamera : FishingHoleAreaData.Global.MainCamera, lake.DefaultCamera);
        lake.Delete();
    }

    [Fact]
    public void The_hub_is_decorated_for_the_festival_or_when_somebody_wants_it()
    {
        var hub = StaticAreaData.AreaData[AreaNames.World];
        string Scene() => EventCalendarManager.CheckCalenderForCorrectScene(hub);
        // Reaches 15 January at 00:00 UTC exactly, which is still undecorated; one second more
        // brings the festival scene.
        _time.Advance(24 * 3600);
        Assert.Equal("World", Scene());
        _time.Advance(1);
        Assert.Equal("World.CNY", Scene());
        Assert.Equal("Kitchen", EventCalendarManager.CheckCalenderForCorrectScene(StaticAreaData.AreaData[AreaNames.Kitchen]));
        // The steps add up to 50 days after 14 January, so this is 5 March at 00:00, when the
        // festival is over.
        _time.Advance(49 * 24 * 3600 - 1);
        Assert.Equal("World", Scene());
        // The preference brings the decoration back although the date lies outside the festival.
        DevicePrefs.SetInt(EventCalendarManager.ChineseNewYearEnabled, 1);
        Assert.Equal("World.CNY", Scene());
    }

    [Theory]
    [InlineData(typeof(Kitchen), false)]
    [InlineData(typeof(World), true)]
    public void An_area_comes_with_its_scene_and_only_the_hub_stays(Type kind, bool stays)
    {
        // The second root starts inactive, to show that hiding and showing the area does not
        // switch on what the scene itself keeps off.
        ContentPack.Put<SceneTemplate>("Areas/" + kind.Name, """{ "roots": [ { "name": "Meadow" }, { "name": "Secret", "active": false } ] }""");
        var area = (Area)Activator.CreateInstance(kind)!;
        Frames(5);
        Assert.False(area.IsLoading);
        var scene = Scenes.Find(kind.Name)!;
        string Shown() => string.Join(' ', scene.Roots.Where(static root => root.Active).Select(static root => root.Name));
        area.NewCoroutine(area.Enter);
        Frames();
        area.Hide();
        Assert.Equal("", Shown());
        area.Show();
        Assert.Equal("Meadow", Shown());

        // Leaving deletes the kitchen and unloads its scene, while the hub keeps its scene with
        // the roots switched off, ready to be entered again.
        area.Exit();
        Frames();
        Assert.Equal(stays, Scenes.Find(kind.Name) != null);
        Assert.Equal(stays, !area.IsDeleted);
        if (!stays)
            return;
        Assert.Equal("", Shown());
        area.NewCoroutine(area.Enter);
        Frames();
        Assert.Equal("Meadow", Shown());
        // The hub outlives its exit, so the test has to delete it.
        area.Delete();
    }

    [Theory]
    [InlineData("", 0.5f, 60)]
    [InlineData("0.2", 0.9f, 40)]
    [InlineData("0.2 0.6", 0.1f, 40)]
    [InlineData("0.2 0.6", 0.4f, 50)]
    [InlineData("0.2 0.6 0.8", 0.6f, 60)]
    [InlineData("0.2 0.6 0.8", 0.9f, 80)]
    public void A_travelling_camera_looks_as_the_nodes_around_it_say(string times, float time, float fieldOfView)
    {
        // Nodes get 40, 60 and 80 in order. Time 0.4 is halfway between 0.2 and 0.6 and gives 50;
        // before the first or after the last node, that node's value holds. Dropping empty entries
        // turns "" into no nodes, where 60 is expected, instead of a parse error.
        var nodes = times.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static (at, i) => new CameraNode { SplineTime = float.Parse(at), FieldOfView = 40 + 20 * i, Rotation = Quaternion.Identity }).ToList();
        Assert.Equal(fieldOfView, RuntimeObjectCamera.GetCameraData(nodes, Camera.Main!, time).FOV, 0.001f);
    }

    private static byte[] Encode(string text) => System.Text.Encoding.UTF8.GetBytes(text);
}
