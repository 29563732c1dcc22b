///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController.StudentFishingAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController;

/// <summary>
/// Supplies the fishing animation names, two indexed layers and the parameter keys for a player
/// animation controller, all fixed at type initialisation or compile time, with no logic of its
/// own.
/// </summary>
public class StudentFishingAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FishingSitAndCast = new("Fishing_SitAndCast");
	public static readonly global::Client.Animation FishingIdle = new("Fishing_Idle");
	/// <summary>
	/// Differs from FishingIdle by its suffix alone. The two are separate names, so code that
	/// checks for one does not also match the other.
	/// </summary>
	public static readonly global::Client.Animation FishingIdleActive = new("Fishing_Idle_Active");
	public static readonly global::Client.Animation FishingPull = new("Fishing_Pull");
	public static readonly global::Client.Animation FishingGetup = new("Fishing_Getup");
	
	public static class TopLayer
	{
		/// <summary>
		/// A compile-time constant, so reading it does not run the static initialisers of the
		/// Animation fields below.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		public const int Index = 2;
		/// <summary>
		/// Must be written with its layer name outside this class, because TopLayer has a field of
		/// the same name and the outer class declares none.
		/// </summary>
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// The four keys are plain strings, not Animation values, so the compiler keeps them from
		/// being passed where an Animation is required.
		/// </summary>
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
	}
}
