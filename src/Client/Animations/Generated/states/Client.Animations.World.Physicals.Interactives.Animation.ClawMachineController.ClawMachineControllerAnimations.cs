///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.ClawMachineController.ClawMachineControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.ClawMachineController;

/// <summary>
/// Names the claw machine's animations and parameters without deriving from ActorAnimations, so the
/// common animations are not available through this class.
/// </summary>
public class ClawMachineControllerAnimations
{
	public static readonly global::Client.Animation ClawMachineIdle = new("ClawMachine_Idle");
	public static readonly global::Client.Animation ClawMachineUse = new("ClawMachine_Use");
	
	/// <summary>
	/// No new modifier is needed, as the outer class inherits no Parameters to hide. The common
	/// parameter names are still inherited.
	/// </summary>
	public class Parameters : global::ActorAnimations.Parameters
	{
		public const string Enter = "Enter";
		public const string Exit = "Exit";
	}
}
