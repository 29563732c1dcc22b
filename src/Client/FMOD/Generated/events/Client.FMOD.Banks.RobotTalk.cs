///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.RobotTalk.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.RobotTalk.sfx.Activities
{
	/// <summary>
	/// Repeats a name that other banks also declare, each time as a distinct enum type.
	/// </summary>
	public enum Painting
	{
		Correct_Answer_Bling_11,
	}
}

namespace Client.FMOD.Banks.RobotTalk.sfx.Activities
{
	/// <summary>
	/// Shares no member with RobotTalk in the Robot bank, so a wrong import shows up as a compile
	/// error.
	/// </summary>
	public enum RobotTalk
	{
		Robot_Kid_Hi5,
		Passing_Mic,
		Kids_Celebrate,
		Kids_Disappointed,
		Robot_Kids_SuperWow,
		Kid_RunOut,
	}
}

