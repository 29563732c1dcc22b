///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.RobotStationAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the RobotStation area as data: its triggers, cameras, doorway, activity launchers,
/// interactive props and the positions used for robot talk. Constructing it maps triggers by name
/// and lists the interactive objects, and those reads run the static constructors of Global and
/// Interactives, which register each object with AreaPlaces and then set its properties. RobotTalk
/// is not read by the constructor, so its objects are registered only when other code first uses
/// that class. The objects are static, so all instances of this area data share them, and a
/// property changed through one is seen through the others.
/// </summary>
public sealed class RobotStationAreaData : global::Client.Physicals.WorldData.AreaData
{
	public RobotStationAreaData()
	{
		ClassType = typeof(global::Client.Areas.RobotStation);
		SceneName = "RobotStation";
		// This first read of Global runs its whole static constructor before the value is stored,
		// so the mapping receives a trigger whose cameras and area are already set. The key is the
		// enum member's name, here "CameraSwitcherToUpperArea", so the enum member and the Global
		// field have to be renamed together.
		TriggerMapping[nameof(Triggers.CameraSwitcherToUpperArea)] = Global.CameraSwitcherToUpperArea;
		TriggerMapping[nameof(Triggers.DorwayToWorld)] = Global.DorwayToWorld;
		TriggerMapping[nameof(Triggers.LabCameraSwitcher)] = Global.LabCameraSwitcher;
		TriggerMapping[nameof(Triggers.CameraSwitcherToLowerArea)] = Global.CameraSwitcherToLowerArea;
		// The first read of Interactives registers and configures all thirteen interactive objects
		// before this one is added. The list order follows these calls, not the alphabetical field
		// order in Interactives. A new interactive field must also be added here, or it will be
		// registered as a place but missing from this list.
		NewInteractiveObjects.Add(Interactives.RobotRockingHorse);
		NewInteractiveObjects.Add(Interactives.Photoshoot);
		NewInteractiveObjects.Add(Interactives.ClawMachine);
		NewInteractiveObjects.Add(Interactives.Slide);
		NewInteractiveObjects.Add(Interactives.Computer1);
		NewInteractiveObjects.Add(Interactives.Ufo);
		NewInteractiveObjects.Add(Interactives.Workshop);
		NewInteractiveObjects.Add(Interactives.CogHouseKennel);
		NewInteractiveObjects.Add(Interactives.Guitar);
		NewInteractiveObjects.Add(Interactives.Racecar);
		NewInteractiveObjects.Add(Interactives.HoloTable);
		NewInteractiveObjects.Add(Interactives.Computer2);
		NewInteractiveObjects.Add(Interactives.Computer3);
	}
	
	/// <summary>
	/// Each member shares its name with a field in Global, and the constructor pairs them through
	/// nameof. The numeric values play no part in that mapping, so reordering members does not
	/// change which object a name leads to.
	/// </summary>
	public enum Triggers
	{
		CameraSwitcherToUpperArea,
		DorwayToWorld,
		LabCameraSwitcher,
		CameraSwitcherToLowerArea,
	}
	
	public enum FMODEvents
	{
	}
	
	/// <summary>
	/// Holds the area's general scene objects. An underscore in a field name marks a child of the
	/// object named before it, as in RobotPositionGroup_RobotHotspot1_Camera. The name alone
	/// creates no link: where a parent needs its child, the static constructor assigns the
	/// reference explicitly. readonly fixes which object a field holds, while the object's
	/// properties stay writable.
	/// </summary>
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_NurseryRhymeSpiderLauncer = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_RobotTalkLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera AreaCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera AreaCameraLower = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera BridgeCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerCameraThreshold CameraSwitcherToLowerArea = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerCameraThreshold CameraSwitcherToUpperArea = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DorwayToWorld = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera LabCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerCameraThreshold LabCameraSwitcher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup RobotPositionGroup = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RobotPositionGroup_RobotHackyPosition2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot RobotPositionGroup_RobotHotspot1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera RobotPositionGroup_RobotHotspot1_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RobotPositionGroup_RobotHotspot1_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RobotPositionGroup_RobotHotspot1_Robot1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey SceneAudio_RobotTalkBgm = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject WorldMapLandingSpots = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject WorldMapLandingSpots_RobotStation = new();
		
