///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.BedroomAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the bedroom to the area system: the Area class behind it, its scene, and its triggers,
/// sounds and usable objects. The nested static classes hold the objects themselves, and their
/// static constructors first pass each one to AreaPlaces under its field name and then add its
/// settings. The instance constructor registers a selection of them, and its first reads of Global
/// and Interactives are what run their setup. BedroomCustomisation stays untouched until its camera
/// is first read. The objects are static, so every instance of this class hands out the same ones.
/// </summary>
public sealed class BedroomAreaData : global::Client.Physicals.WorldData.AreaData
{
	public BedroomAreaData()
	{
		ClassType = typeof(global::Client.Areas.Bedroom);
		// EventCalendarManager adds its festival suffix for WorldAreaData alone, so it returns
		// this name unchanged for the bedroom.
		SceneName = "Bedroom";
		// Reading Global here runs its static constructor to the end, so the doorway already has
		// its target and settings when it enters the map. The key is the text of the enum member,
		// "DoorwayToWorld", so renaming the member also changes what a lookup by text must ask
		// for.
		TriggerMapping[nameof(Triggers.DoorwayToWorld)] = Global.DoorwayToWorld;
		TriggerMapping[nameof(Triggers.Wardrobe)] = Global.Wardrobe;
		// Key and field differ for sounds: the key is "BedroomAmbience", while the field carries
		// the prefix of its parent, SceneAudio.
		FMODEventMapping[nameof(FMODEvents.BedroomAmbience)] = Global.SceneAudio_BedroomAmbience;
		FMODEventMapping[nameof(FMODEvents.Bgm)] = Global.SceneAudio_Bgm;
		// This first read of Interactives sets up all three objects before one is added. The list
		// order is guitar, lamp, bed, which is not the order of declaration.
		NewInteractiveObjects.Add(Interactives.Guitar);
		NewInteractiveObjects.Add(Interactives.Lamp);
		NewInteractiveObjects.Add(Interactives.Bed);
	}
	
	/// <summary>
	/// The members only supply key names. A new member has no effect until the constructor also
	/// maps it to an object in Global.
	/// </summary>
	public enum Triggers
	{
		DoorwayToWorld,
		Wardrobe,
	}
	
	public enum FMODEvents
	{
		BedroomAmbience,
		Bgm,
	}
	
	public static class BedroomCustomisation
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera = new();
		
		/// <summary>
		/// Runs once, at the first access to Camera. The field initialiser has finished by then, so
		/// Camera exists when it is passed to Put.
		/// </summary>
		static BedroomCustomisation()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Bedroom", "BedroomCustomisation");
			places.Put(Camera, nameof(Camera));
			Camera.FollowDistance = 15f;
			Camera.Fov = 50f;
			Camera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_NurseryRhymeBusLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_StoryActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera AreaCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CustomizerCam = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorwayToWorld = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DoorwayToWorldObj = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject GetOutOfBedPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera MainCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MonkeyInstructions = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MonkeyInstructions_Monkey = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MonkeyInstructions_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera MonkeyInstructions_PlayerCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject PlayerPos = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_BedroomAmbience = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Bgm = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTrigger Wardrobe = new();
		
