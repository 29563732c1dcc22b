///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Robot_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Gives compile-time names to the sound events of one FMOD bank, with one nested static class
	/// per event. An empty event class carries nothing but its name, while an event with inputs
	/// holds a nested Parameters class whose static readonly fields describe each input by a name
	/// and three floats. Nothing here loads a bank or plays a sound, and no field can be reassigned
	/// after type initialisation. The bank class is one part of the partial class FMODBanks, so its
	/// name must be unique across all the parts.
	/// </summary>
	public static class Robot_Bank
	{
		public static class Robot_Silent_Reaction
		{
		}
		public static class Robot_Walking_1
		{
		}
		public static class Robot_Good_Reaction
		{
		}
		public static class Robot_Great_Reaction
		{
		}
		public static class Robot_Switch_Button
		{
		}
		public static class Robot_Attention
		{
			/// <summary>
			/// The runtime initialises this type apart from the Parameters class of every other
			/// event, no later than the first read of its field.
			/// </summary>
			public static class Parameters
			{
				/// <summary>
				/// The string is plain text to the compiler, so renaming the field does not change
				/// it and a mistyped name still builds. The floats fit a minimum of 0, a maximum of
				/// 9 and a default of 0.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Activate
		{
			public static class Parameters
			{
				/// <summary>
				/// Built separately from the field of the same name under Robot_Attention, so a new
				/// range must be repeated in each event that declares it.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Superyay
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Point
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Yay
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Idle
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
				/// <summary>
				/// A second input with a narrower span than DistanceRobot: a value of 5 fits 0 to 9
				/// but lies outside 0 to 3.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter MeterDistanceMax3 = new("MeterDistanceMax3", 0f, 3f, 0f);
			}
		}
		public static class Robot_Idle_Still
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Wow
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Talk_Neutral1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Wave
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_SuperWow
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Run
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Beeps
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class Robot_Nay
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter DistanceRobot = new("DistanceRobot", 0f, 9f, 0f);
			}
		}
		public static class sfx_RobotBadReaction
		{
		}
	}
}
