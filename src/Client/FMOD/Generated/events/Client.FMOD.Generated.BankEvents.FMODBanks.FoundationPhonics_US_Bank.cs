///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.FoundationPhonics_US_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Describes three phonics events of one bank and the parameters that go with them. The events
	/// declare the same pair of parameters, each under its own nested Parameters class, so changing
	/// a range for one event leaves the other two as they were.
	/// </summary>
	public static class FoundationPhonics_US_Bank
	{
		public static class LetterOutro
		{
			public static class Parameters
			{
				/// <summary>
				/// The numbers read as minimum, maximum and default; 0 to 25 spans 26 whole values,
				/// as many as the alphabet has letters.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter AlphabetLetter = new("AlphabetLetter", 0f, 25f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter FoundationPhonicsItem = new("FoundationPhonicsItem", 0f, 3f, 0f);
			}
		}
		public static class VocabItems
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter AlphabetLetter = new("AlphabetLetter", 0f, 25f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter FoundationPhonicsItem = new("FoundationPhonicsItem", 0f, 3f, 0f);
			}
		}
		public static class LetterIntro
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter AlphabetLetter = new("AlphabetLetter", 0f, 25f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter FoundationPhonicsItem = new("FoundationPhonicsItem", 0f, 3f, 0f);
			}
		}
	}
}
