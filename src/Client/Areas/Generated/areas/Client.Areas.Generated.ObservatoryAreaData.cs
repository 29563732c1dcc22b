///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.ObservatoryAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the Observatory area: its class, scene name, doorway, ambient sounds, clickable
/// objects and the places used by its activities. The instance constructor reads from Global and
/// Interactives, so the static setup of those two groups finishes before their objects enter the
/// mappings and lists. ActivityLaunchers, FireworkActivity and LetterFormationActivity are not read
/// there and are set up on first use. Each group registers its objects with AreaPlaces under the
/// scene name and its own name, then sets properties. The objects are static, so a second instance
/// would list the very same ones.
/// </summary>
public sealed class ObservatoryAreaData : global::Client.Physicals.WorldData.AreaData
{
	public ObservatoryAreaData()
	{
		ClassType = typeof(global::Client.Areas.Observatory);
		SceneName = "Observatory";
		// This is the first read of Global in the constructor. Its whole static setup, including
		// the sounds and bats used further down, completes before the doorway is assigned.
		TriggerMapping[nameof(Triggers.DoorwayObservatoryToWorld)] = Global.DoorwayObservatoryToWorld;
		// Each sound is keyed by the text of its enum member, here "ShorelineTransmitter", while
		// the field carries the extra prefix SceneAudio_. Adding a sound therefore takes an enum
		// member, a field with its setup in Global, and a mapping line here.
		FMODEventMapping[nameof(FMODEvents.ShorelineTransmitter)] = Global.SceneAudio_ShorelineTransmitter;
		FMODEventMapping[nameof(FMODEvents.ObservatoryFountain)] = Global.SceneAudio_ObservatoryFountain;
		FMODEventMapping[nameof(FMODEvents.ObservatoryAmbience)] = Global.SceneAudio_ObservatoryAmbience;
		FMODEventMapping[nameof(FMODEvents.ShorelineReceiver)] = Global.SceneAudio_ShorelineReceiver;
		FMODEventMapping[nameof(FMODEvents.ShorelineReceiverBridge)] = Global.SceneAudio_ShorelineReceiverBridge;
		FMODEventMapping[nameof(FMODEvents.ShorelineReceiverPath)] = Global.SceneAudio_ShorelineReceiverPath;
		// Bat2 is added before Bat1, so position in the list does not follow the number in the
		// name.
		InteractiveObjects.Add(Global.InteractableObjectBat2);
		InteractiveObjects.Add(Global.InteractableObjectBat1);
		// The first read of Interactives runs its static constructor, so the entries added here
		// already have their interaction point and animation. They go to a different list from the
		// two bats above, whose type is also different. The companion cameras are not added; they
		// are reached through InteractedCamera.
		NewInteractiveObjects.Add(Interactives.Door);
		NewInteractiveObjects.Add(Interactives.Bench1);
		NewInteractiveObjects.Add(Interactives.Sandcastle);
		NewInteractiveObjects.Add(Interactives.Kite);
		NewInteractiveObjects.Add(Interactives.Bench2);
		NewInteractiveObjects.Add(Interactives.Campfire);
	}
	
	public enum Triggers
	{
		DoorwayObservatoryToWorld,
	}
	
	/// <summary>
	/// Members are in the same order as the mapping lines in the constructor, but the link is made
	/// by name, not by position. Values run from 0 for ShorelineTransmitter to 5 for
	/// ShorelineReceiverPath.
	/// </summary>
	public enum FMODEvents
	{
		ShorelineTransmitter,
		ObservatoryFountain,
		ObservatoryAmbience,
		ShorelineReceiver,
		ShorelineReceiverBridge,
		ShorelineReceiverPath,
	}
	
	/// <summary>
	/// Launchers are split by name into NormalLaunchers and TimelineLaunchers, and a separate group
	/// object gathers both kinds. NormalLaunchers and TimelineLaunchers are plain objects with no
	/// member list, so to walk all launchers use ActivityLauncherGroup.
	/// </summary>
	public static class ActivityLaunchers
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLauncherGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject NormalLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher NormalLaunchers_FireworkActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher NormalLaunchers_MushroomBeachLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher NormalLaunchers_NurseryRhyme12345Launcher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher NormalLaunchers_NurseryRhymeStarLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject TimelineLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher TimelineLaunchers_MonsterCloudsActivityLauncher = new();
		
