///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.FishingHoleAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the lake area to the area system and holds the objects that the FishingHole class
/// reads directly, such as its cameras, crowd group and launchers. Global and Interactives each
/// create their objects in field initialisers; their static constructors then pass them to
/// AreaPlaces by name and add settings and cross-references. The instance constructor registers
/// triggers, sounds and interactive objects from both. Setup happens at the first access to each
/// nested class, whether that comes from this constructor or from FishingHole, and the objects are
/// shared by all users from then on.
/// </summary>
public sealed class FishingHoleAreaData : global::Client.Physicals.WorldData.AreaData
{
	public FishingHoleAreaData()
	{
		// Links the data to the Area class that uses it. FishingHole does not go through an
		// instance of this class but reads the static members of Global.
		ClassType = typeof(global::Client.Areas.FishingHole);
		SceneName = "FishingHole";
		// The first read of Global completes its whole static constructor, so both camera triggers
		// already know their front and back cameras when they are mapped. Keys are the names of
		// the enum members, here equal to the field names.
		TriggerMapping[nameof(Triggers.HillCameraTrigger)] = Global.HillCameraTrigger;
		TriggerMapping[nameof(Triggers.MainCameraTrigger)] = Global.MainCameraTrigger;
		TriggerMapping[nameof(Triggers.Entrance)] = Global.Entrance;
		// The key is "BGM", without the SceneAudio prefix of the field. SceneAudio_Ambiance has no
		// entry because it holds only an event key and is not an event instance like these two.
		FMODEventMapping[nameof(FMODEvents.BGM)] = Global.SceneAudio_BGM;
		FMODEventMapping[nameof(FMODEvents.Waterfall)] = Global.SceneAudio_Waterfall;
		// The word objects go into InteractiveObjects, and the campfire and tent into
		// NewInteractiveObjects. They are of different types, InteractableLearningRuntimeObject
		// and NewInteractiveRuntimeObject.
		InteractiveObjects.Add(Global.InteractableObjectCatDog);
		InteractiveObjects.Add(Global.InteractableObjectDuck);
		NewInteractiveObjects.Add(Interactives.CampfireMarshmallow);
		NewInteractiveObjects.Add(Interactives.Tent);
	}
	
	/// <summary>
	/// Each member needs its own line in the constructor to be mapped. TeacherHotspot is not listed
	/// here; FishingHole reaches it through Global.
	/// </summary>
	public enum Triggers
	{
		HillCameraTrigger,
		MainCameraTrigger,
		Entrance,
	}
	
	public enum FMODEvents
	{
		BGM,
		Waterfall,
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_FishingWorldLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_MonsterLakeLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_NurseryRhymeDucksLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_SnowFishingActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdGroup CrowdGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdSpot CrowdGroup_CrowdSpot2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdSpot CrowdGroup_CrowdSpot3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCrowdSpot CrowdGroup_CrowdSpot4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay Entrance = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera HillCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerCameraThreshold HillCameraTrigger = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectCatDog = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectDuck = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera MainCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerCameraThreshold MainCameraTrigger = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup NPCFishingSpots = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject NPCFishingSpots_Fishing1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject NPCFishingSpots_Fishing2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup OtterPositionGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject OtterPositionGroup_OtterPos1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject OtterPositionGroup_OtterPos2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera PathCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey SceneAudio_Ambiance = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_BGM = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Waterfall = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot TeacherHotspot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera TeacherHotspot_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject TeacherHotspot_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject TeacherHotspot_Player = new();
		
