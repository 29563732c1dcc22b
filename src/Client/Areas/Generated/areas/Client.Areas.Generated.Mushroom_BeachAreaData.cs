///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.Mushroom_BeachAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Binds the Mushroom_Beach area class to its scene and exposes the scene's objects in two static
/// groups: Global for sound and MushroomCollector for the activity. The instance constructor reads
/// three sound objects from Global, which forces that group's static setup to finish before the
/// mappings are stored. MushroomCollector is not read there, so its objects are set up only when
/// some code first uses one of its fields. Both groups register their objects through AreaPlaces
/// under the scene name plus their own group name, and share them among all instances of this
/// class.
/// </summary>
public sealed class Mushroom_BeachAreaData : global::Client.Physicals.WorldData.AreaData
{
	public Mushroom_BeachAreaData()
	{
		ClassType = typeof(global::Client.Areas.Mushroom_Beach);
		SceneName = "Mushroom_Beach";
		// Reading Global here runs its static constructor first if needed, so the mapped object
		// already has its event key and fade flag. The base class constructor has run by now, so
		// FMODEventMapping has to be created there or by a base field initializer.
		FMODEventMapping[nameof(FMODEvents.BeachTransmitter)] = Global.SceneAudio_BeachTransmitter;
		FMODEventMapping[nameof(FMODEvents.BeachReceiver)] = Global.SceneAudio_BeachReceiver;
		FMODEventMapping[nameof(FMODEvents.BeachGeneralAmbience)] = Global.SceneAudio_BeachGeneralAmbience;
	}
	
	public enum Triggers
	{
	}
	
	/// <summary>
	/// The member names matter as well as the values: the constructor turns each one into a text
	/// key with nameof. Values follow position, so BeachTransmitter is 0 and BeachGeneralAmbience
	/// is 2; inserting a member in the middle shifts those after it.
	/// </summary>
	public enum FMODEvents
	{
		BeachTransmitter,
		BeachReceiver,
		BeachGeneralAmbience,
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_BeachGeneralAmbience = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_BeachReceiver = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_BeachTransmitter = new();
		
		static Global()
		{
			// The two strings select the set by scene and group. The scene text repeats SceneName
			// and the group text repeats this class's name, but both are plain literals, so a
			// rename of either has to be carried over by hand.
			var places = global::Client.Areas.AreaPlaces.Of("Mushroom_Beach", "Global");
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_BeachGeneralAmbience, nameof(SceneAudio_BeachGeneralAmbience));
			SceneAudio_BeachGeneralAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.BeachGeneralAmbience;
			SceneAudio_BeachGeneralAmbience.FadeOutWhenStopping = true;
			places.Put(SceneAudio_BeachReceiver, nameof(SceneAudio_BeachReceiver));
			SceneAudio_BeachReceiver.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.MonsterKitchen;
			SceneAudio_BeachReceiver.FadeOutWhenStopping = true;
			places.Put(SceneAudio_BeachTransmitter, nameof(SceneAudio_BeachTransmitter));
			SceneAudio_BeachTransmitter.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.MonsterKitchen;
			SceneAudio_BeachTransmitter.FadeOutWhenStopping = true;
		}
	}
	
	/// <summary>
	/// Fields are named by path: the part before the underscore names the parent, as in
	/// Signs_SignPositionA under Signs. The fields are readonly, which fixes the reference only;
	/// the objects stay mutable and a change made by one user is seen by all others.
	/// </summary>
	public static class MushroomCollector
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera ActivityCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey Bgm = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup BotWowPos = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BotWowPos_StudentCelebration1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BotWowPos_StudentCelebration2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject BotWowPos_StudentCelebration3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Centre = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Gate = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject GMMonkeyPosition = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup MushroomSpots = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MushroomSpots_GardenBedA = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MushroomSpots_GardenBedB = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject MushroomSpots_GardenBedC = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Npc = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Signs = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_SignPositionA = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_SignPositionB = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_SignPositionC = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SquirrelWowPos = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject StudentSpawnPoint = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera WowCamera = new();
		
		/// <summary>
		/// Nothing in the area data's constructor triggers this setup, so the first code that reads
		/// a field here pays for it and the objects are not registered before that moment.
		/// </summary>
		static MushroomCollector()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Mushroom_Beach", "MushroomCollector");
			places.Put(ActivityCamera, nameof(ActivityCamera));
			ActivityCamera.FollowDistance = 15f;
			// This camera uses a field of view of 30, narrower than the 50 of WowCamera below,
			// while follow distance and clipping planes are the same for both.
			ActivityCamera.Fov = 30f;
			ActivityCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Bgm, nameof(Bgm));
			places.Put(BotWowPos, nameof(BotWowPos));
			// Array order decides the index of each position: 0 is StudentCelebration1 and 2 is
			// StudentCelebration3. The members already exist at this point, though they are put
			// only in the lines that follow.
			BotWowPos.Objects = [BotWowPos_StudentCelebration1, BotWowPos_StudentCelebration2, BotWowPos_StudentCelebration3];
			places.Put(BotWowPos_StudentCelebration1, nameof(BotWowPos_StudentCelebration1));
			places.Put(BotWowPos_StudentCelebration2, nameof(BotWowPos_StudentCelebration2));
			places.Put(BotWowPos_StudentCelebration3, nameof(BotWowPos_StudentCelebration3));
			places.Put(Centre, nameof(Centre));
			places.Put(Gate, nameof(Gate));
			places.Put(GMMonkeyPosition, nameof(GMMonkeyPosition));
			places.Put(MushroomSpots, nameof(MushroomSpots));
			// Beds A, B and C take indexes 0, 1 and 2, the same order as the sign positions in
			// Signs, so one index picks the bed and sign with the same letter. Reordering one list
			// alone would break that match.
			MushroomSpots.Objects = [MushroomSpots_GardenBedA, MushroomSpots_GardenBedB, MushroomSpots_GardenBedC];
			places.Put(MushroomSpots_GardenBedA, nameof(MushroomSpots_GardenBedA));
			places.Put(MushroomSpots_GardenBedB, nameof(MushroomSpots_GardenBedB));
			places.Put(MushroomSpots_GardenBedC, nameof(MushroomSpots_GardenBedC));
			places.Put(Npc, nameof(Npc));
			places.Put(Player, nameof(Player));
			places.Put(Signs, nameof(Signs));
			Signs.Objects = [Signs_SignPositionA, Signs_SignPositionB, Signs_SignPositionC];
			places.Put(Signs_SignPositionA, nameof(Signs_SignPositionA));
			places.Put(Signs_SignPositionB, nameof(Signs_SignPositionB));
			places.Put(Signs_SignPositionC, nameof(Signs_SignPositionC));
			places.Put(SquirrelWowPos, nameof(SquirrelWowPos));
			places.Put(StudentSpawnPoint, nameof(StudentSpawnPoint));
			places.Put(WowCamera, nameof(WowCamera));
			WowCamera.FollowDistance = 15f;
			WowCamera.Fov = 50f;
			WowCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
}
