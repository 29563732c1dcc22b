using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using static Client.Screens.WorldMap.WorldMapInterface;

namespace Client.Screens.WorldMap;

/// <summary>Maps the places on the world map to positions in the world's areas.</summary>
public static class WorldMapLocation
{
    /// <summary>The destinations of each place. The first place in an area also represents all parts of the area that have no place of their own.</summary>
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

    /// <summary>Returns the first location in an area whose collider has a given name, or simply the first location in the area if the name is null.</summary>
    public static MapLocation? Find(AreaNames area, string? colliderName)
    {
        foreach (var (place, destinations) in Mapper)
        {
            var index = destinations.FindIndex(Matches);
            if (index >= 0)
                return new MapLocation(place, index);
        }

        return null;

        bool Matches(LocationData data) => data.AreaName == area && (colliderName == null || data.ColliderSceneObjectName == colliderName);
    }

    /// <summary>A destination in the world.</summary>
    /// <param name="AreaName">The area of the destination.</param>
    /// <param name="DestinationObject">The object at which the player lands.</param>
    /// <param name="ColliderSceneObjectName">The collider around the place's part of the area, or null if the place is the whole area.</param>
    public sealed record LocationData(AreaNames AreaName, RuntimeObject DestinationObject, string? ColliderSceneObjectName = null);
}
