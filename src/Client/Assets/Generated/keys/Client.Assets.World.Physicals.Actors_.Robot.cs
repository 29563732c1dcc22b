///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Robot.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_;

public enum Robot
{
	RobotAnimController,
	RobotButtons,
	RobotProgressBar,
	RobotWorldCanvas,
}
