///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController;

/// <summary>
/// Names the firework animations, the layer indexes and the parameter keys of a player animation
/// controller as static members, so callers share one spelling of each string. The outer fields
/// belong to no named layer, while TopLayer and FaceLayer each carry an index to be used with their
/// own fields.
/// </summary>
public class StudentFireworkAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FireworkBacktrack = new("Firework_Backtrack");
	public static readonly global::Client.Animation FireworkCelebrate2 = new("Firework_Celebrate2");
	public static readonly global::Client.Animation FireworkIdle = new("Firework_Idle");
	public static readonly global::Client.Animation FireworkLaunch = new("Firework_Launch");
	/// <summary>
	/// Two numbered variants exist and neither is a default: there is no unnumbered TryAgain field,
	/// so a caller has to choose one explicitly.
	/// </summary>
	public static readonly global::Client.Animation FireworkTryAgain1 = new("Firework_TryAgain1");
	public static readonly global::Client.Animation FireworkTryAgain2 = new("Firework_TryAgain2");
	public static readonly global::Client.Animation FireworkIgnite = new("Firework_Ignite");
	public static readonly global::Client.Animation FireworkCelebrate1 = new("Firework_Celebrate1");
	/// <summary>
	/// The only outer field without the Firework prefix, so a search or filter on that prefix
	/// misses it.
	/// </summary>
	public static readonly global::Client.Animation WowLookUp = new("Wow_LookUp");
	
	public static class TopLayer
	{
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		/// <summary>
		/// Shares its text with FaceLayer.NewState, so the string alone does not tell which layer
		/// is meant; the Index has to go with it.
		/// </summary>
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
	
	/// <summary>
	/// Hides the inherited nested type of the same name while still deriving from it, so keys from
	/// both levels are reachable through this one.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
