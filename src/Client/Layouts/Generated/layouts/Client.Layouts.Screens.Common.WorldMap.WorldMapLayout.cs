///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.WorldMap.WorldMapLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.WorldMap;

public class WorldMapLayout
{
	public WorldMapLayout(global::GameEngine.SceneObject root)
	{
		MapSceneObject = root.Find("Map")!;
		MapRectTransform = root.Find("Map")!.Get<global::GameEngine.UiRect>()!;
		BedroomSceneObject = root.Find("Map/Bedroom")!;
		BedSceneObject = root.Find("Map/Bedroom/Bed")!;
		BedImage = root.Find("Map/Bedroom/Bed")!.Get<global::GameEngine.UiImage>()!;
		BedButton = root.Find("Map/Bedroom/Bed")!.Get<global::GameEngine.UiButton>()!;
		PlayerMarkerBedroomSceneObject = root.Find("Map/Bedroom/PlayerMarkerBedroom")!;
		SchoolSceneObject = root.Find("Map/School")!;
		SchoolObjectSceneObject = root.Find("Map/School/SchoolObject")!;
		SchoolObjectImage = root.Find("Map/School/SchoolObject")!.Get<global::GameEngine.UiImage>()!;
		SchoolObjectButton = root.Find("Map/School/SchoolObject")!.Get<global::GameEngine.UiButton>()!;
		HideAndSeekActiveSceneObject = root.Find("Map/School/HideAndSeekActive")!;
		PlayerMarkerSchoolSceneObject = root.Find("Map/School/PlayerMarkerSchool")!;
		MonsterPlaceSceneObject = root.Find("Map/MonsterPlace")!;
		MonsterSceneObject = root.Find("Map/MonsterPlace/Monster")!;
		MonsterImage = root.Find("Map/MonsterPlace/Monster")!.Get<global::GameEngine.UiImage>()!;
		MonsterButton = root.Find("Map/MonsterPlace/Monster")!.Get<global::GameEngine.UiButton>()!;
		TunnickActiveSceneObject = root.Find("Map/MonsterPlace/TunnickActive")!;
		PlayerMarkerMonsterSceneObject = root.Find("Map/MonsterPlace/PlayerMarkerMonster")!;
		FormalGardenSceneObject = root.Find("Map/FormalGarden")!;
		ArtSceneObject = root.Find("Map/FormalGarden/Art")!;
		ArtImage = root.Find("Map/FormalGarden/Art")!.Get<global::GameEngine.UiImage>()!;
		ArtButton = root.Find("Map/FormalGarden/Art")!.Get<global::GameEngine.UiButton>()!;
		CorraActiveSceneObject = root.Find("Map/FormalGarden/CorraActive")!;
		PlayerMarkerFormalGardenSceneObject = root.Find("Map/FormalGarden/PlayerMarkerFormalGarden")!;
		PondSceneObject = root.Find("Map/Pond")!;
		FishSceneObject = root.Find("Map/Pond/Fish")!;
		FishImage = root.Find("Map/Pond/Fish")!.Get<global::GameEngine.UiImage>()!;
		FishButton = root.Find("Map/Pond/Fish")!.Get<global::GameEngine.UiButton>()!;
		PebbinActiveSceneObject = root.Find("Map/Pond/PebbinActive")!;
		PlayerMarkerPondSceneObject = root.Find("Map/Pond/PlayerMarkerPond")!;
		KitchenSceneObject = root.Find("Map/Kitchen")!;
		FoodSceneObject = root.Find("Map/Kitchen/Food")!;
		FoodImage = root.Find("Map/Kitchen/Food")!.Get<global::GameEngine.UiImage>()!;
		FoodButton = root.Find("Map/Kitchen/Food")!.Get<global::GameEngine.UiButton>()!;
		BromActiveSceneObject = root.Find("Map/Kitchen/BromActive")!;
		MemoryMatchActiveSceneObject = root.Find("Map/Kitchen/MemoryMatchActive")!;
		PlayerMarkerKitchenSceneObject = root.Find("Map/Kitchen/PlayerMarkerKitchen")!;
		FarmSceneObject = root.Find("Map/Farm")!;
		PigSceneObject = root.Find("Map/Farm/Pig")!;
		PigImage = root.Find("Map/Farm/Pig")!.Get<global::GameEngine.UiImage>()!;
		PigButton = root.Find("Map/Farm/Pig")!.Get<global::GameEngine.UiButton>()!;
		CountingSheepActiveSceneObject = root.Find("Map/Farm/CountingSheepActive")!;
		PlayerMarkerFarmSceneObject = root.Find("Map/Farm/PlayerMarkerFarm")!;
		MusicHallSceneObject = root.Find("Map/MusicHall")!;
		InstrumentSceneObject = root.Find("Map/MusicHall/Instrument")!;
		InstrumentImage = root.Find("Map/MusicHall/Instrument")!.Get<global::GameEngine.UiImage>()!;
		InstrumentButton = root.Find("Map/MusicHall/Instrument")!.Get<global::GameEngine.UiButton>()!;
		PlayerMarkerHallSceneObject = root.Find("Map/MusicHall/PlayerMarkerHall")!;
		TreehouseSpaceSceneObject = root.Find("Map/TreehouseSpace")!;
		TreehouseSceneObject = root.Find("Map/TreehouseSpace/Treehouse")!;
		TreehouseImage = root.Find("Map/TreehouseSpace/Treehouse")!.Get<global::GameEngine.UiImage>()!;
		TreehouseButton = root.Find("Map/TreehouseSpace/Treehouse")!.Get<global::GameEngine.UiButton>()!;
		PipaActiveSceneObject2 = root.Find("Map/TreehouseSpace/PipaActive")!;
		PlayerMarkerTreeSceneObject = root.Find("Map/TreehouseSpace/PlayerMarkerTree")!;
		ObservatorySceneObject = root.Find("Map/Observatory")!;
		BuildingSceneObject = root.Find("Map/Observatory/Building")!;
		BuildingImage = root.Find("Map/Observatory/Building")!.Get<global::GameEngine.UiImage>()!;
		BuildingButton = root.Find("Map/Observatory/Building")!.Get<global::GameEngine.UiButton>()!;
		RocketsSceneObject = root.Find("Map/Observatory/Rockets")!;
		RocketsImage = root.Find("Map/Observatory/Rockets")!.Get<global::GameEngine.UiImage>()!;
		RocketsButton = root.Find("Map/Observatory/Rockets")!.Get<global::GameEngine.UiButton>()!;
		FlitchActiveObservatorySceneObject = root.Find("Map/Observatory/FlitchActiveObservatory")!;
		FlitchActiveFireworksSceneObject = root.Find("Map/Observatory/FlitchActiveFireworks")!;
		PlayerMarkerObservatorySceneObject = root.Find("Map/Observatory/PlayerMarkerObservatory")!;
		PlayerMarkerFireworksSceneObject = root.Find("Map/Observatory/PlayerMarkerFireworks")!;
		GardenSceneObject = root.Find("Map/Garden")!;
		TreeSceneObject = root.Find("Map/Garden/Tree")!;
		TreeImage = root.Find("Map/Garden/Tree")!.Get<global::GameEngine.UiImage>()!;
		TreeButton = root.Find("Map/Garden/Tree")!.Get<global::GameEngine.UiButton>()!;
		TunnickActiveSceneObject2 = root.Find("Map/Garden/TunnickActive")!;
		SortItActiveSceneObject = root.Find("Map/Garden/SortItActive")!;
		PlayerMarkerGardenSceneObject = root.Find("Map/Garden/PlayerMarkerGarden")!;
		MushroomRanchSceneObject = root.Find("Map/MushroomRanch")!;
		MushroomSceneObject = root.Find("Map/MushroomRanch/Mushroom")!;
		MushroomImage = root.Find("Map/MushroomRanch/Mushroom")!.Get<global::GameEngine.UiImage>()!;
		MushroomButton = root.Find("Map/MushroomRanch/Mushroom")!.Get<global::GameEngine.UiButton>()!;
		PipaActiveSceneObject = root.Find("Map/MushroomRanch/PipaActive")!;
		PlayerMarkerMushroomSceneObject = root.Find("Map/MushroomRanch/PlayerMarkerMushroom")!;
		RobotPlaceSceneObject = root.Find("Map/RobotPlace")!;
		RobotSceneObject = root.Find("Map/RobotPlace/Robot")!;
		RobotImage = root.Find("Map/RobotPlace/Robot")!.Get<global::GameEngine.UiImage>()!;
		RobotButton = root.Find("Map/RobotPlace/Robot")!.Get<global::GameEngine.UiButton>()!;
		BoltoActiveSceneObject = root.Find("Map/RobotPlace/BoltoActive")!;
		PlayerMarkerRobotSceneObject = root.Find("Map/RobotPlace/PlayerMarkerRobot")!;
		MarkerRectTransform = root.Find("Marker")!.Get<global::GameEngine.UiRect>()!;
		ExitSceneObject = root.Find("Exit")!;
		ExitButton = root.Find("Exit")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject MapSceneObject { get; private set; }
	
	public global::GameEngine.UiRect MapRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject BedroomSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BedSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BedImage { get; private set; }
	
	public global::GameEngine.UiButton BedButton { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerBedroomSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SchoolSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SchoolObjectSceneObject { get; private set; }
	
	public global::GameEngine.UiImage SchoolObjectImage { get; private set; }
	
	public global::GameEngine.UiButton SchoolObjectButton { get; private set; }
	
	public global::GameEngine.SceneObject HideAndSeekActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerSchoolSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MonsterPlaceSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MonsterSceneObject { get; private set; }
	
	public global::GameEngine.UiImage MonsterImage { get; private set; }
	
	public global::GameEngine.UiButton MonsterButton { get; private set; }
	
	public global::GameEngine.SceneObject TunnickActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerMonsterSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FormalGardenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ArtSceneObject { get; private set; }
	
	public global::GameEngine.UiImage ArtImage { get; private set; }
	
	public global::GameEngine.UiButton ArtButton { get; private set; }
	
	public global::GameEngine.SceneObject CorraActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerFormalGardenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PondSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FishSceneObject { get; private set; }
	
	public global::GameEngine.UiImage FishImage { get; private set; }
	
	public global::GameEngine.UiButton FishButton { get; private set; }
	
	public global::GameEngine.SceneObject PebbinActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerPondSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject KitchenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FoodSceneObject { get; private set; }
	
	public global::GameEngine.UiImage FoodImage { get; private set; }
	
	public global::GameEngine.UiButton FoodButton { get; private set; }
	
	public global::GameEngine.SceneObject BromActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MemoryMatchActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerKitchenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FarmSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PigSceneObject { get; private set; }
	
	public global::GameEngine.UiImage PigImage { get; private set; }
	
	public global::GameEngine.UiButton PigButton { get; private set; }
	
	public global::GameEngine.SceneObject CountingSheepActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerFarmSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MusicHallSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject InstrumentSceneObject { get; private set; }
	
	public global::GameEngine.UiImage InstrumentImage { get; private set; }
	
	public global::GameEngine.UiButton InstrumentButton { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerHallSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TreehouseSpaceSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TreehouseSceneObject { get; private set; }
	
	public global::GameEngine.UiImage TreehouseImage { get; private set; }
	
	public global::GameEngine.UiButton TreehouseButton { get; private set; }
	
	public global::GameEngine.SceneObject PipaActiveSceneObject2 { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerTreeSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ObservatorySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BuildingSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BuildingImage { get; private set; }
	
	public global::GameEngine.UiButton BuildingButton { get; private set; }
	
	public global::GameEngine.SceneObject RocketsSceneObject { get; private set; }
	
	public global::GameEngine.UiImage RocketsImage { get; private set; }
	
	public global::GameEngine.UiButton RocketsButton { get; private set; }
	
	public global::GameEngine.SceneObject FlitchActiveObservatorySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FlitchActiveFireworksSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerObservatorySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerFireworksSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject GardenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TreeSceneObject { get; private set; }
	
	public global::GameEngine.UiImage TreeImage { get; private set; }
	
	public global::GameEngine.UiButton TreeButton { get; private set; }
	
	public global::GameEngine.SceneObject TunnickActiveSceneObject2 { get; private set; }
	
	public global::GameEngine.SceneObject SortItActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerGardenSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MushroomRanchSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MushroomSceneObject { get; private set; }
	
	public global::GameEngine.UiImage MushroomImage { get; private set; }
	
	public global::GameEngine.UiButton MushroomButton { get; private set; }
	
	public global::GameEngine.SceneObject PipaActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerMushroomSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject RobotPlaceSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject RobotSceneObject { get; private set; }
	
	public global::GameEngine.UiImage RobotImage { get; private set; }
	
	public global::GameEngine.UiButton RobotButton { get; private set; }
	
	public global::GameEngine.SceneObject BoltoActiveSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerRobotSceneObject { get; private set; }
	
	public global::GameEngine.UiRect MarkerRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject ExitSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ExitButton { get; private set; }
}
