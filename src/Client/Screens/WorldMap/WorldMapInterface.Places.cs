/*
 * Ties each place of the world map to the layout's objects: the one that is enlarged, the links
 * that can be chosen in it and the markers for the player. PostInstantiate calls the three methods
 * once the layout exists and keeps the dictionaries, which input, zooming and marker code then
 * look up by the same Place. A destination is a place plus a position in its list, so links and
 * markers have to keep the same order.
 */
using System.Collections.Generic;
using Client.Layouts.Screens.Common.WorldMap;
using GameEngine;

namespace Client.Screens.WorldMap;

// The objects of the map's template that belong to each place.
public sealed partial class WorldMapInterface
{
    /// <summary>
    /// CloseUpTo looks up an object here for every place that has links, so a missing key would
    /// throw. FindOtherPlace compares these objects with the pointer's hits, and IsOnSelectedLink
    /// expects a link's hit object to be their direct child. Their local positions also set the
    /// bounds that scale the map's movement.
    /// </summary>
    private static Dictionary<Place, SceneObject> BindLocations(WorldMapLayout map) => new()
    {
        [Place.World_School] = map.SchoolSceneObject,
        [Place.World_Garden] = map.GardenSceneObject,
        [Place.World_Farm] = map.FarmSceneObject,
        [Place.World_Treehouse] = map.TreehouseSpaceSceneObject,
        [Place.World_FencedMushroom] = map.MushroomRanchSceneObject,
        [Place.World_CaveFront] = map.MonsterPlaceSceneObject,
        [Place.Bedroom] = map.BedroomSceneObject,
        [Place.FormalGarden] = map.FormalGardenSceneObject,
        [Place.MusicHall] = map.MusicHallSceneObject,
        [Place.Kitchen] = map.KitchenSceneObject,
        [Place.Observatory] = map.ObservatorySceneObject,
        [Place.Pond] = map.PondSceneObject,
        [Place.RobotStation] = map.RobotPlaceSceneObject,
    };

    /// <summary>
    /// The position in a list becomes MapLocation.Index: in the Observatory, the building is 0 and
    /// the rockets are 1. Swapping them would change the destination that GoTo reports.
    /// </summary>
    private static Dictionary<Place, List<Link>> BindLinks(WorldMapLayout map) => new()
    {
        [Place.World_School] = [new(map.SchoolObjectSceneObject, map.SchoolObjectImage, map.SchoolObjectButton)],
        [Place.World_Garden] = [new(map.TreeSceneObject, map.TreeImage, map.TreeButton)],
        [Place.World_Farm] = [new(map.PigSceneObject, map.PigImage, map.PigButton)],
        [Place.World_Treehouse] = [new(map.TreehouseSceneObject, map.TreehouseImage, map.TreehouseButton)],
        [Place.World_FencedMushroom] = [new(map.MushroomSceneObject, map.MushroomImage, map.MushroomButton)],
        [Place.World_CaveFront] = [new(map.MonsterSceneObject, map.MonsterImage, map.MonsterButton)],
        [Place.Bedroom] = [new(map.BedSceneObject, map.BedImage, map.BedButton)],
        [Place.FormalGarden] = [new(map.ArtSceneObject, map.ArtImage, map.ArtButton)],
        [Place.MusicHall] = [new(map.InstrumentSceneObject, map.InstrumentImage, map.InstrumentButton)],
        [Place.Kitchen] = [new(map.FoodSceneObject, map.FoodImage, map.FoodButton)],
        [Place.Observatory] =
        [
            new(map.BuildingSceneObject, map.BuildingImage, map.BuildingButton),
            new(map.RocketsSceneObject, map.RocketsImage, map.RocketsButton),
        ],
        [Place.Pond] = [new(map.FishSceneObject, map.FishImage, map.FishButton)],
        [Place.RobotStation] = [new(map.RobotSceneObject, map.RobotImage, map.RobotButton)],
    };

    /// <summary>
    /// DisplayPlayerIconLocation activates the marker whose place and index equal the current
    /// location, so Observatory with index 1 gives the fireworks marker. Each index needs an entry,
    /// because the player's marker is shown for any known location but positioned only on a match.
    /// </summary>
    private static Dictionary<Place, List<SceneObject>> BindPlayerMarkers(WorldMapLayout map) => new()
    {
        [Place.World_School] = [map.PlayerMarkerSchoolSceneObject],
        [Place.World_Garden] = [map.PlayerMarkerGardenSceneObject],
        [Place.World_Farm] = [map.PlayerMarkerFarmSceneObject],
        [Place.World_Treehouse] = [map.PlayerMarkerTreeSceneObject],
        [Place.World_FencedMushroom] = [map.PlayerMarkerMushroomSceneObject],
        [Place.World_CaveFront] = [map.PlayerMarkerMonsterSceneObject],
        [Place.Bedroom] = [map.PlayerMarkerBedroomSceneObject],
        [Place.FormalGarden] = [map.PlayerMarkerFormalGardenSceneObject],
        [Place.MusicHall] = [map.PlayerMarkerHallSceneObject],
        [Place.Kitchen] = [map.PlayerMarkerKitchenSceneObject],
        [Place.Observatory] = [map.PlayerMarkerObservatorySceneObject, map.PlayerMarkerFireworksSceneObject],
        [Place.Pond] = [map.PlayerMarkerPondSceneObject],
        [Place.RobotStation] = [map.PlayerMarkerRobotSceneObject],
    };

    /// <summary>A destination within a place that the player can travel to.</summary>
    /// <param name="SceneObject">The animated picture of the destination.</param>
    /// <param name="Image">The image that receives the pointer.</param>
    /// <param name="Button">The button that travels there.</param>
    public sealed record Link(SceneObject SceneObject, UiImage Image, UiButton Button);
}
