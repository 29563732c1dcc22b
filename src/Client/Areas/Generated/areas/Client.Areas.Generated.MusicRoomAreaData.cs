///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.MusicRoomAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the MusicRoom area: its class, its scene name, a doorway to the World area, two
/// cameras and the places used by the song activity. The instance constructor maps the doorway, and
/// that read of Global runs the group's static setup, so the doorway is fully configured before it
/// enters TriggerMapping. SongActivity is set up separately, on first use of one of its fields.
/// Both groups register their objects through AreaPlaces with the MusicRoom scene name and keep
/// them in static fields shared by all instances.
/// </summary>
public sealed class MusicRoomAreaData : global::Client.Physicals.WorldData.AreaData
{
	public MusicRoomAreaData()
	{
		ClassType = typeof(global::Client.Areas.MusicRoom);
		SceneName = "MusicRoom";
		// Stored under the text "DoorwayMusicroomToWorld", taken from the enum member. The enum
		// member and the field in Global share that name but are separate symbols, so they must be
		// renamed together to stay in step.
		TriggerMapping[nameof(Triggers.DoorwayMusicroomToWorld)] = Global.DoorwayMusicroomToWorld;
	}
	
	public enum Triggers
	{
		DoorwayMusicroomToWorld,
	}
	
	public enum FMODEvents
	{
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay DoorwayMusicroomToWorld = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera OutroCamera = new();
		
		static Global()
		{
			var places = global::Client.Areas.AreaPlaces.Of("MusicRoom", "Global");
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.FollowDistance = 15f;
			DefaultCamera.Fov = 35f;
			DefaultCamera.ClippingPlanes = new(0.3f, 1000f);
			places.Put(DoorwayMusicroomToWorld, nameof(DoorwayMusicroomToWorld));
			DoorwayMusicroomToWorld.Area = global::Client.Areas.AreaNames.MusicRoom;
			DoorwayMusicroomToWorld.TargetArea = global::Client.Areas.AreaNames.World;
			// The far end of the doorway is named by text, not by a symbol, so the compiler cannot
			// check it. It has to equal the name of a trigger in the World area, and a rename
			// there must be repeated here.
			DoorwayMusicroomToWorld.TargetTriggerName = "DoorwayWorldToMusicroom";
			DoorwayMusicroomToWorld.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			// Black with full alpha, used with the circle fade and the duration of 2 set on the
			// next line.
			DoorwayMusicroomToWorld.FadeColor = new(0f, 0f, 0f, 1f);
			DoorwayMusicroomToWorld.FadeDuration = 2f;
			places.Put(OutroCamera, nameof(OutroCamera));
			OutroCamera.FollowDistance = 15f;
			OutroCamera.Fov = 30f;
			OutroCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
	
	public static class SongActivity
	{
		public static readonly global::Client.EditorWorldData.RuntimeObject HelloSong = new();
		/// <summary>
		/// A group nested under HelloSong. The nesting shows only in the field names; no property
		/// set here links HelloSong to this group, so code needing the buildings has to read this
		/// field.
		/// </summary>
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup HelloSong_Buildings = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject HelloSong_Buildings_Building1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject HelloSong_Buildings_Building2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject HelloSong_Buildings_Building3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject HelloSong_Buildings_Building4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Musician1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Musician2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Musician3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Musician4 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectGroup Signs = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_Sign1 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_Sign2 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_Sign3 = new();
		public static readonly global::Client.EditorWorldData.RuntimeObject Signs_Sign4 = new();
		
		static SongActivity()
		{
			var places = global::Client.Areas.AreaPlaces.Of("MusicRoom", "SongActivity");
			places.Put(HelloSong, nameof(HelloSong));
			places.Put(HelloSong_Buildings, nameof(HelloSong_Buildings));
			// Four buildings in numeric order, so Building1 is at index 0 and Building4 at index
			// 3.
			HelloSong_Buildings.Objects = [HelloSong_Buildings_Building1, HelloSong_Buildings_Building2, HelloSong_Buildings_Building3, HelloSong_Buildings_Building4];
			places.Put(HelloSong_Buildings_Building1, nameof(HelloSong_Buildings_Building1));
			places.Put(HelloSong_Buildings_Building2, nameof(HelloSong_Buildings_Building2));
			places.Put(HelloSong_Buildings_Building3, nameof(HelloSong_Buildings_Building3));
			places.Put(HelloSong_Buildings_Building4, nameof(HelloSong_Buildings_Building4));
			places.Put(Musician1, nameof(Musician1));
			places.Put(Musician2, nameof(Musician2));
			places.Put(Musician3, nameof(Musician3));
			places.Put(Musician4, nameof(Musician4));
			places.Put(Signs, nameof(Signs));
			// The order here is not numeric: index 0 is Sign2, 1 is Sign3, 2 is Sign1 and 3 is
			// Sign4. Code that walks the group must not take index + 1 as the sign number; use the
			// named fields when a particular sign is wanted.
			Signs.Objects = [Signs_Sign2, Signs_Sign3, Signs_Sign1, Signs_Sign4];
			places.Put(Signs_Sign1, nameof(Signs_Sign1));
			places.Put(Signs_Sign2, nameof(Signs_Sign2));
			places.Put(Signs_Sign3, nameof(Signs_Sign3));
			places.Put(Signs_Sign4, nameof(Signs_Sign4));
		}
	}
}
