///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.InternalsRobot.RobotAnimController.RobotAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.InternalsRobot.RobotAnimController;

/// <summary>
/// Declares no states or parameters of its own, so whatever a caller reaches through this type or
/// its nested Parameters is inherited from ActorAnimations.
/// </summary>
public class RobotAnimControllerAnimations : global::ActorAnimations
{
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
