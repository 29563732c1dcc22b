using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas;
using Client.Areas.Generated;
using Client.Dialogue;
using Client.Screens.WorldMap;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.World;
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
        var farm = PlaceOf(Find("Map/Farm/Pig"));
        var sea = new Vector2(15, 400);
        Tap(sea);
        Tap(farm);
        Wait(1);
        Assert.True(All("Map/Farm/Pig/Particle").Count == 1, "A tap on the sea must not shrink the place that is tapped right after it");
        Shot("map-after-miss");
        var kitchen = PlaceOf(Find("Map/Kitchen/Food"));
        Tap(kitchen);
        Tap(kitchen);
        Wait(0.7f);
        Assert.Empty(All("CloudTransition"));
        Tap(sea);
        Tap(kitchen + new Vector2(60, 0));
        Wait(0.5f);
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

    [Theory]
    // The hand's middle covers another place, and its lower end covers the sea.
    [InlineData(0)]
    [InlineData(0.4f)]
    public void WorldMapTravelsWithTapsOnTheHandThatHelpsAHesitatingChild(float partsBelowMiddle)
    {
        World.GoTo(AreaNames.MusicRoom);
        OpenMap();
        Assert.False(Sees("TutorialHand/Tapping"));
        foreach (var moment in new[] { "whole", "enlarged" })
        {
            ShotAfter("map-hand-" + moment, seconds: GlobalActivitySettings.HesitationSeconds + 1);
            Assert.True(ScreenManager.CurrentIs<WorldMapScreen>(), "The first tap only enlarges a place");
            var hand = Find("TutorialHand/Tapping/Hand");
            Tap(PlaceOf(hand) - new Vector2(0, partsBelowMiddle * hand.Get<UiRect>()!.Rect.Size.Y));
            Wait(1);
        }

        // The first friend of a new child waits there.
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    /// <summary>The way from home to the mole leads through the hub, whose first place on the map is the school.</summary>
    [Fact]
    public void WorldMapHandLeadsFromTheBedroomToTheNextFriend()
    {
        World.GoTo(AreaNames.World);
        WorldDriver.FinishAllStories();
        var stories = StoryThreads.Instance.All.Where(static thread => !thread.IsDefaultActorThread).SelectMany(static thread => thread.StoryPoints);
        stories.OfType<DialogueSequence>().First(static talk => talk.Owner == ActorNames.Mole).Initialize(StoryState.Current);
        World.GoTo(AreaNames.Bedroom);
        OpenMap();
        for (var tap = 0; tap < 2; tap++)
        {
            ShotAfter($"map-hand-to-friend-{tap}", seconds: GlobalActivitySettings.HesitationSeconds + 1);
            Tap("TutorialHand/Tapping");
            Wait(1);
        }

        Until(static () => AreaManager.CurrentAreaIs(AreaNames.World) && ScreenManager.Count == 1);
        Assert.InRange(Child.Position.Distance2D(WorldAreaData.Garden.GlasshouseHotspot_Player.Position), 0, 1);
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

    [Fact]
    public void WorldMapHandFollowsAChildWhoChoosesAnotherPlace()
    {
        World.GoTo(AreaNames.World);
        OpenMap();
        Wait(HesitationHand.VainTapsSeconds + 1);
        Tap("Map/Kitchen/Food");
        ShotAfter("map-hand-other", seconds: 3);
        Tap("TutorialHand/Tapping");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Kitchen));
    }

    [Theory]
    [InlineData(AreaNames.World)]
    [InlineData(AreaNames.Observatory)]
    public void WorldMapHandPointsAtTheTappedOneOfTwoDestinations(AreaNames start)
    {
        World.GoTo(AreaNames.World);
        // The trail then leads to a game of the area, not out of it to a friend.
        WorldDriver.FinishAllStories();
        World.GoTo(start);
        OpenMap();
        Tap("Map/Observatory/Rockets");
        ShotAfter("map-hand-rocket", seconds: GlobalActivitySettings.HesitationSeconds + 1);
        Tap("TutorialHand/Tapping");
        Until(static () => AreaManager.CurrentAreaIs(AreaNames.Observatory) && ScreenManager.Count == 1);
        var rockets = WorldMapLocation.Mapper[Place.Observatory][1].DestinationObject;
        Assert.True(Child.Position.Distance2D(rockets.Position) < 0.5f);
    }

    /// <summary>At five frames a second, even the shortest tap takes as long as a drag.</summary>
    [Fact]
    public void WorldMapHandComesToAChildWhoTapsWithAMovingMouseOnASlowComputer()
    {
        const float SlowFrameSeconds = 0.2f;
        const int FramesPerTap = 5;
        World.GoTo(AreaNames.World);
        OpenMap();
        for (var seconds = 0f; !Sees("TutorialHand/Tapping"); seconds += FramesPerTap * SlowFrameSeconds)
        {
            Assert.InRange(seconds, 0, HesitationHand.VainTapsSeconds + 3);
            InputFeed.Move(new Vector2(40, 300));
            InputFeed.Press();
            Frames(1, SlowFrameSeconds);
            InputFeed.Move(new Vector2(70, 300));
            InputFeed.Release();
            Frames(FramesPerTap - 1, SlowFrameSeconds);
        }
    }

    private void OpenMap()
    {
        Tap("MainBottomDisplay/WorldMap");
        ShotAfter("map-rising", seconds: 0.45f);
        Until(static () => All("WorldMap/Map").Count == 1 && All("CloudTransition").Count == 0);
    }
}
