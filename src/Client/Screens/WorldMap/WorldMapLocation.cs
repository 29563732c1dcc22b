using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using static Client.Screens.WorldMap.WorldMapInterface;

namespace Client.Screens.WorldMap;

/// <summary>Where in the world the places of the map are.</summary>
public static class WorldMapLocation
{
    /// <summary>The first place of an area stands for all of it that belongs to no other.</summary>
    public static OrderedDictionary<Place, List<LocationData>> Mapper { get; } = new()
    {
        [Place.Bedroom] = [new(AreaNames.Bedroom, BedroomAreaData.Global.GetOutOfBedPosition)],
        [Place.World_School] = [new(AreaNames.World, WorldAreaData.Interactives.FountainInteractive, "map_quad_collider")],
        [Place.MusicHall] = [new(AreaNames.World, WorldAreaData.Global.MusicHallEntry, "map_music_collider")],
        [Place.RobotStation] = [new(AreaNames.RobotStation, RobotStationAreaData.Global.WorldMapLandingSpots_RobotStation)],
        [Place.FormalGarden] = [new(AreaNames.Formal_Garden, Formal_GardenAreaData.Global.StorkHotspot_Player)],
        [Place.Kitchen] = [new(AreaNames.Kitchen, KitchenAreaData.Global.ChefHotspot_Player)],
        [Place.World_CaveFront] = [new(AreaNames.World, WorldAreaData.Global.WorldMapLandingSpots_CaveFront, "map_spellfighting_collider")],
        [Place.World_FencedMushroom] = [new(AreaNames.World, WorldAreaData.Global.WorldMapLandingSpots_FencedMushroomLawn, "map_mushroom_collider")],
        [Place.Pond] = [new(AreaNames.FishingHole, FishingHoleAreaData.Global.TeacherHotspot_Player)],
        [Place.Observatory] =
        [
            new(AreaNames.Observatory, ObservatoryAreaData.Global.BatHotspot_Player),
            new(AreaNames.Observatory, ObservatoryAreaData.Global.BatFirework_Player),
        ],
        [Place.World_Treehouse] = [new(AreaNames.World, WorldAreaData.Garden.GardenHotspot_Player, "map_squirreltree_collider")],
        [Place.World_Garden] = [new(AreaNames.World, WorldAreaData.Garden.GlasshouseHotspot_Player, "map_garden_collider")],
        [Place.World_Farm] = [new(AreaNames.World, WorldAreaData.CountingSheepActivity.CountingSheepHotSpot_Player, "map_farm1_collider")],
    };

    /// <summary>The first spot in an area that is marked by the collider of that name; null asks for any.</summary>
    public static MapLocation? Find(AreaNames area, string? colliderName)
    {
        foreach (var (place, spots) in Mapper)
        {
            var index = spots.FindIndex(spot => spot.AreaName == area && (colliderName == null || spot.ColliderSceneObjectName == colliderName));
            if (index >= 0)
                return new MapLocation(place, index);
        }

        return null;
    }

    /// <param name="AreaName">In which area the spot lies.</param>
    /// <param name="DestinationObject">Where the child lands.</param>
    /// <param name="ColliderSceneObjectName">What marks the place's part of the area; null where it is all of it.</param>
    public sealed record LocationData(AreaNames AreaName, RuntimeObject DestinationObject, string? ColliderSceneObjectName = null);
}
