using System.Collections.Generic;
using System.Numerics;
using Client.Layouts.Screens.Common.WorldMap;
using GameEngine;

namespace Client.Screens.WorldMap;

public sealed partial class WorldMapInterface
{
    private static Dictionary<Place, Location> BindLocations(WorldMapLayout map) => new()
    {
        [Place.World_School] = new(map.SchoolSceneObject, [new(map.SchoolObjectImage, map.SchoolObjectButton, map.PlayerMarkerSchoolSceneObject)]),
        [Place.World_Garden] = new(map.GardenSceneObject, [new(map.TreeImage, map.TreeButton, map.PlayerMarkerGardenSceneObject)]),
        [Place.World_Farm] = new(map.FarmSceneObject, [new(map.PigImage, map.PigButton, map.PlayerMarkerFarmSceneObject)]),
        [Place.World_Treehouse] = new(map.TreehouseSpaceSceneObject, [new(map.TreehouseImage, map.TreehouseButton, map.PlayerMarkerTreeSceneObject)]),
        [Place.World_FencedMushroom] = new(map.MushroomRanchSceneObject, [new(map.MushroomImage, map.MushroomButton, map.PlayerMarkerMushroomSceneObject)]),
        [Place.World_CaveFront] = new(map.MonsterPlaceSceneObject, [new(map.MonsterImage, map.MonsterButton, map.PlayerMarkerMonsterSceneObject)]),
        [Place.Bedroom] = new(map.BedroomSceneObject, [new(map.BedImage, map.BedButton, map.PlayerMarkerBedroomSceneObject)]),
        [Place.FormalGarden] = new(map.FormalGardenSceneObject, [new(map.ArtImage, map.ArtButton, map.PlayerMarkerFormalGardenSceneObject)]),
        [Place.MusicHall] = new(map.MusicHallSceneObject, [new(map.InstrumentImage, map.InstrumentButton, map.PlayerMarkerHallSceneObject)]),
        [Place.Kitchen] = new(map.KitchenSceneObject, [new(map.FoodImage, map.FoodButton, map.PlayerMarkerKitchenSceneObject)]),
        [Place.Observatory] = new(map.ObservatorySceneObject,
        [
            new(map.BuildingImage, map.BuildingButton, map.PlayerMarkerObservatorySceneObject),
            new(map.RocketsImage, map.RocketsButton, map.PlayerMarkerFireworksSceneObject),
        ]),
        [Place.Pond] = new(map.PondSceneObject, [new(map.FishImage, map.FishButton, map.PlayerMarkerPondSceneObject)]),
        [Place.RobotStation] = new(map.RobotPlaceSceneObject, [new(map.RobotImage, map.RobotButton, map.PlayerMarkerRobotSceneObject)]),
    };

    /// <summary>A place as the map shows it, with one link for each of its spots.</summary>
    private sealed record Location(SceneObject SceneObject, Link[] Links)
    {
        public Vector3 Position => SceneObject.Transform.LocalPosition;
    }

    private sealed record Link(UiImage Image, UiButton Button, SceneObject PlayerMarker);
}
