///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.Formal_GardenAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Binds the formal garden's area class to its scene and exposes the doorway, drawing activity,
/// stork hotspot, sounds and interactive props placed in it. The constructor registers one trigger,
/// six sounds and three props in collections inherited from AreaData. Its first read of Global, and
/// later of Interactives, runs that class's static constructor to the end, so the registered
/// objects are already configured. Inside each nested class, field initialisers create the objects
/// before the static constructor places them by name and links them together. That happens once per
/// process, so changes made to these objects at run time are seen through later instances too.
/// </summary>
public sealed class Formal_GardenAreaData : global::Client.Physicals.WorldData.AreaData
{
	public Formal_GardenAreaData()
	{
		ClassType = typeof(global::Client.Areas.Formal_Garden);
		SceneName = "Formal_Garden";
		// This is the constructor's first use of Global, so the whole static constructor of that
		// class runs before the entry is stored. If it throws, this constructor fails with a
		// TypeInitializationException, and later uses of Global fail in the same way without a
		// retry.
		TriggerMapping[nameof(Triggers.DoorwayToWorld)] = Global.DoorwayToWorld;
		// Enum names leave out the SceneAudio_ prefix that the fields carry: key "Trees4" leads to
		// SceneAudio_Trees4. A new mapped sound needs an enum member, a field, its setup in Global
		// and a line here.
		FMODEventMapping[nameof(FMODEvents.Trees4)] = Global.SceneAudio_Trees4;
		FMODEventMapping[nameof(FMODEvents.Trees2)] = Global.SceneAudio_Trees2;
		FMODEventMapping[nameof(FMODEvents.FormalGardenAmbience)] = Global.SceneAudio_FormalGardenAmbience;
		FMODEventMapping[nameof(FMODEvents.TreesTransmitter)] = Global.SceneAudio_TreesTransmitter;
		FMODEventMapping[nameof(FMODEvents.Trees)] = Global.SceneAudio_Trees;
		FMODEventMapping[nameof(FMODEvents.Trees3)] = Global.SceneAudio_Trees3;
		// Props go into NewInteractiveObjects, and this first read of Interactives triggers its
		// setup. The list order is Kite, StoneBench2, StoneBench1, which differs from the
		// declaration order, so code that needs a certain prop should not rely on its declared
		// position.
		NewInteractiveObjects.Add(Interactives.Kite);
		NewInteractiveObjects.Add(Interactives.StoneBench2);
		NewInteractiveObjects.Add(Interactives.StoneBench1);
	}
	
	public enum Triggers
	{
		DoorwayToWorld,
	}
	
	/// <summary>
	/// The numeric values follow this order, so Trees4 is 0 and Trees is 4; the digit in a name is
	/// not its value. The constructor keys its mapping by name, so reordering members leaves those
	/// keys unchanged.
	/// </summary>
	public enum FMODEvents
	{
		Trees4,
		Trees2,
		FormalGardenAmbience,
		TreesTransmitter,
		Trees,
		Trees3,
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorwayToWorld = new();
		/// <summary>
		/// The hotspot and the three objects that share its prefix form one unit. The static
		/// constructor links them, so a caller holding only StorkHotspot can reach the camera and
		/// both standing positions.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectNpcHotspot StorkHotspot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera StorkHotspot_Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject StorkHotspot_Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject StorkHotspot_Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_ArtChestOpenPoint2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_ArtStudentsSpawnPoint = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_ArtChestOpenPoint1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup DrawingActivity_SittingPositions = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position5 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position6 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_SittingPositions_Position3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DrawingActivity_DrawingActivityCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_ArtTeacherSpawnPoint = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup DrawingActivity_DrawingPositions = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position6 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position5 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_DrawingPositions_Position2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_CircleCentre = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject DrawingActivity_ArtChestStudentPos = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DrawingActivity_TEst = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DrawingActivity_InitialCam = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject PlayerSpawn = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		/// <summary>
		/// The only sound here of the key type rather than the instance type. It has no FMODEvents
		/// member and no entry in FMODEventMapping, so it is reached through this field.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey SceneAudio_ArtclassBgm = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_FormalGardenAmbience = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Trees = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Trees2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Trees3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_Trees4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_TreesTransmitter = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject ArtChestLocation = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup ActivityLaunchers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_ArtClassActivityLauncher = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.RuntimeObjectActivityLauncher ActivityLaunchers_NRSpider = new();
		
