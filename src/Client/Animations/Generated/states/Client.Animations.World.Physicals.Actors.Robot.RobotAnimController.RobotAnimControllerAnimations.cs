///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Robot.RobotAnimController.RobotAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Robot.RobotAnimController;

/// <summary>
/// Names the animations of the robot controller for moving, reacting and handling a storybook, and
/// inherits the common ones from ActorAnimations. The class of the same name in the "Internals"
/// namespace is a separate type with only Walk, Activate and IdleStill; the two share no fields,
/// although these three strings are equal.
/// </summary>
public class RobotAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation IdleStill = new("Idle_Still");
	public static readonly global::Client.Animation Run = new("Run");
	public static readonly global::Client.Animation Wave = new("Wave");
	public static readonly global::Client.Animation Wow = new("Wow");
	public static readonly global::Client.Animation Attention = new("Attention");
	public static readonly global::Client.Animation Point = new("Point");
	public static readonly global::Client.Animation Nay = new("Nay");
	/// <summary>
	/// Superyay and Superwow are names of their own beside Yay and Wow, written with a lower-case
	/// second word in both the identifier and the string.
	/// </summary>
	public static readonly global::Client.Animation Superyay = new("Superyay");
	public static readonly global::Client.Animation Yay = new("Yay");
	public static readonly global::Client.Animation Superwow = new("Superwow");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	
	/// <summary>
	/// Empty apart from what it inherits, yet it is a distinct type, so code can refer to the
	/// parameters through this controller's class as it does for controllers that add some.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
