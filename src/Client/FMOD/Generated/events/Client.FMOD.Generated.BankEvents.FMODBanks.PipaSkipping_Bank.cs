///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.PipaSkipping_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes a two-part skipping song, its two sound-effect tracks and a music track. Only the
	/// two song parts take a parameter, the language selection.
	/// </summary>
	public static class PipaSkipping_Bank
	{
		public static class pipasSkipping_pt2
		{
			public static class Parameters
			{
				/// <summary>
				/// Allows twelve whole values, 0 to 11. Part one declares its own copy, so set the
				/// same value on both parts to keep the language from changing between them.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class GM_PipaSkipping1_SFX
		{
		}
		public static class GM_PipaSkipping2_SFX
		{
		}
		public static class pipasSkipping_pt1
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class bgm_GmActivity1
		{
		}
	}
}
