///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.HelloSong_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes the one hello song event of this bank through two nested types: Parameters holds
	/// its adjustable inputs with their ranges, and Markers names points in the song.
	/// </summary>
	public static class HelloSong_Bank
	{
		public static class bgm_HelloSong
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Age = new("Age", 0f, 9f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Action2 = new("Action2", 0f, 9f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Name = new("Name", 0f, 9f, 0f);
				/// <summary>
				/// The 0 to 1 range with default 0 lets a float parameter act as a flag that starts
				/// off.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter IsOver = new("IsOver", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Action = new("Action", 0f, 6f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter ChosenBool = new("ChosenBool", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Description = new("Description", 0f, 9f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter Emotion = new("Emotion", 0f, 9f, 0f);
			}
			/// <summary>
			/// Values follow name order from 0, not the digit in the name: Marker_2__Interaction is
			/// 2, but Marker_3__Vocals is 4 because Marker_2ndHalfIntro takes 3.
			/// </summary>
			public enum Markers
			{
				Marker_1__Intro,
				Marker_1stHalfIntro,
				Marker_2__Interaction,
				Marker_2ndHalfIntro,
				Marker_3__Vocals,
				Marker_4__Outro,
				Marker_5__Interlude,
			}
		}
	}
}
