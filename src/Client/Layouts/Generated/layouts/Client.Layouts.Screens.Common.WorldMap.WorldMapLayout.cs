///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.WorldMap.WorldMapLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.WorldMap;

/// <summary>
/// Maps the node tree of a world map screen to typed properties, so that other code can reach
/// places, buttons and markers without path strings. The constructor does all the work: it resolves
/// each slash-separated path from root and stores either the node or a component on it. Below Map
/// there are thirteen place nodes, each with at least one clickable object and at least one
/// PlayerMarker node. The class only exposes these nodes; it attaches no handlers and changes no
/// visibility.
/// </summary>
public class WorldMapLayout
{
	public WorldMapLayout(global::GameEngine.SceneObject root)
	{
		// Every path below starts at root rather than at a property already set, so no assignment
		// depends on an earlier one. The cost is that each string repeats its full ancestry:
		// renaming Map would mean editing every path that begins with it.
		MapSceneObject = root.Require("Map");
		MapRectTransform = root.Require("Map").Get<global::GameEngine.UiRect>()!;
		BedroomSceneObject = root.Require("Map/Bedroom");
		// Clickable objects are bound three ways from the same path: the node, its UiImage and its
		// UiButton. For example, Map/Bedroom/Bed yields BedSceneObject, BedImage and BedButton. If
		// the path changes, all three strings must change together or the properties will no
		// longer describe one node.
		BedSceneObject = root.Require("Map/Bedroom/Bed");
		// The ! only tells the compiler to treat the result as non-null; it adds no check at run
		// time. The scene must therefore really have a UiImage on this node for the non-nullable
		// property type to hold.
		BedImage = root.Require("Map/Bedroom/Bed").Get<global::GameEngine.UiImage>()!;
		BedButton = root.Require("Map/Bedroom/Bed").Get<global::GameEngine.UiButton>()!;
		// Bedroom has a player marker but no node with Active in its name, a shape it shares with
		// MusicHall alone. Code that walks the places uniformly has to allow for that.
		PlayerMarkerBedroomSceneObject = root.Require("Map/Bedroom/PlayerMarkerBedroom");
		SchoolSceneObject = root.Require("Map/School");
		// The clickable child is itself called SchoolObject, so the usual SceneObject suffix gives
		// SchoolObjectSceneObject. SchoolSceneObject is its parent, the whole place.
		SchoolObjectSceneObject = root.Require("Map/School/SchoolObject");
		SchoolObjectImage = root.Require("Map/School/SchoolObject").Get<global::GameEngine.UiImage>()!;
		SchoolObjectButton = root.Require("Map/School/SchoolObject").Get<global::GameEngine.UiButton>()!;
		// An Active node is a sibling of the clickable object, not its child, so it is a separate
		// node from the one that carries the image and button.
		HideAndSeekActiveSceneObject = root.Require("Map/School/HideAndSeekActive");
		PlayerMarkerSchoolSceneObject = root.Require("Map/School/PlayerMarkerSchool");
		// The place is MonsterPlace and the clickable node inside it is Monster, hence two similar
		// property names for parent and child.
		MonsterPlaceSceneObject = root.Require("Map/MonsterPlace");
		MonsterSceneObject = root.Require("Map/MonsterPlace/Monster");
		MonsterImage = root.Require("Map/MonsterPlace/Monster").Get<global::GameEngine.UiImage>()!;
		MonsterButton = root.Require("Map/MonsterPlace/Monster").Get<global::GameEngine.UiButton>()!;
		// A node named TunnickActive exists in two places. This one, under MonsterPlace, has the
		// plain property name; the one under Garden is TunnickActiveSceneObject2.
		TunnickActiveSceneObject = root.Require("Map/MonsterPlace/TunnickActive");
		PlayerMarkerMonsterSceneObject = root.Require("Map/MonsterPlace/PlayerMarkerMonster");
		// FormalGarden and Garden are separate places with separate nodes. The clickable object
		// here is Art, while the one in Garden is Tree.
		FormalGardenSceneObject = root.Require("Map/FormalGarden");
		ArtSceneObject = root.Require("Map/FormalGarden/Art");
		ArtImage = root.Require("Map/FormalGarden/Art").Get<global::GameEngine.UiImage>()!;
		ArtButton = root.Require("Map/FormalGarden/Art").Get<global::GameEngine.UiButton>()!;
		CorraActiveSceneObject = root.Require("Map/FormalGarden/CorraActive");
		PlayerMarkerFormalGardenSceneObject = root.Require("Map/FormalGarden/PlayerMarkerFormalGarden");
		// Place properties such as this one refer to the parent of the clickable object and its
		// markers, so they stand for the whole group rather than for the button.
		PondSceneObject = root.Require("Map/Pond");
		FishSceneObject = root.Require("Map/Pond/Fish");
		FishImage = root.Require("Map/Pond/Fish").Get<global::GameEngine.UiImage>()!;
		FishButton = root.Require("Map/Pond/Fish").Get<global::GameEngine.UiButton>()!;
		PebbinActiveSceneObject = root.Require("Map/Pond/PebbinActive");
		PlayerMarkerPondSceneObject = root.Require("Map/Pond/PlayerMarkerPond");
		KitchenSceneObject = root.Require("Map/Kitchen");
		FoodSceneObject = root.Require("Map/Kitchen/Food");
		FoodImage = root.Require("Map/Kitchen/Food").Get<global::GameEngine.UiImage>()!;
		FoodButton = root.Require("Map/Kitchen/Food").Get<global::GameEngine.UiButton>()!;
		// Kitchen has two Active nodes, BromActive and MemoryMatchActive, which are siblings and
		// are bound separately. Nothing here makes them exclusive, so any such rule belongs to the
		// code that uses them.
		BromActiveSceneObject = root.Require("Map/Kitchen/BromActive");
		MemoryMatchActiveSceneObject = root.Require("Map/Kitchen/MemoryMatchActive");
		PlayerMarkerKitchenSceneObject = root.Require("Map/Kitchen/PlayerMarkerKitchen");
		FarmSceneObject = root.Require("Map/Farm");
		PigSceneObject = root.Require("Map/Farm/Pig");
		PigImage = root.Require("Map/Farm/Pig").Get<global::GameEngine.UiImage>()!;
		PigButton = root.Require("Map/Farm/Pig").Get<global::GameEngine.UiButton>()!;
		// The only Active node in Farm. Its name does not repeat the place, so the path is what
		// ties it to Farm.
		CountingSheepActiveSceneObject = root.Require("Map/Farm/CountingSheepActive");
		PlayerMarkerFarmSceneObject = root.Require("Map/Farm/PlayerMarkerFarm");
		MusicHallSceneObject = root.Require("Map/MusicHall");
		InstrumentSceneObject = root.Require("Map/MusicHall/Instrument");
		InstrumentImage = root.Require("Map/MusicHall/Instrument").Get<global::GameEngine.UiImage>()!;
		InstrumentButton = root.Require("Map/MusicHall/Instrument").Get<global::GameEngine.UiButton>()!;
		// The marker's name is shortened to PlayerMarkerHall although the place is MusicHall. A
		// path built by joining PlayerMarker and the place name would miss it, so keep the literal
		// string.
		PlayerMarkerHallSceneObject = root.Require("Map/MusicHall/PlayerMarkerHall");
		// TreehouseSpace is the place and Treehouse the clickable node inside it; the image and
		// button are on the inner node.
		TreehouseSpaceSceneObject = root.Require("Map/TreehouseSpace");
		TreehouseSceneObject = root.Require("Map/TreehouseSpace/Treehouse");
		TreehouseImage = root.Require("Map/TreehouseSpace/Treehouse").Get<global::GameEngine.UiImage>()!;
		TreehouseButton = root.Require("Map/TreehouseSpace/Treehouse").Get<global::GameEngine.UiButton>()!;
		// Of the two PipaActive nodes, this one under TreehouseSpace gets the suffix 2, although
		// it is bound before the plain one under MushroomRanch. The suffix therefore says nothing
		// about order in this list; check the path to tell which is which.
		PipaActiveSceneObject2 = root.Require("Map/TreehouseSpace/PipaActive");
		// PlayerMarkerTree belongs to TreehouseSpace, not to the Tree object in Garden, whose
		// place has its own PlayerMarkerGarden.
		PlayerMarkerTreeSceneObject = root.Require("Map/TreehouseSpace/PlayerMarkerTree");
		// Observatory is the one place with two clickable objects, Building and Rockets. It also
		// has two Active nodes and two player markers, one of each named for Observatory and one
		// for Fireworks, so the place node alone does not identify a single destination.
		ObservatorySceneObject = root.Require("Map/Observatory");
		BuildingSceneObject = root.Require("Map/Observatory/Building");
		BuildingImage = root.Require("Map/Observatory/Building").Get<global::GameEngine.UiImage>()!;
		BuildingButton = root.Require("Map/Observatory/Building").Get<global::GameEngine.UiButton>()!;
		// Rockets has its own image and button, so clicks on it can be handled apart from those on
		// Building, although both share the Observatory parent.
		RocketsSceneObject = root.Require("Map/Observatory/Rockets");
		RocketsImage = root.Require("Map/Observatory/Rockets").Get<global::GameEngine.UiImage>()!;
		RocketsButton = root.Require("Map/Observatory/Rockets").Get<global::GameEngine.UiButton>()!;
		FlitchActiveObservatorySceneObject = root.Require("Map/Observatory/FlitchActiveObservatory");
		// The Fireworks nodes have no place node of that name; they lie directly under
		// Observatory, beside the ones ending in Observatory.
		FlitchActiveFireworksSceneObject = root.Require("Map/Observatory/FlitchActiveFireworks");
		PlayerMarkerObservatorySceneObject = root.Require("Map/Observatory/PlayerMarkerObservatory");
		PlayerMarkerFireworksSceneObject = root.Require("Map/Observatory/PlayerMarkerFireworks");
		GardenSceneObject = root.Require("Map/Garden");
		TreeSceneObject = root.Require("Map/Garden/Tree");
		TreeImage = root.Require("Map/Garden/Tree").Get<global::GameEngine.UiImage>()!;
		TreeButton = root.Require("Map/Garden/Tree").Get<global::GameEngine.UiButton>()!;
		// The second TunnickActive node. It shares its name with the one under MonsterPlace, and
		// only the parent part of the path keeps the two lookups apart.
		TunnickActiveSceneObject2 = root.Require("Map/Garden/TunnickActive");
		SortItActiveSceneObject = root.Require("Map/Garden/SortItActive");
		PlayerMarkerGardenSceneObject = root.Require("Map/Garden/PlayerMarkerGarden");
		MushroomRanchSceneObject = root.Require("Map/MushroomRanch");
		MushroomSceneObject = root.Require("Map/MushroomRanch/Mushroom");
		MushroomImage = root.Require("Map/MushroomRanch/Mushroom").Get<global::GameEngine.UiImage>()!;
		MushroomButton = root.Require("Map/MushroomRanch/Mushroom").Get<global::GameEngine.UiButton>()!;
		// This is the PipaActive node of MushroomRanch, despite having the plain name. Swapping it
		// with PipaActiveSceneObject2 would compile, since both have the same type, but would
		// point at the wrong place.
		PipaActiveSceneObject = root.Require("Map/MushroomRanch/PipaActive");
		PlayerMarkerMushroomSceneObject = root.Require("Map/MushroomRanch/PlayerMarkerMushroom");
		// As with MonsterPlace, the place name differs from the clickable node's: RobotPlace is
		// the parent and Robot carries the image and button.
		RobotPlaceSceneObject = root.Require("Map/RobotPlace");
		RobotSceneObject = root.Require("Map/RobotPlace/Robot");
		RobotImage = root.Require("Map/RobotPlace/Robot").Get<global::GameEngine.UiImage>()!;
		RobotButton = root.Require("Map/RobotPlace/Robot").Get<global::GameEngine.UiButton>()!;
		BoltoActiveSceneObject = root.Require("Map/RobotPlace/BoltoActive");
		PlayerMarkerRobotSceneObject = root.Require("Map/RobotPlace/PlayerMarkerRobot");
		// Marker is a direct child of root, beside Map and not inside it, and is distinct from the
		// PlayerMarker nodes that sit within each place. Only its rectangle is exposed.
		MarkerRectTransform = root.Require("Marker").Get<global::GameEngine.UiRect>()!;
		// Exit also lies outside Map, so it is not among the children of MapSceneObject.
		ExitSceneObject = root.Require("Exit");
		ExitButton = root.Require("Exit").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject MapSceneObject { get; private set; }
	
	/// <summary>
	/// The rectangle of the same node as MapSceneObject, for code that needs the map's layout
	/// rather than the node itself.
	/// </summary>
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
	
	/// <summary>
	/// Under MonsterPlace; compare TunnickActiveSceneObject2, which is under Garden.
	/// </summary>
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
	
	/// <summary>
	/// Under TreehouseSpace, whereas PipaActiveSceneObject is under MushroomRanch.
	/// </summary>
	public global::GameEngine.SceneObject PipaActiveSceneObject2 { get; private set; }
	
	public global::GameEngine.SceneObject PlayerMarkerTreeSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ObservatorySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BuildingSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BuildingImage { get; private set; }
	
	public global::GameEngine.UiButton BuildingButton { get; private set; }
	
	public global::GameEngine.SceneObject RocketsSceneObject { get; private set; }
	
	public global::GameEngine.UiImage RocketsImage { get; private set; }
	
	public global::GameEngine.UiButton RocketsButton { get; private set; }
	
	/// <summary>
	/// Pairs by name with PlayerMarkerObservatorySceneObject, as the Fireworks node below pairs
	/// with PlayerMarkerFireworksSceneObject.
	/// </summary>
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
	
	/// <summary>
	/// A UiRect, unlike the PlayerMarker properties, which are scene objects; a caller gets the
	/// rectangle without another component lookup.
	/// </summary>
	public global::GameEngine.UiRect MarkerRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject ExitSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ExitButton { get; private set; }
}
