///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController.StudentSpellfightingAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController;

/// <summary>
/// Supplies the animation names for spell fights on a player controller, with layer groups and
/// parameter keys. The strings use two spellings of the prefix, and the identifiers repeat the
/// difference, so names cannot safely be assembled from one common prefix.
/// </summary>
public class StudentSpellfightingAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation SpellFightingCasting = new("SpellFighting_Casting");
	public static readonly global::Client.Animation SpellFightingIdle = new("SpellFighting_Idle");
	public static readonly global::Client.Animation SpellFightingStun = new("SpellFighting_Stun");
	/// <summary>
	/// Contains SpellFighting_Stun as its prefix, so test for the exact name when telling the stun
	/// from its recovery.
	/// </summary>
	public static readonly global::Client.Animation SpellFightingStunRecover = new("SpellFighting_Stun_Recover");
	public static readonly global::Client.Animation SpellFightingCastMaxLaunch = new("SpellFighting_Cast_Max_Launch");
	/// <summary>
	/// From here to SpellfightingCastFail the prefix has a lower-case f, while the five fields
	/// above use a capital F. An ordinal string comparison treats the two as different, so keep
	/// each literal's casing as it is.
	/// </summary>
	public static readonly global::Client.Animation SpellfightingYay = new("Spellfighting_Yay");
	public static readonly global::Client.Animation SpellfightingNay = new("Spellfighting_Nay");
	public static readonly global::Client.Animation SpellfightingSuperwow = new("Spellfighting_Superwow");
	public static readonly global::Client.Animation SpellfightingWow = new("Spellfighting_Wow");
	public static readonly global::Client.Animation SpellfightingCastFail = new("Spellfighting_Cast_Fail");
	
	public static class TopLayer
	{
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		public const int Index = 2;
		/// <summary>
		/// Fully qualified use is needed to tell this from TopLayer.NewState, whose text is
		/// identical.
		/// </summary>
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// Usable as FooLayer-style scoping for keys, but not static, so that it can extend the base
	/// Parameters and expose its constants.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
