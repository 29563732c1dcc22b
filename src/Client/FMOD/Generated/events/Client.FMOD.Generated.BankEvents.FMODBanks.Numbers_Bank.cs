///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Numbers_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes three number-song events of one bank, each with its own Parameters and Markers
	/// types. The three declare equal parameter ranges and equal marker lists, yet the types are
	/// separate: a marker of one song cannot be assigned to a variable of another's enum without a
	/// cast. Code meant to serve all three songs has to choose the event's types first, and an edit
	/// to one set has to be repeated in the others to keep them in step.
	/// </summary>
	public static class Numbers_Bank
	{
		public static class Numbers
		{
			public static class Parameters
			{
				/// <summary>
				/// Starts at 0, unlike Noun and Number, which start at 1; an index shared between
				/// them would be off by one.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Adjective = new("Adjective", 0f, 100f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Noun = new("Noun", 1f, 80f, 1f);
				/// <summary>
				/// Runs from 1 to 20, while the numbered markers below stop at n12, so a value such
				/// as 15 is in range but has no marker of its own.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Number = new("Number", 1f, 20f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
				/// <summary>
				/// The default of 3 is the middle of 1 to 5 rather than the minimum, so leaving it
				/// unset does not select the lowest level.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter LearningLevel = new("LearningLevel", 1f, 5f, 3f);
			}
			/// <summary>
			/// Values are implicit, counted from 0 in the order written, so inserting a member
			/// shifts those after it and alters any stored number.
			/// </summary>
			public enum Markers
			{
				Marker_2ndVerse,
				Marker_Counting,
				Marker_Interaction,
				Marker_Interlude,
				Marker_Intro,
				Marker_Outro,
				Marker_RunThrough,
				Marker_Vocals,
				Marker_n1,
				/// <summary>
				/// Name order puts n10 to n12 ahead of n2: n1 is 8, n10 is 9 and n2 is 12. Casting
				/// a count to this enum therefore gives the wrong marker.
				/// </summary>
				Marker_n10,
				Marker_n11,
				Marker_n12,
				Marker_n2,
				Marker_n3,
				Marker_n4,
				Marker_n5,
				Marker_n6,
				Marker_n7,
				Marker_n8,
				Marker_n9,
			}
		}
		public static class Numbers2
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Adjective = new("Adjective", 0f, 100f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Noun = new("Noun", 1f, 80f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter Number = new("Number", 1f, 20f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter LearningLevel = new("LearningLevel", 1f, 5f, 3f);
			}
			/// <summary>
			/// Matches the Numbers enum member for member, so a numeric cast between the two keeps
			/// its meaning only while both lists stay identical.
			/// </summary>
			public enum Markers
			{
				Marker_2ndVerse,
				Marker_Counting,
				Marker_Interaction,
				Marker_Interlude,
				Marker_Intro,
				Marker_Outro,
				Marker_RunThrough,
				Marker_Vocals,
				Marker_n1,
				Marker_n10,
				Marker_n11,
				Marker_n12,
				Marker_n2,
				Marker_n3,
				Marker_n4,
				Marker_n5,
				Marker_n6,
				Marker_n7,
				Marker_n8,
				Marker_n9,
			}
		}
		public static class Numbers3
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Adjective = new("Adjective", 0f, 100f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Noun = new("Noun", 1f, 80f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter Number = new("Number", 1f, 20f, 1f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter LearningLevel = new("LearningLevel", 1f, 5f, 3f);
			}
			/// <summary>
			/// As in the other two songs, the names sort as text, so Marker_n9 comes last with
			/// value 19, after Marker_n12 at 11.
			/// </summary>
			public enum Markers
			{
				Marker_2ndVerse,
				Marker_Counting,
				Marker_Interaction,
				Marker_Interlude,
				Marker_Intro,
				Marker_Outro,
				Marker_RunThrough,
				Marker_Vocals,
				Marker_n1,
				Marker_n10,
				Marker_n11,
				Marker_n12,
				Marker_n2,
				Marker_n3,
				Marker_n4,
				Marker_n5,
				Marker_n6,
				Marker_n7,
				Marker_n8,
				Marker_n9,
			}
		}
	}
}
