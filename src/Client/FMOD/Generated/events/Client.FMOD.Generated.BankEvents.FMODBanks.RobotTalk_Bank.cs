///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.RobotTalk_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the sounds of a robot conversation activity, from passing the microphone to the
	/// children's reactions. The classes are empty, so success and disappointment are told apart by
	/// event, not by a parameter.
	/// </summary>
	public static class RobotTalk_Bank
	{
		public static class Correct_Answer_Bling_11
		{
		}
		public static class Robot_Kid_Hi5
		{
		}
		public static class Passing_Mic
		{
		}
		public static class Kids_Celebrate
		{
		}
		public static class Kids_Disappointed
		{
		}
		public static class Robot_Kids_SuperWow
		{
		}
		public static class Kid_RunOut
		{
		}
	}
}
