///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Chicken.ChickenController.ChickenControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Chicken.ChickenController;

/// <summary>
/// Pairs the chicken's shared animations with the parameter names Interacted and Random, extending
/// ActorAnimations and its Parameters class.
/// </summary>
public class ChickenControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	/// <summary>
	/// Plain breaks, numbered 1 to 3 and spelled without an underscore; SitBreak1 below is a
	/// different animation whose string is "Sit_Break1".
	/// </summary>
	public static readonly global::Client.Animation Break1 = new("Break1");
	public static readonly global::Client.Animation Break2 = new("Break2");
	public static readonly global::Client.Animation Break3 = new("Break3");
	public static readonly global::Client.Animation Idle1 = new("Idle1");
	public static readonly global::Client.Animation Idle2 = new("Idle2");
	public static readonly global::Client.Animation Run = new("Run");
	/// <summary>
	/// Moving between the two idles has its own animation in each direction, so choose by the
	/// current idle: 1to2 from Idle1, 2to1 from Idle2.
	/// </summary>
	public static readonly global::Client.Animation TransitionIdle1to2 = new("Transition_Idle_1to2");
	public static readonly global::Client.Animation TransitionIdle2to1 = new("Transition_Idle_2to1");
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation SitBreak1 = new("Sit_Break1");
	
	/// <summary>
	/// Hides the inherited Parameters but derives from it, so base constants stay reachable.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
	}
}
