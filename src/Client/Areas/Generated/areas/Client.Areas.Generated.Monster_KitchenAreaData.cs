///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.Monster_KitchenAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Ties the Monster_Kitchen area class to its scene name and holds the objects placed in that scene
/// as static fields. Building an instance stores one ambience object in FMODEventMapping, and that
/// read of MonsterActivity makes its static constructor run if it has not run yet. The static
/// constructor passes each object to the AreaPlaces set for this scene and group, then fills in
/// camera, group and sound settings. Because the objects are static, all instances of this class
/// share them.
/// </summary>
public sealed class Monster_KitchenAreaData : global::Client.Physicals.WorldData.AreaData
{
	public Monster_KitchenAreaData()
	{
		ClassType = typeof(global::Client.Areas.Monster_Kitchen);
		SceneName = "Monster_Kitchen";
		// The key is the enum member's name as text, "MonsterKitchenAmb", so renaming the member
		// changes the key that lookups must use.
		FMODEventMapping[nameof(FMODEvents.MonsterKitchenAmb)] = MonsterActivity.SceneAudio_MonsterKitchenAmb;
	}
	
	public enum Triggers
	{
	}
	
	public enum FMODEvents
	{
		MonsterKitchenAmb,
	}
	
	public static class MonsterActivity
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Answers = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Answers_Answer1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Answers_Answer2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Answers_Answer3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera MainCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Monsters = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Monsters_Monster1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Monsters_Monster2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Monsters_Monster3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Player = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject SceneAudio = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectFMODEventInstance SceneAudio_MonsterKitchenAmb = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera WowCamera = new();
		
		/// <summary>
		/// Runs once, on the first access to a field of this class, after the field initializers
		/// above have created the objects. An exception here would surface as a
		/// TypeInitializationException and leave the class unusable for the rest of the process.
		/// </summary>
		static MonsterActivity()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Monster_Kitchen", "MonsterActivity");
			places.Put(Answers, nameof(Answers));
			// The group holds references to the same instances that are put one by one below, so
			// their later setup is visible through the group too. Index 0 is Answer1.
			Answers.Objects = [Answers_Answer1, Answers_Answer2, Answers_Answer3];
			places.Put(Answers_Answer1, nameof(Answers_Answer1));
			places.Put(Answers_Answer2, nameof(Answers_Answer2));
			places.Put(Answers_Answer3, nameof(Answers_Answer3));
			places.Put(MainCamera, nameof(MainCamera));
			MainCamera.FollowDistance = 15f;
			MainCamera.Fov = 50f;
			MainCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(Monsters, nameof(Monsters));
			Monsters.Objects = [Monsters_Monster1, Monsters_Monster2, Monsters_Monster3];
			places.Put(Monsters_Monster1, nameof(Monsters_Monster1));
			places.Put(Monsters_Monster2, nameof(Monsters_Monster2));
			places.Put(Monsters_Monster3, nameof(Monsters_Monster3));
			places.Put(Player, nameof(Player));
			places.Put(SceneAudio, nameof(SceneAudio));
			places.Put(SceneAudio_MonsterKitchenAmb, nameof(SceneAudio_MonsterKitchenAmb));
			SceneAudio_MonsterKitchenAmb.FMODEventKey = global::Client.FMOD.Banks.World.sfx.Ambience.MonsterKitchen;
			SceneAudio_MonsterKitchenAmb.FadeOutWhenStopping = true;
			places.Put(WowCamera, nameof(WowCamera));
			WowCamera.FollowDistance = 15f;
			WowCamera.Fov = 50f;
			WowCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
}