		static Global()
		{
			// The area and group names are literals and are not checked against the class names.
			// They should stay equal to SceneName and to the name of this nested class, as they
			// are now.
			var places = global::Client.Areas.AreaPlaces.Of("Formal_Garden", "Global");
			places.Put(DoorwayToWorld, nameof(DoorwayToWorld));
			DoorwayToWorld.Area = global::Client.Areas.AreaNames.Formal_Garden;
			DoorwayToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// Names the trigger on the World side where the player comes out. It is a bare string,
			// so the compiler will not notice if the trigger in World is renamed; this line must
			// then be changed by hand.
			DoorwayToWorld.TargetTriggerName = "DoorwayToFormalGarden";
			DoorwayToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			DoorwayToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DoorwayToWorld.FadeDuration = 2f;
			places.Put(StorkHotspot, nameof(StorkHotspot));
			// The camera and both positions are linked before their own Put calls further down.
			// This works because the field initialisers have already created them, so the hotspot
			// receives existing objects and not null.
			StorkHotspot.Camera = StorkHotspot_Camera;
			StorkHotspot.PlayerPosition = StorkHotspot_Player;
			StorkHotspot.NpcPosition = StorkHotspot_Npc;
			StorkHotspot.Area = global::Client.Areas.AreaNames.Formal_Garden;
			places.Put(StorkHotspot_Camera, nameof(StorkHotspot_Camera));
			StorkHotspot_Camera.FollowDistance = 15f;
			StorkHotspot_Camera.Fov = 60f;
			StorkHotspot_Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(StorkHotspot_Player, nameof(StorkHotspot_Player));
			places.Put(StorkHotspot_Npc, nameof(StorkHotspot_Npc));
			places.Put(DrawingActivity, nameof(DrawingActivity));
			places.Put(DrawingActivity_ArtChestOpenPoint2, nameof(DrawingActivity_ArtChestOpenPoint2));
			places.Put(DrawingActivity_ArtStudentsSpawnPoint, nameof(DrawingActivity_ArtStudentsSpawnPoint));
			places.Put(DrawingActivity_ArtChestOpenPoint1, nameof(DrawingActivity_ArtChestOpenPoint1));
			places.Put(DrawingActivity_SittingPositions, nameof(DrawingActivity_SittingPositions));
			// Listed by number, although the fields are declared and placed in the order 1, 2, 4,
			// 5, 6, 3. Index 2 is therefore Position3, while the third position passed to Put is
			// Position4. Keep the numeric order here, since code that walks Objects sees this
			// order and not the placement order.
			DrawingActivity_SittingPositions.Objects = [DrawingActivity_SittingPositions_Position1, DrawingActivity_SittingPositions_Position2, DrawingActivity_SittingPositions_Position3, DrawingActivity_SittingPositions_Position4, DrawingActivity_SittingPositions_Position5, DrawingActivity_SittingPositions_Position6];
			places.Put(DrawingActivity_SittingPositions_Position1, nameof(DrawingActivity_SittingPositions_Position1));
			places.Put(DrawingActivity_SittingPositions_Position2, nameof(DrawingActivity_SittingPositions_Position2));
			places.Put(DrawingActivity_SittingPositions_Position4, nameof(DrawingActivity_SittingPositions_Position4));
			places.Put(DrawingActivity_SittingPositions_Position5, nameof(DrawingActivity_SittingPositions_Position5));
			places.Put(DrawingActivity_SittingPositions_Position6, nameof(DrawingActivity_SittingPositions_Position6));
			places.Put(DrawingActivity_SittingPositions_Position3, nameof(DrawingActivity_SittingPositions_Position3));
			places.Put(DrawingActivity_DrawingActivityCamera, nameof(DrawingActivity_DrawingActivityCamera));
			DrawingActivity_DrawingActivityCamera.FollowDistance = 15f;
			DrawingActivity_DrawingActivityCamera.Fov = 35f;
			DrawingActivity_DrawingActivityCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(DrawingActivity_ArtTeacherSpawnPoint, nameof(DrawingActivity_ArtTeacherSpawnPoint));
			places.Put(DrawingActivity_DrawingPositions, nameof(DrawingActivity_DrawingPositions));
			// Sorted by number as well, although placement starts with Position6. Both groups hold
			// six entries, so one index gives the same number in each: index 4 is Position5 for
			// sitting and Position5 for drawing. Adding a place to only one group would break that
			// pairing.
			DrawingActivity_DrawingPositions.Objects = [DrawingActivity_DrawingPositions_Position1, DrawingActivity_DrawingPositions_Position2, DrawingActivity_DrawingPositions_Position3, DrawingActivity_DrawingPositions_Position4, DrawingActivity_DrawingPositions_Position5, DrawingActivity_DrawingPositions_Position6];
			places.Put(DrawingActivity_DrawingPositions_Position6, nameof(DrawingActivity_DrawingPositions_Position6));
			places.Put(DrawingActivity_DrawingPositions_Position4, nameof(DrawingActivity_DrawingPositions_Position4));
			places.Put(DrawingActivity_DrawingPositions_Position1, nameof(DrawingActivity_DrawingPositions_Position1));
			places.Put(DrawingActivity_DrawingPositions_Position5, nameof(DrawingActivity_DrawingPositions_Position5));
			places.Put(DrawingActivity_DrawingPositions_Position3, nameof(DrawingActivity_DrawingPositions_Position3));
			places.Put(DrawingActivity_DrawingPositions_Position2, nameof(DrawingActivity_DrawingPositions_Position2));
			places.Put(DrawingActivity_CircleCentre, nameof(DrawingActivity_CircleCentre));
			places.Put(DrawingActivity_ArtChestStudentPos, nameof(DrawingActivity_ArtChestStudentPos));
			places.Put(DrawingActivity_TEst, nameof(DrawingActivity_TEst));
			DrawingActivity_TEst.FollowDistance = 15f;
			DrawingActivity_TEst.Fov = 60f;
			DrawingActivity_TEst.ClippingPlanes = new(0.3f, 1000f);
			places.Put(DrawingActivity_InitialCam, nameof(DrawingActivity_InitialCam));
			DrawingActivity_InitialCam.FollowDistance = 15f;
			DrawingActivity_InitialCam.Fov = 60f;
			DrawingActivity_InitialCam.ClippingPlanes = new(0.3f, 1000f);
			places.Put(PlayerSpawn, nameof(PlayerSpawn));
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.FollowDistance = 15f;
			// The narrowest view in this area; the others range from 30 to 60. With the same
			// follow distance of 15, it shows the smallest slice of the scene.
			DefaultCamera.Fov = 20f;
			// The only camera in this area given an explicit mode. The others keep whatever mode a
			// new camera object starts with.
			DefaultCamera.Mode = global::Tech.Engine.CameraMode.FollowPlayer;
			DefaultCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_ArtclassBgm, nameof(SceneAudio_ArtclassBgm));
			// Despite the field's name, the event is the World bank's exploration music, so
			// changing that event changes what this field plays as well.
			SceneAudio_ArtclassBgm.FMODEventKey = global::Client.FMOD.Banks.World.bgm.World.bgm_World_Exploration;
			places.Put(SceneAudio_FormalGardenAmbience, nameof(SceneAudio_FormalGardenAmbience));
			SceneAudio_FormalGardenAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.Forest_Woodland_Loop_2a;
			SceneAudio_FormalGardenAmbience.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Trees, nameof(SceneAudio_Trees));
			// Trees, Trees2, Trees3 and Trees4 all use this same receiver event and differ only in
			// the object that carries it. To change the tree sound, change all four assignments,
			// or the emitters will no longer match.
			SceneAudio_Trees.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.TreeAmbienceReceiver;
			SceneAudio_Trees.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Trees2, nameof(SceneAudio_Trees2));
			SceneAudio_Trees2.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.TreeAmbienceReceiver;
			SceneAudio_Trees2.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Trees3, nameof(SceneAudio_Trees3));
			SceneAudio_Trees3.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.TreeAmbienceReceiver;
			SceneAudio_Trees3.FadeOutWhenStopping = true;
			places.Put(SceneAudio_Trees4, nameof(SceneAudio_Trees4));
			SceneAudio_Trees4.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.TreeAmbienceReceiver;
			SceneAudio_Trees4.FadeOutWhenStopping = true;
			places.Put(SceneAudio_TreesTransmitter, nameof(SceneAudio_TreesTransmitter));
			// Uses the transmitter event, unlike the four receivers above, so it must not be
			// folded into them when their key is changed.
			SceneAudio_TreesTransmitter.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.TreeAmbienceTransmitter;
			SceneAudio_TreesTransmitter.FadeOutWhenStopping = true;
			places.Put(ArtChestLocation, nameof(ArtChestLocation));
			places.Put(ActivityLaunchers, nameof(ActivityLaunchers));
			// Only launchers listed here can be found by walking the group. A new launcher needs
			// its own field and Put call and also an entry in this list; index 0 is the art class
			// and index 1 is the nursery rhyme.
			ActivityLaunchers.Objects = [ActivityLaunchers_ArtClassActivityLauncher, ActivityLaunchers_NRSpider];
			places.Put(ActivityLaunchers_ArtClassActivityLauncher, nameof(ActivityLaunchers_ArtClassActivityLauncher));
			ActivityLaunchers_ArtClassActivityLauncher.ActivityType = global::Client.Learning.EngineActivityType.Drawing;
			ActivityLaunchers_ArtClassActivityLauncher.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.ArtClassLauncher;
			// A fixed point written as literal coordinates, unlike the props in Interactives,
			// which take theirs from their own Position. Moving the launcher in the scene does not
			// change these numbers.
			ActivityLaunchers_ArtClassActivityLauncher.InteractionPoint = new(1.1f, 0f, 3f);
			ActivityLaunchers_ArtClassActivityLauncher.ActivityVariation = global::Client.Areas.AreaNames.World;
			places.Put(ActivityLaunchers_NRSpider, nameof(ActivityLaunchers_NRSpider));
			ActivityLaunchers_NRSpider.ActivityType = global::Client.Learning.EngineActivityType.NurseryRhyme;
			// The art class launcher leaves this property at its default; this one sets it
			// explicitly to Static.
			ActivityLaunchers_NRSpider.ActivityLauncherType = global::Client.Activities.ActivityLauncherType.Static;
			ActivityLaunchers_NRSpider.RepresentativeObjectAssetKey = global::Client.Assets.World.Physicals.ActivityLaunchers.NRSpiderLauncher;
			// The activity type says only that this is a nursery rhyme; the data source name picks
			// which one. Another rhyme launcher would keep NurseryRhyme above and change this name
			// along with its asset key.
			ActivityLaunchers_NRSpider.ActivityDataSourceName = global::Client.Activities.ActivityDataSourceMapper.Names.IncyWincySpider;
		}
	}
	
	/// <summary>
	/// Holds the props as pairs, each with the camera used while the player interacts with it. They
	/// live apart from Global, so reading a doorway or a sound does not set them up; reading any
	/// field here sets up all three pairs.
	/// </summary>
	public static class Interactives
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject StoneBench1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera StoneBench1_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject StoneBench2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera StoneBench2_InteractedCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjects.NewInteractiveRuntimeObject Kite = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Kite_InteractedCamera = new();
		
		static Interactives()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Formal_Garden", "Interactives");
			places.Put(StoneBench1, nameof(StoneBench1));
			StoneBench1.Name = "StoneBench1";
			StoneBench1.CustomNameTag = "";
			StoneBench1.PropBones = [];
			// The paired camera gets its distance, field of view and clipping planes only after
			// this block. It can be linked now because its field initialiser has already run.
			StoneBench1.InteractedCamera = StoneBench1_InteractedCamera;
			StoneBench1.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			StoneBench1.UsesLoopingAnimation = true;
			// Makes the bench's own location the place where the player interacts. Position is
			// read after Put, and nothing else in this constructor assigns it, so this line has to
			// stay below the Put call. Moved above it, the line would read the value of a newly
			// created object. The rotation on the next line depends on the same order.
			StoneBench1.InteractionPoint = StoneBench1.Position;
			StoneBench1.InteractionPointRotation = StoneBench1.Rotation;
			StoneBench1.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.SittingBenchEnter;
			// Each of the three props has a different identifier here. When copying this block for
			// a new prop, supply that prop's own value, or two props will refer to the same scene
			// object.
			StoneBench1.SceneObjRef = new("3b5552ab-93d6-5489-b7c7-96bed0f5f8ef");
			places.Put(StoneBench1_InteractedCamera, nameof(StoneBench1_InteractedCamera));
			StoneBench1_InteractedCamera.FollowDistance = 15f;
			StoneBench1_InteractedCamera.Fov = 30f;
			StoneBench1_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(StoneBench2, nameof(StoneBench2));
			StoneBench2.Name = "StoneBench2";
			StoneBench2.CustomNameTag = "";
			StoneBench2.PropBones = [];
			StoneBench2.InteractedCamera = StoneBench2_InteractedCamera;
			StoneBench2.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			StoneBench2.UsesLoopingAnimation = true;
			StoneBench2.InteractionPoint = StoneBench2.Position;
			StoneBench2.InteractionPointRotation = StoneBench2.Rotation;
			// Both benches start the same animation. A change to how the player sits down has to
			// be made in both blocks if the benches are to behave alike.
			StoneBench2.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.SittingBenchEnter;
			StoneBench2.SceneObjRef = new("e261ba3c-2183-5a6b-b136-204167bd0a17");
			places.Put(StoneBench2_InteractedCamera, nameof(StoneBench2_InteractedCamera));
			StoneBench2_InteractedCamera.FollowDistance = 15f;
			StoneBench2_InteractedCamera.Fov = 30f;
			StoneBench2_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Kite, nameof(Kite));
			Kite.Name = "Kite";
			// Differs from Name only in its lower-case first letter, so a case-sensitive
			// comparison treats the two as different strings.
			Kite.CustomNameTag = "kite";
			Kite.PropBones = [];
			Kite.InteractedCamera = Kite_InteractedCamera;
			Kite.InteractedCameraLerpMode = global::Client.Enums.LerpMode.Smooth;
			Kite.UsesLoopingAnimation = true;
			Kite.InteractionPoint = Kite.Position;
			Kite.InteractionPointRotation = Kite.Rotation;
			// The one prop that does not use the bench animation. The remaining settings follow
			// the same pattern as the benches, including the looping flag and the smooth camera
			// blend.
			Kite.PlayerAnimation = global::Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations.KiteEnter;
			Kite.SceneObjRef = new("88c4cd5c-a33f-5597-9cc7-e8e2dfb28392");
			places.Put(Kite_InteractedCamera, nameof(Kite_InteractedCamera));
			Kite_InteractedCamera.FollowDistance = 15f;
			Kite_InteractedCamera.Fov = 30f;
			Kite_InteractedCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
}
