///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.OldMacdonald_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the one song event of this bank, with its inputs in Parameters and the named
	/// points of the song in Markers.
	/// </summary>
	public static class OldMacdonald_Bank
	{
		public static class bgm_OldMacdonald
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Group = new("Group", 0f, 1f, 0f);
				/// <summary>
				/// The string contains a space where the field has an underscore. Its range of 0 to
				/// 30 allows 31 whole values.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Animal_Type = new("Animal Type", 0f, 30f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
			}
			/// <summary>
			/// Here the digits do follow the declared order, but values begin at 0, so
			/// Marker_1__Intro is 0.
			/// </summary>
			public enum Markers
			{
				Marker_1__Intro,
				Marker_2__Interaction,
				Marker_3__Vocals,
				Marker_4__Outro,
			}
		}
	}
}
