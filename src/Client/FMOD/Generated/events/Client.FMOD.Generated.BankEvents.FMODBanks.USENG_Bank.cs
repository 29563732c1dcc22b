///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.USENG_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the six mindfulBreathing events of the USENG bank, each with its own Parameters class.
	/// They describe the same two inputs with the same ranges as the events in Thai_Bank, but these
	/// names start with a lower-case m, so switching banks in code means changing the event name as
	/// well. The parameter fields are separate objects for each event and bank.
	/// </summary>
	public static class USENG_Bank
	{
		public static class mindfulBreathing__breathing
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				/// <summary>
				/// The 0 to 11 span is the same as in Thai_Bank, so one selection value fits the
				/// range in either bank.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class mindfulBreathing__start
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		/// <summary>
		/// One underscore before end; the class after it has two and is a different event with
		/// matching fields.
		/// </summary>
		public static class mindfulBreathing_end
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class mindfulBreathing__end
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class mindfulBreathing_instruction
		{
			public static class Parameters
			{
				/// <summary>
				/// Repeated in each event of this bank, so changing this range alone would leave
				/// the other five at 0 to 1.
				/// </summary>
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
		public static class mindfulBreathing__in_and_out
		{
			public static class Parameters
			{
				public static readonly global::Tech.FMOD.FMODEventParameter Gender = new("Gender", 0f, 1f, 0f);
				public static readonly global::Tech.FMOD.FMODEventParameter language_Selection = new("language_Selection", 0f, 11f, 0f);
			}
		}
	}
}
