///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.YesNo_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the parameters and markers of the single event in this bank, so that callers need
	/// not repeat its names and ranges.
	/// </summary>
	public static class YesNo_Bank
	{
		public static class YesNo
		{
			public static class Parameters
			{
				/// <summary>
				/// Counts from 1 to 80, so a zero-based index needs 1 added: index 0 becomes 1, and
				/// index 79 becomes 80.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter YN_Question = new("YN_Question", 1f, 80f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
				/// <summary>
				/// Starts at 3, the middle of 1 to 5, not at the minimum.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter LearningLevel = new("LearningLevel", 1f, 5f, 3f);
				public static readonly global::Tech.FMOD.FMODEventParameter YN_YesNo = new("YN_YesNo", 1f, 2f, 1f);
			}
			/// <summary>
			/// The numeric values follow the order of declaration, from 0 to 3, so inserting a
			/// marker shifts those after it.
			/// </summary>
			public enum Markers
			{
				Marker_Interaction,
				Marker_Intro,
				Marker_Outro,
				Marker_RunThrough,
			}
		}
	}
}
