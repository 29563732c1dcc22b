///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.KitchenAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Links the kitchen's area class to its scene and holds the doors, chef positions, crowd spots,
/// activity launchers, fruit and sounds placed there. The constructor registers two doors, two
/// sounds and nine fruit objects in collections inherited from AreaData. All of them come from the
/// single nested class Global, whose static constructor the runtime completes on the first read.
/// That constructor hands the objects to Put by name, then sets their properties and the links
/// between them. The links can point to objects placed later on, because field initialisers create
/// every object before the constructor body starts.
/// </summary>
public sealed class KitchenAreaData : global::Client.Physicals.WorldData.AreaData
{
	public KitchenAreaData()
	{
		ClassType = typeof(global::Client.Areas.Kitchen);
		SceneName = "Kitchen";
		// The first read of Global sets up the whole kitchen, fruit and sounds included, before
		// this entry is stored. The key "DoorToWorld" comes from the enum member, which here has
		// the same name as the field; renaming one does not rename the other.
		TriggerMapping[nameof(Triggers.DoorToWorld)] = Global.DoorToWorld;
		TriggerMapping[nameof(Triggers.DoorToGarden)] = Global.DoorToGarden;
		FMODEventMapping[nameof(FMODEvents.SfxFireplace)] = Global.SceneAudio_SfxFireplace;
		FMODEventMapping[nameof(FMODEvents.SfxKitchenAmbience)] = Global.SceneAudio_SfxKitchenAmbience;
		// Fruit goes into InteractiveObjects as InteractableLearningRuntimeObject instances, which
		// carry words. The list has nine entries: seven fruits with one word each and two with
		// several. An object that is only declared and placed in Global does not appear in this
		// list, so a new fruit needs a line here too.
		InteractiveObjects.Add(Global.InteractableObjectFruits2Random);
		InteractiveObjects.Add(Global.InteractableObjectFruitsOlive);
		InteractiveObjects.Add(Global.InteractableObjectFruits1Random);
		InteractiveObjects.Add(Global.InteractableObjectFruitsLemon);
		InteractiveObjects.Add(Global.InteractableObjectFruitsBanana);
		InteractiveObjects.Add(Global.InteractableObjectFruitsOrange);
		InteractiveObjects.Add(Global.InteractableObjectFruitsApple);
		InteractiveObjects.Add(Global.InteractableObjectFruitsPear);
		InteractiveObjects.Add(Global.InteractableObjectFruitsOrange1);
	}
	
	/// <summary>
	/// One member for each door in Global. The constructor turns the names into mapping keys, so a
	/// third door needs a member here as well as an entry in TriggerMapping.
	/// </summary>
	public enum Triggers
	{
		DoorToWorld,
		DoorToGarden,
	}
	
	public enum FMODEvents
	{
		SfxFireplace,
		SfxKitchenAmbience,
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_MonsterKitchenActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_StorybookActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject CameraPath = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraPath_CameraA = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraPath_CameraB = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ChefPositionGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos1Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos10Talk = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos11Sleep = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos2Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos3Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos4Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos5Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos6Cook = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos7Table = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos8Table = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefPositionGroup_Pos9Talk = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot ChefHotspot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera ChefHotspot_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefHotspot_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ChefHotspot_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdGroup CrowdGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdSpot CrowdGroup_CrowdSpot1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdSpot CrowdGroup_CrowdSpot2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorToGarden = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoorToGardenObj = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorToWorld = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoorToWorldObj = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoyoulikeDan = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoyoulikeJill = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoyoulikeSam = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoyoulikeTom = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup DoYouLikeComQuest = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoYouLikeComQuest_DanPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoYouLikeComQuest_JillPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoYouLikeComQuest_SamPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoYouLikeComQuest_TomPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsApple = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsBanana = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsLemon = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsOlive = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsOrange = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsOrange1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruitsPear = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruits1Random = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectFruits2Random = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_SfxFireplace = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_SfxKitchenAmbience = new();
		
