///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.FishingHole_CaveAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Ties the fishing cave's area class to its scene and gives the rest of the client typed handles
/// to the objects and sounds placed there. The constructor fills members inherited from AreaData
/// and reads one sound from Global, which makes the runtime finish Global's static constructor
/// first. It does not touch FishingActivity, whose setup waits until other code first uses that
/// class. In both nested classes the field initialisers create the objects, then the static
/// constructor passes them to Put by name and sets their properties. These objects are static, so
/// instances of this class share them.
/// </summary>
public sealed class FishingHole_CaveAreaData : global::Client.Physicals.WorldData.AreaData
{
	public FishingHole_CaveAreaData()
	{
		ClassType = typeof(global::Client.Areas.FishingHole_Cave);
		SceneName = "FishingHole_Cave";
		// The key is the enum member's name, "CaveAmbience", while the value is the field with the
		// SceneAudio_ prefix. Renaming the enum member changes the key, so lookups that spell the
		// string out would have to change with it.
		FMODEventMapping[nameof(FMODEvents.CaveAmbience)] = Global.SceneAudio_CaveAmbience;
	}
	
	/// <summary>
	/// Has no members because the constructor adds nothing to TriggerMapping for this area.
	/// </summary>
	public enum Triggers
	{
	}
	
	public enum FMODEvents
	{
		CaveAmbience,
	}
	
	public static class FishingActivity
	{
		public static readonly global::Client.EditorWorldData.RuntimeObject Bait = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera Camera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraCastingRod = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraInitial = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera CameraLookUp = new();
		/// <summary>
		/// An underscore separates a parent from its child: LeftSpawnPoints_FishSpawn1 sits under
		/// LeftSpawnPoints and becomes the first entry of that group's Objects.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup LeftSpawnPoints = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LeftSpawnPoints_FishSpawn1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LeftSpawnPoints_FishSpawn2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LeftSpawnPoints_FishSpawn3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject LeftSpawnPoints_FishSpawn4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject NPCSpot = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Pelicans = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Pelicans_Pelican1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Pelicans_Pelican2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Pelicans_Pelican3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup RightSpawnPoints = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RightSpawnPoints_FishSpawn1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RightSpawnPoints_FishSpawn2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RightSpawnPoints_FishSpawn3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject RightSpawnPoints_FishSpawn4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup WowMoment = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera WowMoment_Cam1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject WowMoment_PlayerDancing = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject WowMoment_WowFishCenter = new();
		
		static FishingActivity()
		{
			// Both strings are plain literals that repeat the scene name and this class's name.
			// Renaming the class does not update them, whereas the names passed to Put below
			// follow their fields through nameof.
			var places = global::Client.Areas.AreaPlaces.Of("FishingHole_Cave", "FishingActivity");
			places.Put(Bait, nameof(Bait));
			places.Put(Camera, nameof(Camera));
			Camera.FollowDistance = 15f;
			Camera.Fov = 40f;
			// Near plane first, then far plane: geometry closer than 0.3 or farther than 1000
			// units from the camera is cut off.
			Camera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraCastingRod, nameof(CameraCastingRod));
			CameraCastingRod.FollowDistance = 15f;
			CameraCastingRod.Fov = 40f;
			CameraCastingRod.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraInitial, nameof(CameraInitial));
			CameraInitial.FollowDistance = 15f;
			CameraInitial.Fov = 40f;
			CameraInitial.ClippingPlanes = new(0.3f, 1000f);
			places.Put(CameraLookUp, nameof(CameraLookUp));
			CameraLookUp.FollowDistance = 15f;
			CameraLookUp.Fov = 40f;
			CameraLookUp.ClippingPlanes = new(0.3f, 1000f);
			places.Put(LeftSpawnPoints, nameof(LeftSpawnPoints));
			// The four spawn points have not been through Put yet, but field initialisers run
			// before this body, so none of them is null here. Index 0 is FishSpawn1 and index 3 is
			// FishSpawn4.
			LeftSpawnPoints.Objects = [LeftSpawnPoints_FishSpawn1, LeftSpawnPoints_FishSpawn2, LeftSpawnPoints_FishSpawn3, LeftSpawnPoints_FishSpawn4];
			places.Put(LeftSpawnPoints_FishSpawn1, nameof(LeftSpawnPoints_FishSpawn1));
			places.Put(LeftSpawnPoints_FishSpawn2, nameof(LeftSpawnPoints_FishSpawn2));
			places.Put(LeftSpawnPoints_FishSpawn3, nameof(LeftSpawnPoints_FishSpawn3));
			places.Put(LeftSpawnPoints_FishSpawn4, nameof(LeftSpawnPoints_FishSpawn4));
			places.Put(NPCSpot, nameof(NPCSpot));
			places.Put(Pelicans, nameof(Pelicans));
			Pelicans.Objects = [Pelicans_Pelican1, Pelicans_Pelican2, Pelicans_Pelican3];
			places.Put(Pelicans_Pelican1, nameof(Pelicans_Pelican1));
			places.Put(Pelicans_Pelican2, nameof(Pelicans_Pelican2));
			places.Put(Pelicans_Pelican3, nameof(Pelicans_Pelican3));
			places.Put(Player, nameof(Player));
			places.Put(RightSpawnPoints, nameof(RightSpawnPoints));
			RightSpawnPoints.Objects = [RightSpawnPoints_FishSpawn1, RightSpawnPoints_FishSpawn2, RightSpawnPoints_FishSpawn3, RightSpawnPoints_FishSpawn4];
			places.Put(RightSpawnPoints_FishSpawn1, nameof(RightSpawnPoints_FishSpawn1));
			places.Put(RightSpawnPoints_FishSpawn2, nameof(RightSpawnPoints_FishSpawn2));
			places.Put(RightSpawnPoints_FishSpawn3, nameof(RightSpawnPoints_FishSpawn3));
			places.Put(RightSpawnPoints_FishSpawn4, nameof(RightSpawnPoints_FishSpawn4));
			places.Put(WowMoment, nameof(WowMoment));
			places.Put(WowMoment_Cam1, nameof(WowMoment_Cam1));
			WowMoment_Cam1.FollowDistance = 15f;
			// Narrower than the 40 used by the four cameras above, so at the same follow distance
			// of 15 the shot is framed more tightly.
			WowMoment_Cam1.Fov = 27f;
			WowMoment_Cam1.ClippingPlanes = new(0.3f, 1000f);
			places.Put(WowMoment_PlayerDancing, nameof(WowMoment_PlayerDancing));
			places.Put(WowMoment_WowFishCenter, nameof(WowMoment_WowFishCenter));
		}
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_CaveAmbience = new();
		/// <summary>
		/// Carries only an event key. Unlike SceneAudio_CaveAmbience it is absent from
		/// FMODEventMapping, so code that wants this music has to reach it through this field.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventKey SceneAudio_FishingBgm = new();
		
		static Global()
		{
			var places = global::Client.Areas.AreaPlaces.Of("FishingHole_Cave", "Global");
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_CaveAmbience, nameof(SceneAudio_CaveAmbience));
			SceneAudio_CaveAmbience.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.FishingCave;
			SceneAudio_CaveAmbience.FadeOutWhenStopping = true;
			places.Put(SceneAudio_FishingBgm, nameof(SceneAudio_FishingBgm));
			// This event is listed under the Fishing bank, while the ambience above comes from
			// World. FMOD can play an event only once its bank is loaded, so the two sounds depend
			// on different banks.
			SceneAudio_FishingBgm.FMODEventKey = global::Client.FMOD.Banks.Fishing.bgm.Activities.Fishing.fishingMusic;
		}
	}
}
