///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Lizard.LizardController.LizardControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Lizard.LizardController;

/// <summary>
/// Pairs the lizard's shared animations with the parameter names Interacted, Random and Enter.
/// </summary>
public class LizardControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Break1 = new("Break1");
	public static readonly global::Client.Animation Break2 = new("Break2");
	public static readonly global::Client.Animation Break3 = new("Break3");
	public static readonly global::Client.Animation Break4 = new("Break4");
	/// <summary>
	/// A Client.Animation, whereas Parameters.Enter is a string constant with the same text;
	/// qualify the name to get the one you mean.
	/// </summary>
	public static readonly global::Client.Animation Enter = new("Enter");
	public static readonly global::Client.Animation Exit = new("Exit");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Walk = new("Walk");
	/// <summary>
	/// Separate from both Exit and Idle, with the string "Exit_Idle".
	/// </summary>
	public static readonly global::Client.Animation ExitIdle = new("Exit_Idle");
	
	/// <summary>
	/// Extends and hides the inherited Parameters. Exit exists as an animation but not as a
	/// constant declared here.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
		public const string Enter = "Enter";
	}
}
