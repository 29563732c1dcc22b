///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Cat.CatController.CatControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Cat.CatController;

/// <summary>
/// Pairs the cat's shared animations with the parameter names Interacted and Random, extending
/// ActorAnimations and its Parameters class.
/// </summary>
public class CatControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle1 = new("Idle1");
	public static readonly global::Client.Animation Idle2 = new("Idle2");
	/// <summary>
	/// There is one transition object for each direction between the two idles: this one goes from
	/// Idle1 to Idle2, the next goes back. The string is "Transition_Idle_1to2", with underscores
	/// the identifier lacks.
	/// </summary>
	public static readonly global::Client.Animation TransitionIdle1to2 = new("Transition_Idle_1to2");
	public static readonly global::Client.Animation TransitionIdle2to1 = new("Transition_Idle_2to1");
	public static readonly global::Client.Animation Walk = new("Walk");
	/// <summary>
	/// The four breaks are named for sitting and use "Sit_Break" plus a number.
	/// </summary>
	public static readonly global::Client.Animation SitBreak1 = new("Sit_Break1");
	public static readonly global::Client.Animation SitBreak2 = new("Sit_Break2");
	public static readonly global::Client.Animation SitBreak3 = new("Sit_Break3");
	public static readonly global::Client.Animation SitBreak4 = new("Sit_Break4");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
	}
}