		/// <summary>
		/// All field initialisers run before this body, so a setting may refer to an object that is
		/// configured further down. If anything in here throws, the runtime marks the class as
		/// failed and every later access to Global throws a TypeInitializationException.
		/// </summary>
		static Global()
		{
			// Places are found by area name, group name and field name. As nameof supplies the
			// last, renaming a field also changes the name under which its place is requested.
			var places = global::Client.Areas.AreaPlaces.Of("Bedroom", "Global");
			places.Put(ActivityLaunchers, nameof(ActivityLaunchers));
			// The story launcher comes first, although the fields are declared the other way
			// round. Code that takes launchers by index depends on this order.
			ActivityLaunchers.Objects = [ActivityLaunchers_StoryActivityLauncher, ActivityLaunchers_NurseryRhymeBusLauncher];
			places.Put(ActivityLaunchers_NurseryRhymeBusLauncher, nameof(ActivityLaunchers_NurseryRhymeBusLauncher));
			ActivityLaunchers_NurseryRhymeBusLauncher.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			ActivityLaunchers_NurseryRhymeBusLauncher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_NurseryRhymeBusLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NRBusLauncher;
			ActivityLaunchers_NurseryRhymeBusLauncher.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.TheWheelsOnTheBus;
			ActivityLaunchers_NurseryRhymeBusLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(ActivityLaunchers_StoryActivityLauncher, nameof(ActivityLaunchers_StoryActivityLauncher));
			ActivityLaunchers_StoryActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Storybook2;
			ActivityLaunchers_StoryActivityLauncher.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_StoryActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.StorybookActivityLauncher;
			ActivityLaunchers_StoryActivityLauncher.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.StorybookIntroductions;
			ActivityLaunchers_StoryActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(AreaCamera, nameof(AreaCamera));
			AreaCamera.FollowDistance = 15f;
			AreaCamera.Fov = 54f;
			AreaCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CustomizerCam, nameof(CustomizerCam));
			CustomizerCam.FollowDistance = 15f;
			CustomizerCam.Fov = 60f;
			CustomizerCam.ClippingPlanes = new(0.3f, 1000f);
			places.Put(DoorwayToWorld, nameof(DoorwayToWorld));
			DoorwayToWorld.Area = global::Client.Areas.AreaNames.Bedroom;
			DoorwayToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// This is plain text, so the compiler does not notice when the trigger at the other
			// end, in the World area, is renamed.
			DoorwayToWorld.TargetTriggerName = "DoorwayToBedroom";
			DoorwayToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			DoorwayToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DoorwayToWorld.FadeDuration = 2f;
			DoorwayToWorld.DoorType = global::Client.Areas.DoorType.GenericDoor;
			// The door object gets its own place only on the next line. That works because this
			// stores a reference to the same object, not its position.
			DoorwayToWorld.DoorTransform = DoorwayToWorldObj;
			places.Put(DoorwayToWorldObj, nameof(DoorwayToWorldObj));
			places.Put(GetOutOfBedPosition, nameof(GetOutOfBedPosition));
			places.Put(MainCamera, nameof(MainCamera));
			MainCamera.FollowDistance = 15f;
			MainCamera.Fov = 50f;
			MainCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(MonkeyInstructions, nameof(MonkeyInstructions));
			places.Put(MonkeyInstructions_Monkey, nameof(MonkeyInstructions_Monkey));
			places.Put(MonkeyInstructions_Player, nameof(MonkeyInstructions_Player));
			places.Put(MonkeyInstructions_PlayerCamera, nameof(MonkeyInstructions_PlayerCamera));
			MonkeyInstructions_PlayerCamera.FollowDistance = 15f;
			MonkeyInstructions_PlayerCamera.Fov = 54f;
			MonkeyInstructions_PlayerCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(PlayerPos, nameof(PlayerPos));
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_BedroomAmbience, nameof(SceneAudio_BedroomAmbience));
			SceneAudio_BedroomAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.BedroomAmbience;
			SceneAudio_BedroomAmbience.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Bgm, nameof(SceneAudio_Bgm));
			SceneAudio_Bgm.FMODEventKey = global::Client.FMOD.Banks.World.bgm.World.bgm_World_Exploration;
			SceneAudio_Bgm.FadeOutWhenStopping = true;
			places.Put(Wardrobe, nameof(Wardrobe));
			// Unlike the doorway, the wardrobe has no target area: it belongs to the bedroom and
			// leads nowhere else.
			Wardrobe.Area = global::Client.Areas.AreaNames.Bedroom;
		}
	}
	
	public static class Interactives
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Bed = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Guitar = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Lamp = new();
		
		/// <summary>
		/// Separate from the setup of Global, so reading a launcher or camera there does not
		/// configure these objects.
		/// </summary>
		static Interactives()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Bedroom", "Interactives");
			places.Put(Bed, nameof(Bed));
			Bed.Name = "Bed";
			Bed.CustomNameTag = "";
			// One prop and one bone path: the two lists have equal length for each object in this
			// class, so extend them together.
			Bed.PropTypes = [global::Client.Assets.World.Physicals.Interactives.ZzzEffect];
			Bed.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Bed.UsesLoopingAnimation = true;
			// Must follow Put, because nothing else in this class gives the bed a position before
			// it is read here. The player's interaction point thus equals the position of the bed
			// itself, and the next line does the same for the rotation.
			Bed.InteractionPoint = Bed.Position;
			Bed.InteractionPointRotation = Bed.Rotation;
			Bed.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.BedEnter;
			// The identifier is a fixed literal and is not derived from the name, so renaming the
			// bed leaves the reference as it is.
			Bed.SceneObjRef = new("0fa8d47a-422c-5e8b-a263-bed0231d0fe0");
			places.Put(Guitar, nameof(Guitar));
			Guitar.Name = "Guitar";
			Guitar.CustomNameTag = "";
			Guitar.PrefabType = global::Client.Assets.World.Physicals.Interactives.BoxCollider;
			Guitar.PropType = global::Client.Assets.Activities.Songs_.Question.Prefabs.ElectricGuitar;
			Guitar.PropTypes = [global::Client.Assets.Activities.Songs_.Question.Prefabs.ElectricGuitar];
			Guitar.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			// The guitar is the only one of the three with a prop lifetime set here; the bed also
			// loops its animation but leaves the lifetime at its default.
			Guitar.PropLifetime = 3f;
			Guitar.UsesLoopingAnimation = true;
			Guitar.InteractionPoint = Guitar.Position;
			Guitar.InteractionPointRotation = Guitar.Rotation;
			Guitar.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.GuitarEnter;
			Guitar.SceneObjRef = new("e91233ac-6deb-518e-b176-724b4d56a8cb");
			places.Put(Lamp, nameof(Lamp));
			Lamp.Name = "Lamp";
			Lamp.CustomNameTag = "";
			Lamp.PropType = global::Client.Assets.Common.Effects.ClapEffect;
			Lamp.PropTypes = [global::Client.Assets.Common.Effects.ClapEffect];
			Lamp.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Lamp.InteractionPoint = Lamp.Position;
			Lamp.InteractionPointRotation = Lamp.Rotation;
			// The lamp plays a toggle, and unlike the bed and the guitar it does not set
			// UsesLoopingAnimation.
			Lamp.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.LampToggle;
			Lamp.SceneObjRef = new("ad888ee1-e808-503e-b59d-9dde82b51071");
		}
	}
}
