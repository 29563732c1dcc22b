///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Robot.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Robot.sfx.Activities
{
	/// <summary>
	/// The RobotTalk bank has an enum of the same name and namespace ending, with entirely
	/// different members; the bank part of the namespace picks the right one.
	/// </summary>
	public enum RobotTalk
	{
		Robot_Silent_Reaction,
		Robot_Walking_1,
		Robot_Good_Reaction,
		Robot_Great_Reaction,
		Robot_Switch_Button,
	}
}

namespace Client.FMOD.Banks.Robot.sfx.Character
{
	/// <summary>
	/// Runs from Robot_Attention = 0 to Robot_Nay = 13; default(Robot) is thus Robot_Attention, not
	/// an empty choice.
	/// </summary>
	public enum Robot
	{
		Robot_Attention,
		Robot_Activate,
		Robot_Superyay,
		Robot_Point,
		Robot_Yay,
		Robot_Idle,
		Robot_Idle_Still,
		Robot_Wow,
		Robot_Talk_Neutral1,
		Robot_Wave,
		Robot_SuperWow,
		Robot_Run,
		Beeps,
		Robot_Nay,
	}
}

namespace Client.FMOD.Banks.Robot.sfx
{
	public enum World
	{
		sfx_RobotBadReaction,
	}
}