		/// <summary>
		/// Runs once, on first use of any field here, after all the field initializers. That is why
		/// an object can refer to another whose Put call comes further down. An exception in this
		/// body would surface as a TypeInitializationException and leave Global unusable for the
		/// rest of the process, so a bad entry affects the whole section and not just itself.
		/// </summary>
		static Global()
		{
			// The area and section names select the set of places that the following Put calls
			// write to. Each object is then keyed by its exact field name, so renaming a field
			// also changes the key it is registered under.
			var places = global::Client.Areas.AreaPlaces.Of("RobotStation", "Global");
			places.Put(ActivityLaunchers, nameof(ActivityLaunchers));
			// Puts the robot talk launcher first, the reverse of the field order. Both launchers
			// already exist but are still unconfigured at this point; the group holds references,
			// so it sees the values assigned below.
			ActivityLaunchers.Objects = [ActivityLaunchers_RobotTalkLauncher, ActivityLaunchers_NurseryRhymeSpiderLauncer];
			places.Put(ActivityLaunchers_NurseryRhymeSpiderLauncer, nameof(ActivityLaunchers_NurseryRhymeSpiderLauncer));
			ActivityLaunchers_NurseryRhymeSpiderLauncer.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			// Only this launcher sets a launcher type and a data source name. The robot talk
			// launcher leaves both at whatever its type starts with, so copying one block to make
			// the other kind of launcher would carry over or lose these settings.
			ActivityLaunchers_NurseryRhymeSpiderLauncer.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_NurseryRhymeSpiderLauncer.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NRSpiderLauncher;
			ActivityLaunchers_NurseryRhymeSpiderLauncer.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.IncyWincySpider;
			// The variation is the World area name, although the launcher belongs to RobotStation.
			// The robot talk launcher does the same, so don't assume this value follows the
			// containing area.
			ActivityLaunchers_NurseryRhymeSpiderLauncer.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(ActivityLaunchers_RobotTalkLauncher, nameof(ActivityLaunchers_RobotTalkLauncher));
			ActivityLaunchers_RobotTalkLauncher.ActivityType = global::Client.Learning.EngineActivityType.RobotTalk;
			ActivityLaunchers_RobotTalkLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.RobotTalkLauncher;
			ActivityLaunchers_RobotTalkLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(AreaCamera, nameof(AreaCamera));
			// The upper, lower and bridge cameras share the same distance, field of view, follow
			// mode and clipping planes. Changing one alone makes the framing differ when a
			// switcher hands over to another, so adjust all three together unless that difference
			// is wanted.
			AreaCamera.FollowDistance = 10f;
			AreaCamera.Fov = 25f;
			AreaCamera.Mode = global::Tech.Engine.CameraMode.FollowPlayer;
			AreaCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(AreaCameraLower, nameof(AreaCameraLower));
			AreaCameraLower.FollowDistance = 10f;
			AreaCameraLower.Fov = 25f;
			AreaCameraLower.Mode = global::Tech.Engine.CameraMode.FollowPlayer;
			AreaCameraLower.ClippingPlanes = new(0.3f, 1000f);
			places.Put(BridgeCamera, nameof(BridgeCamera));
			BridgeCamera.FollowDistance = 10f;
			BridgeCamera.Fov = 25f;
			BridgeCamera.Mode = global::Tech.Engine.CameraMode.FollowPlayer;
			BridgeCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraSwitcherToLowerArea, nameof(CameraSwitcherToLowerArea));
			CameraSwitcherToLowerArea.Area = global::Client.Areas.AreaNames.RobotStation;
			// The two area switchers form a chain through BridgeCamera, which is the back camera
			// here and the front camera of CameraSwitcherToUpperArea. Going from AreaCamera to
			// AreaCameraLower therefore takes two thresholds: AreaCamera to BridgeCamera at the
			// upper one, then BridgeCamera to AreaCameraLower at this one. Swapping front and back
			// on only one of them breaks that sequence.
			CameraSwitcherToLowerArea.FrontCamera = AreaCameraLower;
			CameraSwitcherToLowerArea.BackCamera = BridgeCamera;
			CameraSwitcherToLowerArea.TransitionTime = 1f;
			places.Put(CameraSwitcherToUpperArea, nameof(CameraSwitcherToUpperArea));
			CameraSwitcherToUpperArea.Area = global::Client.Areas.AreaNames.RobotStation;
			CameraSwitcherToUpperArea.FrontCamera = BridgeCamera;
			CameraSwitcherToUpperArea.BackCamera = AreaCamera;
			CameraSwitcherToUpperArea.TransitionTime = 1f;
			places.Put(DorwayToWorld, nameof(DorwayToWorld));
			DorwayToWorld.Area = global::Client.Areas.AreaNames.RobotStation;
			DorwayToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// Names the trigger on the World side as text, so the compiler cannot check it. If
			// that trigger is renamed, this string has to change with it.
			DorwayToWorld.TargetTriggerName = "DoorwayToRobotStation";
			DorwayToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			DorwayToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DorwayToWorld.FadeDuration = 2f;
			places.Put(LabCamera, nameof(LabCamera));
			// Unlike the three area cameras, this one sets neither a follow distance nor a mode,
			// so both stay at the defaults of the camera type.
			LabCamera.Fov = 27f;
			LabCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(LabCameraSwitcher, nameof(LabCameraSwitcher));
			LabCameraSwitcher.Area = global::Client.Areas.AreaNames.RobotStation;
			LabCameraSwitcher.FrontCamera = LabCamera;
			// The lab view hands back to AreaCamera, the same camera the upper switcher uses as
			// its back camera, so the lab connects to the upper end of the chain and not to the
			// bridge. No transition time is set here, so the one second used by the other two
			// switchers does not apply.
			LabCameraSwitcher.BackCamera = AreaCamera;
			places.Put(RobotPositionGroup, nameof(RobotPositionGroup));
			// Robot1 is both a member of this group and the NPC position of the hotspot below. It
			// is one object with two users, so moving or replacing it affects both. The hotspot
			// itself is not in the group.
			RobotPositionGroup.Objects = [RobotPositionGroup_RobotHotspot1_Robot1, RobotPositionGroup_RobotHackyPosition2];
			places.Put(RobotPositionGroup_RobotHackyPosition2, nameof(RobotPositionGroup_RobotHackyPosition2));
			places.Put(RobotPositionGroup_RobotHotspot1, nameof(RobotPositionGroup_RobotHotspot1));
			// The hotspot needs three separate references: its camera, where the player stands and
			// where the NPC stands. They are assigned before those three objects get their own Put
			// calls, which works because only the references are stored here.
			RobotPositionGroup_RobotHotspot1.Camera = RobotPositionGroup_RobotHotspot1_Camera;
			RobotPositionGroup_RobotHotspot1.PlayerPosition = RobotPositionGroup_RobotHotspot1_Player;
			RobotPositionGroup_RobotHotspot1.NpcPosition = RobotPositionGroup_RobotHotspot1_Robot1;
			RobotPositionGroup_RobotHotspot1.Area = global::Client.Areas.AreaNames.RobotStation;
			places.Put(RobotPositionGroup_RobotHotspot1_Camera, nameof(RobotPositionGroup_RobotHotspot1_Camera));
			RobotPositionGroup_RobotHotspot1_Camera.FollowDistance = 15f;
			RobotPositionGroup_RobotHotspot1_Camera.Fov = 60f;
			RobotPositionGroup_RobotHotspot1_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(RobotPositionGroup_RobotHotspot1_Player, nameof(RobotPositionGroup_RobotHotspot1_Player));
			places.Put(RobotPositionGroup_RobotHotspot1_Robot1, nameof(RobotPositionGroup_RobotHotspot1_Robot1));
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_RobotTalkBgm, nameof(SceneAudio_RobotTalkBgm));
			// The field name mentions background music, but the event assigned is bgmMute from the
			// utility group. Go by the key, not the name, when looking for what this object refers
			// to.
			SceneAudio_RobotTalkBgm.FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.Utility.bgmMute;
			places.Put(WorldMapLandingSpots, nameof(WorldMapLandingSpots));
			// Landing spots get no properties here, only registration under their names, so the
			// name passed to Put is all this class supplies for them.
			places.Put(WorldMapLandingSpots_RobotStation, nameof(WorldMapLandingSpots_RobotStation));
		}
	}
	
	/// <summary>
	/// Holds thirteen interactive objects and the cameras that eight of them use while being
	/// interacted with. The three computers, the rocking horse and the workshop have no such
	/// camera. Cameras are reached through their owner's InteractedCamera and are not added to the
	/// constructor's list.
	/// </summary>
	public static class Interactives
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject ClawMachine = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera ClawMachine_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject CogHouseKennel = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CogHouseKennel_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Computer1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Computer2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Computer3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Guitar = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Guitar_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject HoloTable = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera HoloTable_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Photoshoot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Photoshoot_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Racecar = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Racecar_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject RobotRockingHorse = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Slide = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Slide_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Ufo = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Ufo_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Workshop = new();
		
		/// <summary>
		/// Runs when the constructor first reads a field of this class. Each block registers an
		/// object before configuring it, and the order matters where a block copies Position and
		/// Rotation, since nothing in this class assigns those two.
		/// </summary>
		static Interactives()
		{
			var places = global::Client.Areas.AreaPlaces.Of("RobotStation", "Interactives");
			places.Put(ClawMachine, nameof(ClawMachine));
			// Name is separate from the registration key: this object is keyed "ClawMachine" but
			// named "Claw Machine". Changing the text here does not affect the place lookup,
			// whereas renaming the field does.
			ClawMachine.Name = "Claw Machine";
			ClawMachine.CustomNameTag = "";
			ClawMachine.PropTypes = [global::Client.Assets.World.Physicals.Interactives.PigPlush];
			// Where props are used, there is one prop type and one bone path, so the two lists
			// match in length. The path is plain text, and a renamed bone in the rig would not be
			// caught at compile time.
			ClawMachine.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			ClawMachine.InteractedCamera = ClawMachine_InteractedCamera;
			ClawMachine.InteractedCameraExitDelay = 0.1f;
			ClawMachine.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.Clawmachine;
			// Each interactive object carries its own identifier here. When copying a block to add
			// an object, replace this value too, or two entries will refer to the same identifier.
			ClawMachine.SceneObjRef = new("84828894-2f17-5c2a-910e-315b3eefa136");
			places.Put(ClawMachine_InteractedCamera, nameof(ClawMachine_InteractedCamera));
			ClawMachine_InteractedCamera.FollowDistance = 15f;
			ClawMachine_InteractedCamera.Fov = 60f;
			ClawMachine_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CogHouseKennel, nameof(CogHouseKennel));
			CogHouseKennel.Name = "CogHouseKennel";
			CogHouseKennel.CustomNameTag = "";
			// An empty bone list goes with objects that set no prop types, as here, so this
			// interaction has no prop configured.
			CogHouseKennel.PropBones = [];
			CogHouseKennel.InteractedCamera = CogHouseKennel_InteractedCamera;
			CogHouseKennel.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.Kennel;
			CogHouseKennel.SceneObjRef = new("26dfcc86-cdf1-5106-8abe-30ee3b9d00f0");
			places.Put(CogHouseKennel_InteractedCamera, nameof(CogHouseKennel_InteractedCamera));
			CogHouseKennel_InteractedCamera.FollowDistance = 15f;
			CogHouseKennel_InteractedCamera.Fov = 60f;
			CogHouseKennel_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Computer1, nameof(Computer1));
			Computer1.Name = "Computer1";
			Computer1.CustomNameTag = "";
			Computer1.PropBones = [];
			// Looping is switched on for exactly those objects whose player animation name ends in
			// Enter, such as TypeEnter here. Objects with a plain name, such as Kennel or Slide,
			// leave it unset. Keep the flag and the animation in step when changing either.
			Computer1.UsesLoopingAnimation = true;
			// Makes the interaction point the object's own position. The value is read at this
			// moment, after Put, and assigning a new Position later does not rerun this line.
			// Moving it above Put would miss any placement that Put supplies.
			Computer1.InteractionPoint = Computer1.Position;
			Computer1.InteractionPointRotation = Computer1.Rotation;
			Computer1.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.TypeEnter;
			Computer1.SceneObjRef = new("d2b38047-2616-51fd-9c54-7933e1691169");
			places.Put(Computer2, nameof(Computer2));
			Computer2.Name = "Computer2";
			Computer2.CustomNameTag = "";
			Computer2.PropBones = [];
			Computer2.UsesLoopingAnimation = true;
			Computer2.InteractionPoint = Computer2.Position;
			Computer2.InteractionPointRotation = Computer2.Rotation;
			Computer2.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.TypeEnter;
			Computer2.SceneObjRef = new("82586d22-ee3e-5322-876c-c340f20a52c7");
			places.Put(Computer3, nameof(Computer3));
			Computer3.Name = "Computer3";
			Computer3.CustomNameTag = "";
			Computer3.PropBones = [];
			Computer3.UsesLoopingAnimation = true;
			Computer3.InteractionPoint = Computer3.Position;
			Computer3.InteractionPointRotation = Computer3.Rotation;
			Computer3.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.TypeEnter;
			Computer3.SceneObjRef = new("086ec12f-037d-543f-a44c-c5d260114a73");
			places.Put(Guitar, nameof(Guitar));
			Guitar.Name = "Guitar";
			Guitar.CustomNameTag = "";
			Guitar.PropTypes = [global::Client.Assets.Activities.Songs_.Question.Prefabs.ElectricGuitar];
			Guitar.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Guitar.InteractedCamera = Guitar_InteractedCamera;
			Guitar.InteractedCameraExitDelay = 0.1f;
			// Guitar, Racecar and Ufo set their own prop lifetimes of 3, 2 and 5. ClawMachine and
			// Workshop also have props but leave the lifetime at its default.
			Guitar.PropLifetime = 3f;
			Guitar.UsesLoopingAnimation = true;
			Guitar.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.GuitarEnter;
			Guitar.SceneObjRef = new("0d21f5f5-a88f-5158-8f5b-1b1cc4a6a362");
			places.Put(Guitar_InteractedCamera, nameof(Guitar_InteractedCamera));
			Guitar_InteractedCamera.FollowDistance = 15f;
			Guitar_InteractedCamera.Fov = 60f;
			Guitar_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(HoloTable, nameof(HoloTable));
			HoloTable.Name = "HoloTable";
			HoloTable.CustomNameTag = "";
			HoloTable.PropBones = [];
			HoloTable.InteractedCamera = HoloTable_InteractedCamera;
			HoloTable.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.Holotable;
			HoloTable.SceneObjRef = new("01455aac-97bc-5c32-afcc-7ecab4a1759d");
			places.Put(HoloTable_InteractedCamera, nameof(HoloTable_InteractedCamera));
			HoloTable_InteractedCamera.FollowDistance = 15f;
			HoloTable_InteractedCamera.Fov = 50f;
			HoloTable_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Photoshoot, nameof(Photoshoot));
			Photoshoot.Name = "Photoshoot";
			Photoshoot.CustomNameTag = "";
			Photoshoot.PropBones = [];
			Photoshoot.InteractedCamera = Photoshoot_InteractedCamera;
			Photoshoot.InteractedCameraExitDelay = 0.25f;
			Photoshoot.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.Photoshoot;
			Photoshoot.SceneObjRef = new("a4f88e73-df50-5e26-b07c-3eda6e423ee3");
			places.Put(Photoshoot_InteractedCamera, nameof(Photoshoot_InteractedCamera));
			// This is the only interaction camera that sets no follow distance; the other seven
			// use 15. It keeps the camera type's default instead.
			Photoshoot_InteractedCamera.Fov = 50f;
			Photoshoot_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Racecar, nameof(Racecar));
			Racecar.Name = "Racecar";
			Racecar.CustomNameTag = "";
			Racecar.PropTypes = [global::Client.Assets.World.Physicals.Interactives.RaceCarRemote];
			Racecar.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Racecar.InteractedCamera = Racecar_InteractedCamera;
			// Racecar, Slide and Ufo ask for smooth camera interpolation; the other objects with
			// an interaction camera keep the default mode.
			Racecar.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			// The longest exit delay in this class: 0.5, against 0.25 for Photoshoot and 0.1 for
			// ClawMachine and Guitar. Objects that do not set it use the type's default.
			Racecar.InteractedCameraExitDelay = 0.5f;
			Racecar.PropLifetime = 2f;
			Racecar.UsesLoopingAnimation = true;
			Racecar.InteractionPoint = Racecar.Position;
			Racecar.InteractionPointRotation = Racecar.Rotation;
			Racecar.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.RacecarEnter;
			Racecar.SceneObjRef = new("49a449c5-5036-58cf-8840-b55625cb7ebe");
			places.Put(Racecar_InteractedCamera, nameof(Racecar_InteractedCamera));
			Racecar_InteractedCamera.FollowDistance = 15f;
			Racecar_InteractedCamera.Fov = 60f;
			Racecar_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(RobotRockingHorse, nameof(RobotRockingHorse));
			RobotRockingHorse.Name = "Robot Rocking Horse";
			RobotRockingHorse.CustomNameTag = "";
			RobotRockingHorse.PropBones = [];
			RobotRockingHorse.UsesLoopingAnimation = true;
			// This looping interaction sets neither a camera nor an interaction point, so both
			// stay at their defaults, unlike the computers, which copy their own position.
			RobotRockingHorse.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.RockingHorseEnter;
			RobotRockingHorse.SceneObjRef = new("fc693db0-e259-5019-9207-0a28bf2e00d1");
			places.Put(Slide, nameof(Slide));
			Slide.Name = "Slide";
			Slide.CustomNameTag = "";
			Slide.PropBones = [];
			Slide.InteractedCamera = Slide_InteractedCamera;
			Slide.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			Slide.InteractionPoint = Slide.Position;
			Slide.InteractionPointRotation = Slide.Rotation;
			Slide.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.Slide;
			Slide.SceneObjRef = new("839d7532-e372-5bd6-909a-0fac0c698acd");
			places.Put(Slide_InteractedCamera, nameof(Slide_InteractedCamera));
			Slide_InteractedCamera.FollowDistance = 15f;
			Slide_InteractedCamera.Fov = 50f;
			Slide_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Ufo, nameof(Ufo));
			Ufo.Name = "Ufo";
			Ufo.CustomNameTag = "";
			Ufo.PropTypes = [global::Client.Assets.World.Physicals.Interactives.Hammer];
			Ufo.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Ufo.InteractedCamera = Ufo_InteractedCamera;
			Ufo.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			Ufo.PropLifetime = 5f;
			Ufo.UsesLoopingAnimation = true;
			Ufo.InteractionPoint = Ufo.Position;
			Ufo.InteractionPointRotation = Ufo.Rotation;
			Ufo.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.UfoEnter;
			Ufo.SceneObjRef = new("76371244-12fd-5b43-a735-7ab703736275");
			places.Put(Ufo_InteractedCamera, nameof(Ufo_InteractedCamera));
			Ufo_InteractedCamera.FollowDistance = 15f;
			Ufo_InteractedCamera.Fov = 60f;
			Ufo_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Workshop, nameof(Workshop));
			Workshop.Name = "Workshop";
			Workshop.CustomNameTag = "";
			// Uses the same hammer asset as Ufo, so a change to that asset shows up in both
			// interactions.
			Workshop.PropTypes = [global::Client.Assets.World.Physicals.Interactives.Hammer];
			Workshop.PropBones = ["skin_joint_group/skin_prop_1_jnt"];
			Workshop.UsesLoopingAnimation = true;
			Workshop.InteractionPoint = Workshop.Position;
			Workshop.InteractionPointRotation = Workshop.Rotation;
			Workshop.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.BuildEnter;
			Workshop.SceneObjRef = new("ddfe064f-aa5c-5f8b-8fba-4c8d0a418304");
		}
	}
	
	/// <summary>
	/// Holds the cameras and positions for robot talk, registered in their own section so that
	/// short names like Player and Camera1 stay apart from those in Global. Nothing in the area's
	/// constructor touches this class, so creating the area data does not register these places;
	/// the first use of one of its fields does.
	/// </summary>
	public static class RobotTalk
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Npc1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Npc2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject NpcSpawnPoint = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Player = new();
		
		static RobotTalk()
		{
			var places = global::Client.Areas.AreaPlaces.Of("RobotStation", "RobotTalk");
			places.Put(Camera1, nameof(Camera1));
			// All three cameras get identical lens and distance settings, so any difference
			// between the shots has to come from somewhere other than these values.
			Camera1.FollowDistance = 15f;
			Camera1.Fov = 50f;
			Camera1.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Camera2, nameof(Camera2));
			Camera2.FollowDistance = 15f;
			Camera2.Fov = 50f;
			Camera2.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Camera3, nameof(Camera3));
			Camera3.FollowDistance = 15f;
			Camera3.Fov = 50f;
			Camera3.ClippingPlanes = new(0.3f, 1000f);
			// The NPC, spawn and player entries are plain objects with no properties set here.
			// Their field names are their keys, so a rename changes the place they are registered
			// as.
			places.Put(Npc1, nameof(Npc1));
			places.Put(Npc2, nameof(Npc2));
			places.Put(NpcSpawnPoint, nameof(NpcSpawnPoint));
			places.Put(Player, nameof(Player));
		}
	}
}