		/// <summary>
		/// Runs once, before the first access to a member of Global returns. The order of the
		/// blocks is free where they only refer to each other, since all objects exist by now, but
		/// a block that reads a position must first call Put for that object.
		/// </summary>
		static Global()
		{
			// Area, group and field name together select a place, so renaming a field also changes
			// the name passed to Put. FishingHole compares the resulting positions to choose a
			// camera, so a changed place can change the view on arrival.
			var places = global::Client.Areas.AreaPlaces.Of("FishingHole", "Global");
			places.Put(ActivityLaunchers, nameof(ActivityLaunchers));
			// This order differs from that of the fields: snow fishing, lake fishing, monster
			// lake, ducks. FishingHole hands out this group as its ActivityLauncherGroup.
			ActivityLaunchers.Objects = [ActivityLaunchers_SnowFishingActivityLauncher, ActivityLaunchers_FishingWorldLauncher, ActivityLaunchers_MonsterLakeLauncher, ActivityLaunchers_NurseryRhymeDucksLauncher];
			places.Put(ActivityLaunchers_FishingWorldLauncher, nameof(ActivityLaunchers_FishingWorldLauncher));
			ActivityLaunchers_FishingWorldLauncher.ActivityType = global::Client.Learning.EngineActivityType.Fishing;
			ActivityLaunchers_FishingWorldLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.FishingWorldLauncher;
			// Two launchers start the same activity type, Fishing, and differ in their variation:
			// this one names FishingHole_World and the snow launcher FishingHole_IceLake. Both set
			// the flag along with the value.
			ActivityLaunchers_FishingWorldLauncher.ActivityVariationSpecified = true;
			ActivityLaunchers_FishingWorldLauncher.ActivityVariation = global::Client.Areas.AreaNames.FishingHole_World;
			places.Put(ActivityLaunchers_MonsterLakeLauncher, nameof(ActivityLaunchers_MonsterLakeLauncher));
			ActivityLaunchers_MonsterLakeLauncher.ActivityType = global::Client.Learning.EngineActivityType.Battle;
			ActivityLaunchers_MonsterLakeLauncher.UseInteractionPoint = true;
			// Read after Put so that it takes the place of the launcher. This is the only launcher
			// here with an interaction point, and it has a director reference where the others
			// name an asset to represent them.
			ActivityLaunchers_MonsterLakeLauncher.InteractionPoint = ActivityLaunchers_MonsterLakeLauncher.Position;
			ActivityLaunchers_MonsterLakeLauncher.PlayableDirectorReference = new("8be50fb3-54d7-5bc0-b33e-03ca51dfb302");
			ActivityLaunchers_MonsterLakeLauncher.ActivityVariationSpecified = true;
			ActivityLaunchers_MonsterLakeLauncher.ActivityVariation = global::Client.Areas.AreaNames.Monster_Lake;
			places.Put(ActivityLaunchers_NurseryRhymeDucksLauncher, nameof(ActivityLaunchers_NurseryRhymeDucksLauncher));
			ActivityLaunchers_NurseryRhymeDucksLauncher.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			ActivityLaunchers_NurseryRhymeDucksLauncher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_NurseryRhymeDucksLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NR5ducksLauncher;
			// The rhyme is chosen by the data source and not by the variation: the next line names
			// World, but the flag that marks a variation as specified is not set here.
			ActivityLaunchers_NurseryRhymeDucksLauncher.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.FiveLittleDucks;
			ActivityLaunchers_NurseryRhymeDucksLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(ActivityLaunchers_SnowFishingActivityLauncher, nameof(ActivityLaunchers_SnowFishingActivityLauncher));
			ActivityLaunchers_SnowFishingActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Fishing;
			ActivityLaunchers_SnowFishingActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.FishingIceLakeLauncher;
			ActivityLaunchers_SnowFishingActivityLauncher.ActivityVariationSpecified = true;
			ActivityLaunchers_SnowFishingActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.FishingHole_IceLake;
			places.Put(CrowdGroup, nameof(CrowdGroup));
			// The numbers of moving and standing characters are set apart from the spots below, so
			// adding a spot does not raise them.
			CrowdGroup.TraversalNPC = 2;
			CrowdGroup.NonTraversalNPC = 2;
			// Spot 4 comes first. A spot must be in this list to belong to the group; its name
			// alone does not add it.
			CrowdGroup.Spots = [CrowdGroup_CrowdSpot4, CrowdGroup_CrowdSpot2, CrowdGroup_CrowdSpot3];
			places.Put(CrowdGroup_CrowdSpot2, nameof(CrowdGroup_CrowdSpot2));
			CrowdGroup_CrowdSpot2.AllowHackysack = true;
			CrowdGroup_CrowdSpot2.AllowYoyo = true;
			CrowdGroup_CrowdSpot2.AllowTalking = true;
			places.Put(CrowdGroup_CrowdSpot3, nameof(CrowdGroup_CrowdSpot3));
			CrowdGroup_CrowdSpot3.AllowHackysack = true;
			CrowdGroup_CrowdSpot3.AllowYoyo = true;
			places.Put(CrowdGroup_CrowdSpot4, nameof(CrowdGroup_CrowdSpot4));
			// The spots differ in what they allow: this one permits only the picnic, spot 3
			// hackysack and yoyo, and spot 2 those two and talking.
			CrowdGroup_CrowdSpot4.AllowPicnic = true;
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.FollowDistance = 15f;
			DefaultCamera.Fov = 40f;
			// The only camera in this class with an explicit mode. The DefaultCamera property of
			// FishingHole does not return this object but picks the main, hill or path camera by
			// spawn point.
			DefaultCamera.Mode = global::Tech.Engine.CameraMode.Pivot;
			DefaultCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Entrance, nameof(Entrance));
			Entrance.Area = global::Client.Areas.AreaNames.FishingHole;
			Entrance.TargetArea = global::Client.Areas.AreaNames.World;
			// Matched by text with a trigger in the World area, so a rename over there must be
			// repeated here by hand.
			Entrance.TargetTriggerName = "DoorwayToFishing";
			Entrance.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			Entrance.FadeColor = new(0f, 0f, 0f, 1f);
			Entrance.FadeDuration = 2f;
			places.Put(HillCamera, nameof(HillCamera));
			HillCamera.FollowDistance = 15f;
			HillCamera.Fov = 30f;
			HillCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(HillCameraTrigger, nameof(HillCameraTrigger));
			HillCameraTrigger.Area = global::Client.Areas.AreaNames.FishingHole;
			// The hill lies on the side of greater X: FishingHole.GetClosestCamera returns
			// HillCamera when the spawn point's X exceeds that of this trigger. Swapping front and
			// back here would contradict that choice.
			HillCameraTrigger.FrontCamera = HillCamera;
			HillCameraTrigger.BackCamera = MainCamera;
			HillCameraTrigger.TransitionTime = 1.5f;
			places.Put(InteractableObjectCatDog, nameof(InteractableObjectCatDog));
			InteractableObjectCatDog.Words = ["Cat", "Dog"];
			places.Put(InteractableObjectDuck, nameof(InteractableObjectDuck));
			InteractableObjectDuck.Words = ["Duck"];
			places.Put(MainCamera, nameof(MainCamera));
			MainCamera.FollowDistance = 15f;
			MainCamera.Fov = 40f;
			MainCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(MainCameraTrigger, nameof(MainCameraTrigger));
			MainCameraTrigger.Area = global::Client.Areas.AreaNames.FishingHole;
			// Together the two triggers form a chain along X: path camera, main camera, hill
			// camera. A player who spawns below this trigger's X gets PathCamera. Between the
			// triggers, GetClosestCamera compares the distances to Entrance and TeacherHotspot,
			// and PathCamera also wins a tie.
			MainCameraTrigger.FrontCamera = MainCamera;
			MainCameraTrigger.BackCamera = PathCamera;
			MainCameraTrigger.TransitionTime = 1.5f;
			places.Put(NPCFishingSpots, nameof(NPCFishingSpots));
			NPCFishingSpots.Objects = [NPCFishingSpots_Fishing1, NPCFishingSpots_Fishing2];
			places.Put(NPCFishingSpots_Fishing1, nameof(NPCFishingSpots_Fishing1));
			places.Put(NPCFishingSpots_Fishing2, nameof(NPCFishingSpots_Fishing2));
			places.Put(OtterPositionGroup, nameof(OtterPositionGroup));
			// The first otter position is the teacher's own place, the same object that
			// TeacherHotspot uses below. Moving it therefore moves both. It has not been passed to
			// Put yet at this point, but the list holds the object and so sees its later place.
			OtterPositionGroup.Objects = [TeacherHotspot_Npc, OtterPositionGroup_OtterPos1, OtterPositionGroup_OtterPos2];
			places.Put(OtterPositionGroup_OtterPos1, nameof(OtterPositionGroup_OtterPos1));
			places.Put(OtterPositionGroup_OtterPos2, nameof(OtterPositionGroup_OtterPos2));
			places.Put(PathCamera, nameof(PathCamera));
			PathCamera.FollowDistance = 15f;
			PathCamera.Fov = 30f;
			PathCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_Ambiance, nameof(SceneAudio_Ambiance));
			// Only the key is stored here. There is no FadeOutWhenStopping to set, as there is for
			// the two event instances that follow.
			SceneAudio_Ambiance.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.Forest_Woodland_Loop_2a;
			places.Put(SceneAudio_BGM, nameof(SceneAudio_BGM));
			SceneAudio_BGM.FMODEventKey = global::Client.FMOD.Banks.World.bgm.World.bgm_World_Exploration;
			SceneAudio_BGM.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Waterfall, nameof(SceneAudio_Waterfall));
			SceneAudio_Waterfall.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.Waterfall;
			SceneAudio_Waterfall.FadeOutWhenStopping = true;
			places.Put(TeacherHotspot, nameof(TeacherHotspot));
			// Joins the three separately placed parts of the conversation: camera, player and
			// teacher. The hotspot's own position matters too, since GetClosestCamera measures the
			// distance to it.
			TeacherHotspot.Camera = TeacherHotspot_Camera;
			TeacherHotspot.PlayerPosition = TeacherHotspot_Player;
			TeacherHotspot.NpcPosition = TeacherHotspot_Npc;
			TeacherHotspot.Area = global::Client.Areas.AreaNames.FishingHole;
			places.Put(TeacherHotspot_Camera, nameof(TeacherHotspot_Camera));
			TeacherHotspot_Camera.FollowDistance = 15f;
			TeacherHotspot_Camera.Fov = 50f;
			TeacherHotspot_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(TeacherHotspot_Npc, nameof(TeacherHotspot_Npc));
			places.Put(TeacherHotspot_Player, nameof(TeacherHotspot_Player));
		}
	}
	
	public static class Interactives
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject CampfireMarshmallow = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CampfireMarshmallow_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Tent = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Tent_InteractedCamera = new();
		
		/// <summary>
		/// Runs at the first access to this class, which the constructor of the area data makes
		/// when it registers the campfire.
		/// </summary>
		static Interactives()
		{
			var places = global::Client.Areas.AreaPlaces.Of("FishingHole", "Interactives");
			places.Put(CampfireMarshmallow, nameof(CampfireMarshmallow));
			CampfireMarshmallow.Name = "CampfireMarshmallow";
			CampfireMarshmallow.CustomNameTag = "";
			CampfireMarshmallow.PropTypes = [global::Client.Assets.World.Physicals.Interactives.Marshmallow];
			CampfireMarshmallow.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			// The camera gets its place and lens settings only below; the reference is enough here
			// because its object already exists.
			CampfireMarshmallow.InteractedCamera = CampfireMarshmallow_InteractedCamera;
			CampfireMarshmallow.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			// Set together with a looping animation, so the marshmallow has a lifetime of its own.
			// The tent loops as well but has no prop.
			CampfireMarshmallow.PropLifetime = 4f;
			CampfireMarshmallow.UsesLoopingAnimation = true;
			// Taken from the campfire after Put, so the interaction point equals its position.
			// Moved above Put, this line would read the position too early.
			CampfireMarshmallow.InteractionPoint = CampfireMarshmallow.Position;
			CampfireMarshmallow.InteractionPointRotation = CampfireMarshmallow.Rotation;
			CampfireMarshmallow.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.MarshmallowEnter;
			CampfireMarshmallow.SceneObjRef = new("5165ee0c-c488-5c60-9607-15bb44606c8b");
			places.Put(CampfireMarshmallow_InteractedCamera, nameof(CampfireMarshmallow_InteractedCamera));
			CampfireMarshmallow_InteractedCamera.FollowDistance = 15f;
			CampfireMarshmallow_InteractedCamera.Fov = 30f;
			CampfireMarshmallow_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Tent, nameof(Tent));
			Tent.Name = "Tent";
			Tent.CustomNameTag = "";
			// The tent names no prop types, and the empty list of bones matches that.
			Tent.PropBones = [];
			Tent.InteractedCamera = Tent_InteractedCamera;
			Tent.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			Tent.UsesLoopingAnimation = true;
			// As with the campfire, the interaction point is the tent's own position and not a
			// separate place in the scene.
			Tent.InteractionPoint = Tent.Position;
			Tent.InteractionPointRotation = Tent.Rotation;
			Tent.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.TentEnter;
			Tent.SceneObjRef = new("7fb442bc-39a7-519e-aadb-addaacc56357");
			places.Put(Tent_InteractedCamera, nameof(Tent_InteractedCamera));
			// The close-up cameras of tent and campfire share the same distance, field of view and
			// clipping planes, so they differ only in their places.
			Tent_InteractedCamera.FollowDistance = 15f;
			Tent_InteractedCamera.Fov = 30f;
			Tent_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
}
