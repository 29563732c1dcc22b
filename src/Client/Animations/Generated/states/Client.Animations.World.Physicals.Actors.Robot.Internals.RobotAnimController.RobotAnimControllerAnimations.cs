///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Robot.Internals.RobotAnimController.RobotAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Robot.Internals.RobotAnimController;

/// <summary>
/// Names three animations of a robot controller, on top of those inherited from ActorAnimations.
/// Another class of the same name exists in the namespace without "Internals", so code that imports
/// both namespaces must qualify the name.
/// </summary>
public class RobotAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation IdleStill = new("Idle_Still");
	
	/// <summary>
	/// Adds no parameters, so it offers exactly the inherited ones.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
