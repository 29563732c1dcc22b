///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Areas.Generated.Observatory_TowerAreaData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Areas.Generated;

/// <summary>
/// Describes the Observatory_Tower area: constructing it records the area class and scene name and
/// maps its one trigger by name. Reading Global.MainDoorway there runs Global's static constructor
/// first, so the mapped doorway is already configured.
/// </summary>
public sealed class Observatory_TowerAreaData : global::Client.Physicals.WorldData.AreaData
{
	public Observatory_TowerAreaData()
	{
		ClassType = typeof(global::Client.Areas.Observatory_Tower);
		SceneName = "Observatory_Tower";
		TriggerMapping[nameof(Triggers.MainDoorway)] = Global.MainDoorway;
	}
	
	public enum Triggers
	{
		MainDoorway,
	}
	
	public enum FMODEvents
	{
	}
	
	public static class Global
	{
		public static readonly global::Client.EditorWorldData.RuntimeObjectTriggerDoorWay MainDoorway = new();
		public static readonly global::Client.EditorWorldData.RuntimeObjectCamera DefaultCamera = new();
		
		/// <summary>
		/// The field initializers above run before this body, so both objects exist when they are
		/// registered and filled in.
		/// </summary>
		static Global()
		{
			var places = global::Client.Areas.AreaPlaces.Of("Observatory_Tower", "Global");
			places.Put(MainDoorway, nameof(MainDoorway));
			MainDoorway.Area = global::Client.Areas.AreaNames.Observatory_Tower;
			MainDoorway.TargetArea = global::Client.Areas.AreaNames.Bedroom;
			// Plain text, so the compiler won't notice if the matching trigger in Bedroom is
			// renamed.
			MainDoorway.TargetTriggerName = "DoorwayToWorld";
			MainDoorway.Transition = global::Client.Areas.Transitions.TransitionType.CircleFade;
			places.Put(DefaultCamera, nameof(DefaultCamera));
			DefaultCamera.Fov = 60f;
			DefaultCamera.ClippingPlanes = new(0.3f, 1000f);
		}
	}
}
