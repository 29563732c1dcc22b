///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Pig.PigController.PigControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Pig.PigController;

/// <summary>
/// Pairs the pig's shared animations, a single idle, an activation, a walk and three breaks, with
/// two parameter names.
/// </summary>
public class PigControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation Break1 = new("Break1");
	public static readonly global::Client.Animation Break2 = new("Break2");
	public static readonly global::Client.Animation Break3 = new("Break3");
	
	/// <summary>
	/// Neither Interacted nor Random matches an animation name above, so these strings cannot be
	/// used to find a Client.Animation. The "new" modifier hides the inherited Parameters.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
	}
}
