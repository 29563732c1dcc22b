using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Generated;
using Client.Screens.WorldMap;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Xunit;
using static Client.Screens.WorldMap.WorldMapInterface;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class WorldMapTests : EndToEndTestBase
{
    [Fact]
    public void WorldMapTakesThePlayerToOtherAreasAndAcrossTheHub()
    {
        World.GoTo(AreaNames.World);
        foreach (var (link, location) in new (string, MapLocation)[]
        {
            ("Farm/Pig", new(Place.World_Farm)), ("Kitchen/Food", new(Place.Kitchen)), ("Observatory/Rockets", new(Place.Observatory, 1)),
            ("MusicHall/Instrument", new(Place.MusicHall)),
            // A journey to where the player already is.
            ("MusicHall/Instrument", new(Place.MusicHall)),
        })
        {
            OpenMap();
            Shot("map");
            Tap("Map/" + link);
            Wait(1);
            Assert.True(ScreenManager.CurrentIs<WorldMapScreen>(), "The first tap only enlarges a place");
            Assert.Single(All("Map/" + link + "/Particle"));
            Shot("map-chosen");
            Tap("Map/" + link + "/Particle");
            ShotAfter("map-clouds", seconds: 0.5f);
            ShotAfter("map-landing", seconds: 0.9f);
            Until(static () => ScreenManager.Count == 1 && !Child.IsMoving);
            var spot = WorldMapLocation.Mapper[location.Place][location.Index];
            Assert.Equal(spot.AreaName, Here.AreaName);
            Assert.True(Child.Position.Distance2D(spot.DestinationObject.Position) < 0.5f, link);
            Until(Child.Controller.IsPlayingDefaultAnimation, 3);
        }
    }

    [Fact]
    public void WorldMapShowsThePortraitOfThePlayer()
    {
        World.GoTo(AreaNames.World);
        OpenMap();
        Assert.IsType<RenderTexture>(Assert.Single(All("Portrait/Photo")).Get<UiPicture>()!.Texture);
    }

    [Fact]
    public void WorldMapLeavesThePlayerInPlaceWhenItIsClosed()
    {
        World.GoTo(AreaNames.World);
        var before = Child.Position;
        OpenMap();
        Tap("WorldMap/Exit");
        Until(static () => ScreenManager.Count == 1);
        Assert.Equal(before, Child.Position);
    }

    [Fact]
    public void WorldMapTravelsOnlyToAPlaceThatIsAlreadyEnlarged()
    {
        World.GoTo(AreaNames.World);
        OpenMap();
        Tap(PlaceOf(Find("Map/Farm/Pig")));
        Wait(1);
        var kitchen = PlaceOf(Find("Map/Kitchen/Food"));
        Tap(kitchen);
        Tap(kitchen);
        Wait(0.7f);
        Assert.Empty(All("CloudTransition"));
        Assert.Single(All("Map/Kitchen/Food/Particle"));
        Tap("Map/Kitchen/Food");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    [Fact]
    public void WorldMapFindsThePlaceThatSurroundsThePlayer()
    {
        World.GoTo(AreaNames.World);
        foreach (var (place, spots) in WorldMapLocation.Mapper.Where(static row => row.Value[0].AreaName == AreaNames.World))
        {
            World.StandAt(spots[0].DestinationObject.Position);
            Assert.Equal(new MapLocation(place), WorldMapScreen.DetermineCurrentLocation());
        }

        foreach (var (spot, place) in new[]
        {
            (WorldAreaData.ActivityLaunchers.NormalLaunchers_MushroomBarnActivityLauncher.Position, Place.World_Farm),
            // Home and kitchen are areas of their own. In front of them, the player is at the nearest place of the hub.
            (WorldAreaData.Global.DoorwayToBedroom.ExitPoint, Place.World_School),
            (WorldAreaData.Global.DoorwayToKitchen.ExitPoint, Place.World_Treehouse),
        })
        {
            World.StandAt(spot);
            Assert.Equal(new MapLocation(place), WorldMapScreen.DetermineCurrentLocation());
        }
    }

    [Fact]
    public void WorldMapDoesNotFindThePlayerInAnAreaWithoutALandingSpot()
    {
        World.GoTo(AreaNames.MusicRoom);
        Assert.Null(WorldMapScreen.DetermineCurrentLocation());
    }

    [Fact]
    public void WorldMapShowsThePlacesInTheOrderInWhichTheyStandInTheHub()
    {
        var hub = new (string Place, Vector3 Spot)[]
        {
            ("MushroomRanch", WorldAreaData.Global.WorldMapLandingSpots_FencedMushroomLawn.Position),
            ("MonsterPlace", WorldAreaData.Global.WorldMapLandingSpots_CaveFront.Position),
            ("Farm", WorldAreaData.Interactives.Door1.Position),
            ("MusicHall", WorldAreaData.Global.DoorwayWorldToMusicroom.Position),
            ("School", WorldAreaData.Interactives.Door2.Position),
            ("Bedroom", WorldAreaData.Global.DoorwayToBedroom.Position),
            ("Kitchen", WorldAreaData.Global.DoorwayToKitchen.Position),
            ("Pond", WorldAreaData.Global.DoorwayToFishing.Position),
            ("TreehouseSpace", WorldAreaData.Global.DoorwayToTreehouse.Position),
            ("Garden", WorldAreaData.Interactives.Door3.Position),
            ("FormalGarden", WorldAreaData.Global.DoorwayToFormalGarden.Position),
            ("RobotPlace", WorldAreaData.Global.DoorwayToRobotStation.Position),
            ("Observatory", WorldAreaData.Global.DoorwayWorldToObservatory.Position),
        };
        World.GoTo(AreaNames.World);
        OpenMap();
        Assert.Equal(
            hub.OrderBy(static row => row.Spot.X).Select(static row => row.Place),
            hub.OrderBy(row => PlaceOf(Find("Map/" + row.Place)).X).Select(static row => row.Place));
    }

    private void OpenMap()
    {
        Tap("MainBottomDisplay/WorldMap");
        ShotAfter("map-rising", seconds: 0.45f);
        Until(static () => All("WorldMap/Map").Count == 1 && All("CloudTransition").Count == 0);
    }
}