		/// <summary>
		/// Runs when a field of this class is first read, which the area data's constructor does
		/// not do. Until then none of these launchers is registered or configured.
		/// </summary>
		static ActivityLaunchers()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Observatory", "ActivityLaunchers");
			places.Put(ActivityLauncherGroup, nameof(ActivityLauncherGroup));
			// Holds all five launchers, four normal and one timeline, in an order of its own:
			// MushroomBeach is at index 0, Firework at 1, the star rhyme at 2, the 12345 rhyme at
			// 3 and MonsterClouds at 4. A new launcher field does not join the group unless it is
			// added here. The launchers are configured further down, but the group sees that
			// because it holds the same instances.
			ActivityLauncherGroup.Objects = [NormalLaunchers_MushroomBeachLauncher, NormalLaunchers_FireworkActivityLauncher, NormalLaunchers_NurseryRhymeStarLauncher, NormalLaunchers_NurseryRhyme12345Launcher, TimelineLaunchers_MonsterCloudsActivityLauncher];
			places.Put(NormalLaunchers, nameof(NormalLaunchers));
			places.Put(NormalLaunchers_FireworkActivityLauncher, nameof(NormalLaunchers_FireworkActivityLauncher));
			NormalLaunchers_FireworkActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Firework;
			NormalLaunchers_FireworkActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.FireworksLauncher;
			NormalLaunchers_FireworkActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(NormalLaunchers_MushroomBeachLauncher, nameof(NormalLaunchers_MushroomBeachLauncher));
			NormalLaunchers_MushroomBeachLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.MushroomBeachLauncher;
			// The flag is set on the two launchers whose variation is an area other than World:
			// this one and MonsterClouds. The launchers that use World leave it at its default.
			NormalLaunchers_MushroomBeachLauncher.ActivityVariationSpecified = true;
			NormalLaunchers_MushroomBeachLauncher.ActivityVariation = global::Client.Areas.AreaNames.Mushroom_Beach;
			places.Put(NormalLaunchers_NurseryRhyme12345Launcher, nameof(NormalLaunchers_NurseryRhyme12345Launcher));
			// Both nursery rhyme launchers have this activity type and the Static launcher type,
			// so the type alone does not tell them apart. They differ in their asset key, and the
			// star launcher also names a data source.
			NormalLaunchers_NurseryRhyme12345Launcher.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			NormalLaunchers_NurseryRhyme12345Launcher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			NormalLaunchers_NurseryRhyme12345Launcher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NR12345Launcher;
			NormalLaunchers_NurseryRhyme12345Launcher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(NormalLaunchers_NurseryRhymeStarLauncher, nameof(NormalLaunchers_NurseryRhymeStarLauncher));
			NormalLaunchers_NurseryRhymeStarLauncher.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			NormalLaunchers_NurseryRhymeStarLauncher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			NormalLaunchers_NurseryRhymeStarLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NRStarLauncher;
			// Among these launchers, this is the only one that names its data source; the name
			// comes from the mapper's constants, so a rename there is caught by the compiler.
			NormalLaunchers_NurseryRhymeStarLauncher.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.TwinkleTwinkleLittleStar;
			NormalLaunchers_NurseryRhymeStarLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(TimelineLaunchers, nameof(TimelineLaunchers));
			places.Put(TimelineLaunchers_MonsterCloudsActivityLauncher, nameof(TimelineLaunchers_MonsterCloudsActivityLauncher));
			TimelineLaunchers_MonsterCloudsActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Battle;
			// Set only on this launcher; the four normal ones keep the default.
			TimelineLaunchers_MonsterCloudsActivityLauncher.UseInteractionPoint = true;
			// Refers to a director by an id held as text. The compiler cannot check it, so the id
			// must be kept in step with the object it identifies.
			TimelineLaunchers_MonsterCloudsActivityLauncher.PlayableDirectorReference = new("039499d0-cd89-5c80-bc5b-5a926472cb88");
			TimelineLaunchers_MonsterCloudsActivityLauncher.ActivityVariationSpecified = true;
			TimelineLaunchers_MonsterCloudsActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.Monster_Clouds;
		}
	}
	
	/// <summary>
	/// Places for the firework activity: three cameras, a crowd, the rockets and single positions.
	/// The constructor of the area data does not touch this class, so starting the activity or any
	/// other first read of a field is what sets it up.
	/// </summary>
	public static class FireworkActivity
	{
		public static readonly global::Client.EditorWorldData.RuntimeObject Bat = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraTilted = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraWow = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Crowd = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid5 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Crowd_Kid6 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup FireworkRockets = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject FireworkRockets_Rocket1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject FireworkRockets_Rocket2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject FireworkRockets_Rocket3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Question = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Sentence = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Sign = new();
		
		static FireworkActivity()
		{
			// Player also exists as a field name in other areas, and Camera is a common name, so
			// the scene and group passed here are what set these entries apart from others with
			// the same name.
			var places = global::Client.Areas.AreaPlaces.Of("Observatory", "FireworkActivity");
			places.Put(Bat, nameof(Bat));
			places.Put(Camera, nameof(Camera));
			Camera.FollowDistance = 15f;
			// The main view has the widest field of view of the three cameras, 61 against 50 for
			// the tilted and wow cameras. The other lens settings are equal, so any other
			// difference in framing does not come from the values set here.
			Camera.Fov = 61f;
			Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraTilted, nameof(CameraTilted));
			CameraTilted.FollowDistance = 15f;
			CameraTilted.Fov = 50f;
			CameraTilted.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraWow, nameof(CameraWow));
			CameraWow.FollowDistance = 15f;
			CameraWow.Fov = 50f;
			CameraWow.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Crowd, nameof(Crowd));
			// Six places, with Kid1 at index 0 and Kid6 at index 5. Code that fills the crowd from
			// this group has to cope with a limit of six, or the list must grow here along with a
			// new field.
			Crowd.Objects = [Crowd_Kid1, Crowd_Kid2, Crowd_Kid3, Crowd_Kid4, Crowd_Kid5, Crowd_Kid6];
			places.Put(Crowd_Kid1, nameof(Crowd_Kid1));
			places.Put(Crowd_Kid2, nameof(Crowd_Kid2));
			places.Put(Crowd_Kid3, nameof(Crowd_Kid3));
			places.Put(Crowd_Kid4, nameof(Crowd_Kid4));
			places.Put(Crowd_Kid5, nameof(Crowd_Kid5));
			places.Put(Crowd_Kid6, nameof(Crowd_Kid6));
			places.Put(FireworkRockets, nameof(FireworkRockets));
			// Rocket1 to Rocket3 sit at indexes 0 to 2, so the rocket number is the index plus
			// one.
			FireworkRockets.Objects = [FireworkRockets_Rocket1, FireworkRockets_Rocket2, FireworkRockets_Rocket3];
			places.Put(FireworkRockets_Rocket1, nameof(FireworkRockets_Rocket1));
			places.Put(FireworkRockets_Rocket2, nameof(FireworkRockets_Rocket2));
			places.Put(FireworkRockets_Rocket3, nameof(FireworkRockets_Rocket3));
			places.Put(Player, nameof(Player));
			places.Put(Question, nameof(Question));
			places.Put(Sentence, nameof(Sentence));
			places.Put(Sign, nameof(Sign));
		}
	}
	
	/// <summary>
	/// Objects that belong to the area as a whole: hotspots, the default camera, the doorway, the
	/// bats and the sounds. The constructor of the area data reads this class, so it is set up by
	/// the time an instance exists.
	/// </summary>
	public static class Global
	{
		/// <summary>
		/// A hotspot is made of four fields: the hotspot itself plus a camera, an npc place and a
		/// player place named with its prefix. The parts are joined in the static constructor, not
		/// by their names.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot BatFirework = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera BatFirework_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BatFirework_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BatFirework_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot BatHotspot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera BatHotspot_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BatHotspot_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BatHotspot_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorwayObservatoryToWorld = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectBat1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.InteractableLearningRuntimeObject InteractableObjectBat2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot LetterHotspot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera LetterHotspot_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LetterHotspot_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LetterHotspot_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey SceneAudio_FireworkBgm = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ObservatoryAmbience = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ObservatoryFountain = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ShorelineReceiver = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ShorelineReceiverBridge = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ShorelineReceiverPath = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_ShorelineTransmitter = new();
		
		/// <summary>
		/// The field initializers have all run before this body, whatever their order, so a line
		/// may refer to an object whose own setup comes later.
		/// </summary>
		static Global()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Observatory", "Global");
			places.Put(BatFirework, nameof(BatFirework));
			// The camera is linked here and gets its lens values a few lines below. That works
			// because the hotspot keeps a reference to the same object; replacing the camera with
			// a new one later would need this link set again, which readonly prevents for the
			// field.
			BatFirework.Camera = BatFirework_Camera;
			BatFirework.PlayerPosition = BatFirework_Player;
			BatFirework.NpcPosition = BatFirework_Npc;
			// Each of the three hotspots names its own area, Observatory, and has to be changed by
			// hand if the setup is copied to another area.
			BatFirework.Area = global::Client.Areas.AreaNames.Observatory;
			places.Put(BatFirework_Camera, nameof(BatFirework_Camera));
			BatFirework_Camera.FollowDistance = 15f;
			BatFirework_Camera.Fov = 50f;
			BatFirework_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(BatFirework_Npc, nameof(BatFirework_Npc));
			places.Put(BatFirework_Player, nameof(BatFirework_Player));
			places.Put(BatHotspot, nameof(BatHotspot));
			BatHotspot.Camera = BatHotspot_Camera;
			BatHotspot.PlayerPosition = BatHotspot_Player;
			BatHotspot.NpcPosition = BatHotspot_Npc;
			BatHotspot.Area = global::Client.Areas.AreaNames.Observatory;
			places.Put(BatHotspot_Camera, nameof(BatHotspot_Camera));
			BatHotspot_Camera.FollowDistance = 15f;
			// BatHotspot and LetterHotspot use a field of view of 60, while BatFirework uses 50;
			// the remaining lens settings of the three hotspot cameras are the same.
			BatHotspot_Camera.Fov = 60f;
			BatHotspot_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(BatHotspot_Npc, nameof(BatHotspot_Npc));
			places.Put(BatHotspot_Player, nameof(BatHotspot_Player));
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.FollowDistance = 15f;
			DefaultCamera.Fov = 20f;
			// The only camera in this area with an explicit mode. The others keep the default of
			// their type, so they should not be assumed to follow the player.
			DefaultCamera.Mode = global::Tech.Engine.CameraMode.FollowPlayer;
			// The visible depth range is wider than for the other cameras here, 0.1 to 5000
			// instead of 0.3 to 1000, and the field of view is narrow at 20. Copying another
			// camera's planes would cut off anything between 1000 and 5000.
			DefaultCamera.ClippingPlanes = new(0.1f, 5000f);
			places.Put(DoorwayObservatoryToWorld, nameof(DoorwayObservatoryToWorld));
			DoorwayObservatoryToWorld.Area = global::Client.Areas.AreaNames.Observatory;
			DoorwayObservatoryToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// Names the matching trigger in the World area as plain text. It must equal that
			// trigger's name exactly, since a mismatch compiles without any error.
			DoorwayObservatoryToWorld.TargetTriggerName = "DoorwayWorldToObservatory";
			DoorwayObservatoryToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			// Black with full alpha, so the fade ends in solid black; the duration of 2 on the
			// next line goes with it.
			DoorwayObservatoryToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DoorwayObservatoryToWorld.FadeDuration = 2f;
			places.Put(InteractableObjectBat1, nameof(InteractableObjectBat1));
			// Both bats carry the same single word, so the word cannot be used to tell which of
			// the two was touched; compare the objects instead.
			InteractableObjectBat1.Words = ["Bat"];
			places.Put(InteractableObjectBat2, nameof(InteractableObjectBat2));
			InteractableObjectBat2.Words = ["Bat"];
			places.Put(LetterHotspot, nameof(LetterHotspot));
			LetterHotspot.Camera = LetterHotspot_Camera;
			LetterHotspot.PlayerPosition = LetterHotspot_Player;
			LetterHotspot.NpcPosition = LetterHotspot_Npc;
			LetterHotspot.Area = global::Client.Areas.AreaNames.Observatory;
			places.Put(LetterHotspot_Camera, nameof(LetterHotspot_Camera));
			LetterHotspot_Camera.FollowDistance = 15f;
			LetterHotspot_Camera.Fov = 60f;
			LetterHotspot_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(LetterHotspot_Npc, nameof(LetterHotspot_Npc));
			places.Put(LetterHotspot_Player, nameof(LetterHotspot_Player));
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_FireworkBgm, nameof(SceneAudio_FireworkBgm));
			// This field only holds an event key and is of a different type from the sounds below.
			// It has no fade flag set and is not entered in FMODEventMapping, so it cannot be
			// found there by name.
			SceneAudio_FireworkBgm.FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;
			places.Put(SceneAudio_ObservatoryAmbience, nameof(SceneAudio_ObservatoryAmbience));
			SceneAudio_ObservatoryAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.Night_Ambience_mixdown;
			SceneAudio_ObservatoryAmbience.FadeOutWhenStopping = true;
			places.Put(SceneAudio_ObservatoryFountain, nameof(SceneAudio_ObservatoryFountain));
			SceneAudio_ObservatoryFountain.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.Fountain;
			SceneAudio_ObservatoryFountain.FadeOutWhenStopping = true;
			places.Put(SceneAudio_ShorelineReceiver, nameof(SceneAudio_ShorelineReceiver));
			// Three receivers, this one and the Bridge and Path ones, use the same event key but
			// are separate objects with separate mapping entries. Changing the sound for all of
			// them means editing three lines.
			SceneAudio_ShorelineReceiver.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.shorelineReceiver;
			SceneAudio_ShorelineReceiver.FadeOutWhenStopping = true;
			places.Put(SceneAudio_ShorelineReceiverBridge, nameof(SceneAudio_ShorelineReceiverBridge));
			SceneAudio_ShorelineReceiverBridge.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.shorelineReceiver;
			SceneAudio_ShorelineReceiverBridge.FadeOutWhenStopping = true;
			places.Put(SceneAudio_ShorelineReceiverPath, nameof(SceneAudio_ShorelineReceiverPath));
			SceneAudio_ShorelineReceiverPath.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.shorelineReceiver;
			SceneAudio_ShorelineReceiverPath.FadeOutWhenStopping = true;
			places.Put(SceneAudio_ShorelineTransmitter, nameof(SceneAudio_ShorelineTransmitter));
			// The transmitter has an event of its own, unlike the three receivers, which share
			// one.
			SceneAudio_ShorelineTransmitter.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.shorelineTransmitter;
			SceneAudio_ShorelineTransmitter.FadeOutWhenStopping = true;
		}
	}
	
	/// <summary>
	/// Objects the player can interact with, each with its own animation and scene reference.
	/// Benches, campfire and kite also have a companion camera; the door and the sandcastle have
	/// none.
	/// </summary>
	public static class Interactives
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Bench1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Bench1_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Bench2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Bench2_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Campfire = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Campfire_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Door = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Kite = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Kite_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Sandcastle = new();
		
		/// <summary>
		/// Every object follows the same order: Put first, then the properties, with the
		/// interaction point copied from the object's own position. Keep the order when adding one.
		/// </summary>
		static Interactives()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Observatory", "Interactives");
			places.Put(Bench1, nameof(Bench1));
			Bench1.Name = "Bench1";
			Bench1.CustomNameTag = "bench";
			// An empty list, not null: no prop bones are named for the bench. Campfire is the only
			// object here with an entry.
			Bench1.PropBones = [];
			Bench1.InteractedCamera = Bench1_InteractedCamera;
			Bench1.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			// Set for the benches, campfire and kite, whose animations are the Enter kind. Door
			// and Sandcastle leave it at its default.
			Bench1.UsesLoopingAnimation = true;
			// The player's interaction point is taken from the bench itself. This must stay after
			// the Put call, so that whatever position and rotation the object holds after
			// registration is what gets read; moved above it, the values from construction would
			// be used.
			Bench1.InteractionPoint = Bench1.Position;
			Bench1.InteractionPointRotation = Bench1.Rotation;
			Bench1.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.SittingBenchEnter;
			// Identifies the scene object by an id in text form. Each interactive has a different
			// id, so a copied block needs its own value.
			Bench1.SceneObjRef = new("5934e049-179b-50c0-9a12-86ce1a6cfb93");
			places.Put(Bench1_InteractedCamera, nameof(Bench1_InteractedCamera));
			Bench1_InteractedCamera.FollowDistance = 15f;
			// The benches use a field of view of 60 when interacted with, while the campfire and
			// kite cameras use 30 for a tighter view.
			Bench1_InteractedCamera.Fov = 60f;
			Bench1_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Bench2, nameof(Bench2));
			Bench2.Name = "Bench2";
			Bench2.CustomNameTag = "";
			Bench2.PropBones = [];
			// Bench2 has its own camera, so the two benches can be framed separately even though
			// their lens settings are equal.
			Bench2.InteractedCamera = Bench2_InteractedCamera;
			Bench2.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			Bench2.UsesLoopingAnimation = true;
			Bench2.InteractionPoint = Bench2.Position;
			Bench2.InteractionPointRotation = Bench2.Rotation;
			Bench2.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.SittingBenchEnter;
			Bench2.SceneObjRef = new("f85b1ff7-f21e-5a08-b810-1c156940a3cf");
			places.Put(Bench2_InteractedCamera, nameof(Bench2_InteractedCamera));
			Bench2_InteractedCamera.FollowDistance = 15f;
			Bench2_InteractedCamera.Fov = 60f;
			Bench2_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Campfire, nameof(Campfire));
			Campfire.Name = "Campfire";
			Campfire.CustomNameTag = "";
			// One prop type and, on the next line, one bone path. Campfire is the only interactive
			// here that sets PropTypes, so the two lists have one entry each; keep them in step
			// when adding a prop.
			Campfire.PropTypes = [global::Client.Assets.World.Physicals.Interactives.Marshmallow];
			// The bone is given as a path with a slash between its parts. It is plain text, so a
			// renamed bone in the model would not be noticed by the compiler.
			Campfire.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Campfire.InteractedCamera = Campfire_InteractedCamera;
			Campfire.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			// Only the campfire sets a lifetime, since it is the only one with a prop type.
			Campfire.PropLifetime = 4f;
			Campfire.UsesLoopingAnimation = true;
			Campfire.InteractionPoint = Campfire.Position;
			Campfire.InteractionPointRotation = Campfire.Rotation;
			Campfire.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.MarshmallowEnter;
			Campfire.SceneObjRef = new("d63bfde7-029a-5df5-b90f-288af9b7e027");
			places.Put(Campfire_InteractedCamera, nameof(Campfire_InteractedCamera));
			Campfire_InteractedCamera.FollowDistance = 15f;
			Campfire_InteractedCamera.Fov = 30f;
			Campfire_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Door, nameof(Door));
			Door.Name = "Door";
			Door.CustomNameTag = "";
			Door.PropBones = [];
			Door.InteractionPoint = Door.Position;
			Door.InteractionPointRotation = Door.Rotation;
			// The door plays the DoorLocked animation and has no camera. It is an interactive
			// only; leaving the area is handled by DoorwayObservatoryToWorld in Global, a separate
			// object.
			Door.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.DoorLocked;
			Door.SceneObjRef = new("c5f9fc9a-d38b-5927-8d99-6f5151bcadde");
			places.Put(Kite, nameof(Kite));
			Kite.Name = "Kite";
			Kite.CustomNameTag = "kite";
			Kite.PropBones = [];
			// Unlike the benches and the campfire, the kite sets a camera without setting
			// InteractedCameraLerpMode, so the default mode of the type applies.
			Kite.InteractedCamera = Kite_InteractedCamera;
			Kite.UsesLoopingAnimation = true;
			Kite.InteractionPoint = Kite.Position;
			Kite.InteractionPointRotation = Kite.Rotation;
			Kite.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.KiteEnter;
			Kite.SceneObjRef = new("5e15393b-5618-5816-ab16-b131b169a1e2");
			places.Put(Kite_InteractedCamera, nameof(Kite_InteractedCamera));
			Kite_InteractedCamera.FollowDistance = 15f;
			Kite_InteractedCamera.Fov = 30f;
			Kite_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Sandcastle, nameof(Sandcastle));
			Sandcastle.Name = "Sandcastle";
			Sandcastle.CustomNameTag = "";
			// The only interactive here with a prefab type; the others are tied to the scene by
			// their reference alone. The sandcastle sets both.
			Sandcastle.PrefabType = global::Client.Assets.World.Physicals.Interactives.SandcastleGroup;
			Sandcastle.PropBones = [];
			Sandcastle.InteractionPoint = Sandcastle.Position;
			Sandcastle.InteractionPointRotation = Sandcastle.Rotation;
			Sandcastle.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.SandcastleBuild;
			Sandcastle.SceneObjRef = new("1d45730a-ad64-56e0-ae00-36fe6dd59ba5");
		}
	}
	
	/// <summary>
	/// One camera and the letter wall named beneath it. Set up on first use, as the area data's
	/// constructor does not read it.
	/// </summary>
	public static class LetterFormationActivity
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera LetterFormationCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LetterFormationCamera_LetterWall = new();
		
		static LetterFormationActivity()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Observatory", "LetterFormationActivity");
			places.Put(LetterFormationCamera, nameof(LetterFormationCamera));
			LetterFormationCamera.FollowDistance = 15f;
			LetterFormationCamera.Fov = 30f;
			LetterFormationCamera.ClippingPlanes = new(0.3f, 1000f);
			// The wall is a separate object, and only the field name places it under the camera.
			// No property set here links the two, so code needing both has to read both fields.
			places.Put(LetterFormationCamera_LetterWall, nameof(LetterFormationCamera_LetterWall));
		}
	}
}
