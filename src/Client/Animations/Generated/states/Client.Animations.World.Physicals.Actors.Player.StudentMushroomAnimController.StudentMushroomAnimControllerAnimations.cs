///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController;

/// <summary>
/// Gathers the names used to animate a player around mushroom, stun and updraft effects, with
/// per-layer groups and parameter keys beside them. One name, Mushroom_Grab, is offered both at the
/// outer level and in TopLayer, so the qualifier a caller writes decides which field is used.
/// </summary>
public class StudentMushroomAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation MushroomStunRecover = new("Mushroom_Stun_Recover");
	public static readonly global::Client.Animation Vomit = new("Vomit");
	/// <summary>
	/// The stun names form a set of start, idle and recover, but they are declared with recover
	/// first. Do not read the field order as the order of play.
	/// </summary>
	public static readonly global::Client.Animation MushroomStun = new("Mushroom_Stun");
	public static readonly global::Client.Animation MushroomStunIdle = new("Mushroom_Stun_Idle");
	public static readonly global::Client.Animation WowLookUp = new("Wow_LookUp");
	public static readonly global::Client.Animation WowLeapForward = new("Wow_LeapForward");
	/// <summary>
	/// Built from the same text as TopLayer.MushroomGrab but a separate field. Use this one without
	/// a layer index from this class, and the nested one together with TopLayer.Index.
	/// </summary>
	public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
	public static readonly global::Client.Animation MushroomWow = new("Mushroom_Wow");
	public static readonly global::Client.Animation MushroomWow2 = new("Mushroom_Wow2");
	public static readonly global::Client.Animation Updraft = new("Updraft");
	public static readonly global::Client.Animation UpdraftExit = new("Updraft_Exit");
	public static readonly global::Client.Animation UpdraftLoop = new("Updraft_Loop");
	
	public static class TopLayer
	{
		public const int Index = 1;
		/// <summary>
		/// Inside TopLayer the simple name MushroomGrab means this field, since it hides the outer
		/// one; code there would need the outer class name to reach the other.
		/// </summary>
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// The constant's value equals its identifier, so nameof would give the same text; renaming
		/// only the identifier would break that match.
		/// </summary>
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
