///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.Otter_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Groups an otter's sounds into effects, foley, voice and a swish. The first three each have a
	/// variation parameter of their own name and range, while Swish has none.
	/// </summary>
	public static class Otter_Bank
	{
		public static class SFX
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter OtterSFXVariations = new("OtterSFXVariations", 0f, 1f, 0f);
			}
		}
		public static class Swish
		{
		}
		public static class Foley
		{
			public static class Parameters
			{
				/// <summary>
				/// Ranges differ by event: 0 to 2 here, 0 to 1 for SFX and 0 to 6 for VO, so one
				/// variation index cannot serve them all.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter OtterFoleyVariations = new("OtterFoleyVariations", 0f, 2f, 0f);
			}
		}
		public static class VO
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter OtterVOVariations = new("OtterVOVariations", 0f, 6f, 0f);
			}
		}
	}
}
