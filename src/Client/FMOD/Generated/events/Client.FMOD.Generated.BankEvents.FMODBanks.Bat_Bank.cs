///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Bat_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Nested in the partial class FMODBanks, whose parts the compiler merges, so the name must be
	/// unique across them.
	/// </summary>
	public static class Bat_Bank
	{
		public static class swsih
		{
		}
		public static class Impact
		{
		}
		public static class flap
		{
			/// <summary>
			/// Present only for flap and VO; the other event classes here are empty.
			/// </summary>
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter BatFlapVariations = new("BatFlapVariations", 0f, 2f, 0f);
			}
		}
		public static class VO
		{
			public static class Parameters
			{
				/// <summary>
				/// Built apart from the flap parameter, with its own name and a second number of 4
				/// instead of 2.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter BatVOVariations = new("BatVOVariations", 0f, 4f, 0f);
			}
		}
		public static class launch
		{
		}
	}
}