		static Global()
		{
			// Scene and group are given as literals, so they must be edited by hand if the scene
			// or this class is renamed.
			var places = global::Client.Areas.AreaPlaces.Of("Kitchen", "Global");
			places.Put(ActivityLaunchers, nameof(ActivityLaunchers));
			// The storybook launcher comes first here, although the monster kitchen launcher is
			// declared and placed first. Code that picks by index gets the storybook at 0 and the
			// battle at 1.
			ActivityLaunchers.Objects = [ActivityLaunchers_StorybookActivityLauncher, ActivityLaunchers_MonsterKitchenActivityLauncher];
			places.Put(ActivityLaunchers_MonsterKitchenActivityLauncher, nameof(ActivityLaunchers_MonsterKitchenActivityLauncher));
			ActivityLaunchers_MonsterKitchenActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Battle;
			ActivityLaunchers_MonsterKitchenActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.MonsterKitchenLauncher;
			// Set together with the variation on the next line, which selects the Monster_Kitchen
			// area for this battle. Keep the two assignments together when copying or changing
			// this launcher.
			ActivityLaunchers_MonsterKitchenActivityLauncher.ActivityVariationSpecified = true;
			ActivityLaunchers_MonsterKitchenActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.Monster_Kitchen;
			places.Put(ActivityLaunchers_StorybookActivityLauncher, nameof(ActivityLaunchers_StorybookActivityLauncher));
			ActivityLaunchers_StorybookActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Storybook2;
			ActivityLaunchers_StorybookActivityLauncher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_StorybookActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.StorybookActivityLauncher;
			// Selects the content for the storybook, since the activity type alone does not say
			// which book to open. A second storybook launcher would differ mainly in this name.
			ActivityLaunchers_StorybookActivityLauncher.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.G2;
			ActivityLaunchers_StorybookActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(CameraPath, nameof(CameraPath));
			places.Put(CameraPath_CameraA, nameof(CameraPath_CameraA));
			CameraPath_CameraA.FollowDistance = 15f;
			CameraPath_CameraA.Fov = 60f;
			CameraPath_CameraA.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraPath_CameraB, nameof(CameraPath_CameraB));
			CameraPath_CameraB.FollowDistance = 15f;
			CameraPath_CameraB.Fov = 60f;
			CameraPath_CameraB.ClippingPlanes = new(0.3f, 1000f);
			places.Put(ChefPositionGroup, nameof(ChefPositionGroup));
			// Ordered by number, while the fields are declared and placed in text order: 1, 10,
			// 11, 2 and so on. The index is the number minus one, so index 9 is Pos10Talk and
			// index 10 is Pos11Sleep. Indexes 0 to 5 are cooking spots, 6 and 7 table spots, 8 and
			// 9 talking spots. Inserting an entry in the middle shifts every later index.
			ChefPositionGroup.Objects = [ChefPositionGroup_Pos1Cook, ChefPositionGroup_Pos2Cook, ChefPositionGroup_Pos3Cook, ChefPositionGroup_Pos4Cook, ChefPositionGroup_Pos5Cook, ChefPositionGroup_Pos6Cook, ChefPositionGroup_Pos7Table, ChefPositionGroup_Pos8Table, ChefPositionGroup_Pos9Talk, ChefPositionGroup_Pos10Talk, ChefPositionGroup_Pos11Sleep];
			places.Put(ChefPositionGroup_Pos1Cook, nameof(ChefPositionGroup_Pos1Cook));
			places.Put(ChefPositionGroup_Pos10Talk, nameof(ChefPositionGroup_Pos10Talk));
			places.Put(ChefPositionGroup_Pos11Sleep, nameof(ChefPositionGroup_Pos11Sleep));
			places.Put(ChefPositionGroup_Pos2Cook, nameof(ChefPositionGroup_Pos2Cook));
			places.Put(ChefPositionGroup_Pos3Cook, nameof(ChefPositionGroup_Pos3Cook));
			places.Put(ChefPositionGroup_Pos4Cook, nameof(ChefPositionGroup_Pos4Cook));
			places.Put(ChefPositionGroup_Pos5Cook, nameof(ChefPositionGroup_Pos5Cook));
			places.Put(ChefPositionGroup_Pos6Cook, nameof(ChefPositionGroup_Pos6Cook));
			places.Put(ChefPositionGroup_Pos7Table, nameof(ChefPositionGroup_Pos7Table));
			places.Put(ChefPositionGroup_Pos8Table, nameof(ChefPositionGroup_Pos8Table));
			places.Put(ChefPositionGroup_Pos9Talk, nameof(ChefPositionGroup_Pos9Talk));
			places.Put(ChefHotspot, nameof(ChefHotspot));
			// Gives the hotspot its camera and both standing positions, so code that holds only
			// ChefHotspot can stage the conversation. The three objects are placed further down
			// but already exist here.
			ChefHotspot.Camera = ChefHotspot_Camera;
			ChefHotspot.PlayerPosition = ChefHotspot_Player;
			ChefHotspot.NpcPosition = ChefHotspot_Npc;
			ChefHotspot.Area = global::Client.Areas.AreaNames.Kitchen;
			places.Put(ChefHotspot_Camera, nameof(ChefHotspot_Camera));
			ChefHotspot_Camera.FollowDistance = 15f;
			ChefHotspot_Camera.Fov = 60f;
			ChefHotspot_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(ChefHotspot_Npc, nameof(ChefHotspot_Npc));
			places.Put(ChefHotspot_Player, nameof(ChefHotspot_Player));
			places.Put(CrowdGroup, nameof(CrowdGroup));
			// Two separate counts, one for characters that move between places and one for those
			// that do not, which makes four in total if both are filled. They are set
			// independently of the number of spots, which also happens to be two.
			CrowdGroup.TraversalNPC = 2;
			CrowdGroup.NonTraversalNPC = 2;
			CrowdGroup.Spots = [CrowdGroup_CrowdSpot1, CrowdGroup_CrowdSpot2];
			places.Put(CrowdGroup_CrowdSpot1, nameof(CrowdGroup_CrowdSpot1));
			// The spots allow different things: this one permits talking, and the second permits
			// hackysack and yoyo. Flags not mentioned keep their defaults, so a new spot needs its
			// own flags set explicitly.
			CrowdGroup_CrowdSpot1.AllowTalking = true;
			places.Put(CrowdGroup_CrowdSpot2, nameof(CrowdGroup_CrowdSpot2));
			CrowdGroup_CrowdSpot2.AllowHackysack = true;
			CrowdGroup_CrowdSpot2.AllowYoyo = true;
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.FollowDistance = 15f;
			DefaultCamera.Fov = 60f;
			// Path mode is paired with the two cameras assigned below, which are the ends named
			// CameraPath_CameraA and CameraPath_CameraB. Changing the mode alone would leave those
			// links in place, and changing an end camera alters what this camera works with.
			DefaultCamera.Mode = global::Tech.Engine.CameraMode.Path;
			DefaultCamera.CameraA = CameraPath_CameraA;
			DefaultCamera.CameraB = CameraPath_CameraB;
			DefaultCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(DoorToGarden, nameof(DoorToGarden));
			DoorToGarden.Area = global::Client.Areas.AreaNames.Kitchen;
			// The target is World, not a separate garden area, and DoorToWorld below has the same
			// target. Only the trigger name tells the two exits apart: this door leads to
			// "DoorwayToKitchenButtery" and the other to "DoorwayToKitchen". Swapping the names
			// would send the player out at the wrong place.
			DoorToGarden.TargetArea = global::Client.Areas.AreaNames.World;
			DoorToGarden.TargetTriggerName = "DoorwayToKitchenButtery";
			DoorToGarden.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			DoorToGarden.FadeColor = new(0f, 0f, 0f, 1f);
			DoorToGarden.FadeDuration = 2f;
			DoorToGarden.DoorType = global::Client.Areas.DoorType.GenericDoor;
			// Links the trigger to the separate object for the door itself. Each door has its own
			// such object, so a copied door block must point to its own one or both triggers will
			// share a door.
			DoorToGarden.DoorTransform = DoorToGardenObj;
			places.Put(DoorToGardenObj, nameof(DoorToGardenObj));
			places.Put(DoorToWorld, nameof(DoorToWorld));
			DoorToWorld.Area = global::Client.Areas.AreaNames.Kitchen;
			DoorToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// Must match a trigger name in World exactly. It is the beginning of the other door's
			// target name, so a search by prefix would find both; compare the whole string.
			DoorToWorld.TargetTriggerName = "DoorwayToKitchen";
			DoorToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			DoorToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DoorToWorld.FadeDuration = 2f;
			DoorToWorld.DoorType = global::Client.Areas.DoorType.GenericDoor;
			DoorToWorld.DoorTransform = DoorToWorldObj;
			places.Put(DoorToWorldObj, nameof(DoorToWorldObj));
			places.Put(DoyoulikeDan, nameof(DoyoulikeDan));
			places.Put(DoyoulikeJill, nameof(DoyoulikeJill));
			places.Put(DoyoulikeSam, nameof(DoyoulikeSam));
			places.Put(DoyoulikeTom, nameof(DoyoulikeTom));
			places.Put(DoYouLikeComQuest, nameof(DoYouLikeComQuest));
			places.Put(DoYouLikeComQuest_DanPosition, nameof(DoYouLikeComQuest_DanPosition));
			places.Put(DoYouLikeComQuest_JillPosition, nameof(DoYouLikeComQuest_JillPosition));
			places.Put(DoYouLikeComQuest_SamPosition, nameof(DoYouLikeComQuest_SamPosition));
			places.Put(DoYouLikeComQuest_TomPosition, nameof(DoYouLikeComQuest_TomPosition));
			places.Put(InteractableObjectFruitsApple, nameof(InteractableObjectFruitsApple));
			// A list with a single entry, so this object can stand only for an apple. The type is
			// the same as for the objects with several words; only the length of the list differs.
			InteractableObjectFruitsApple.Words = ["Apple"];
			places.Put(InteractableObjectFruitsBanana, nameof(InteractableObjectFruitsBanana));
			InteractableObjectFruitsBanana.Words = ["Banana"];
			places.Put(InteractableObjectFruitsLemon, nameof(InteractableObjectFruitsLemon));
			InteractableObjectFruitsLemon.Words = ["Lemon"];
			places.Put(InteractableObjectFruitsOlive, nameof(InteractableObjectFruitsOlive));
			InteractableObjectFruitsOlive.Words = ["Olive"];
			places.Put(InteractableObjectFruitsOrange, nameof(InteractableObjectFruitsOrange));
			InteractableObjectFruitsOrange.Words = ["Orange"];
			places.Put(InteractableObjectFruitsOrange1, nameof(InteractableObjectFruitsOrange1));
			// The same word as InteractableObjectFruitsOrange, because the kitchen has two orange
			// objects. A lookup by word can therefore find more than one object, so use the field
			// when a particular orange is meant.
			InteractableObjectFruitsOrange1.Words = ["Orange"];
			places.Put(InteractableObjectFruitsPear, nameof(InteractableObjectFruitsPear));
			InteractableObjectFruitsPear.Words = ["Pear"];
			places.Put(InteractableObjectFruits1Random, nameof(InteractableObjectFruits1Random));
			// Holds the six distinct words used by the seven single-word fruits above; orange
			// counts once although two objects carry it. The lists are not linked, so a new fruit
			// word has to be added here by hand if this object should offer it too.
			InteractableObjectFruits1Random.Words = ["Apple", "Banana", "Lemon", "Olive", "Orange", "Pear"];
			places.Put(InteractableObjectFruits2Random, nameof(InteractableObjectFruits2Random));
			// Repeats the list of InteractableObjectFruits1Random word for word. Edit both if the
			// two objects are meant to keep offering the same choices.
			InteractableObjectFruits2Random.Words = ["Apple", "Banana", "Lemon", "Olive", "Orange", "Pear"];
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_SfxFireplace, nameof(SceneAudio_SfxFireplace));
			SceneAudio_SfxFireplace.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.sfx_FireplaceLoop;
			// Asks for the loop to fade rather than cut off when it is stopped. The kitchen
			// ambience below has the same setting, so neither background sound ends abruptly.
			SceneAudio_SfxFireplace.FadeOutWhenStopping = true;
			places.Put(SceneAudio_SfxKitchenAmbience, nameof(SceneAudio_SfxKitchenAmbience));
			SceneAudio_SfxKitchenAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.sfx_Kitchen_Ambience;
			SceneAudio_SfxKitchenAmbience.FadeOutWhenStopping = true;
		}
	}
}
