///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Robot.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

/// <summary>
/// Keys for the robot's assets, which differ in kind, so a caller must pick the asset type that
/// suits each key.
/// </summary>
public enum Robot
{
	RobotAnimController,
	RobotButtons,
	RobotProgressBar,
	RobotWorldCanvas,
}
