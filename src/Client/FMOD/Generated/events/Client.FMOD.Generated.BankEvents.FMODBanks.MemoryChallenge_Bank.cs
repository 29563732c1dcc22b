///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.MemoryChallenge_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the card and mode-selection sounds of a memory game's bank. The classes are empty, so
	/// they offer no parameters to set and no markers to wait for; renaming one changes only the C#
	/// identifier and breaks code that refers to it.
	/// </summary>
	public static class MemoryChallenge_Bank
	{
		public static class sfx_FinalReveal
		{
		}
		public static class sfx_CardExplode
		{
		}
		public static class sfx_CardIncorrect
		{
		}
		public static class sfx_CardCorrect
		{
		}
		public static class sfx_CardFlip
		{
		}
		public static class sfx_CardPeekClose
		{
		}
		public static class sfx_CardDeal
		{
		}
		public static class sfx_CardShrink
		{
		}
		public static class sfx_CardPeekOpen
		{
		}
		public static class sfx_ModeConfirm
		{
		}
		public static class sfx_ModeSelect
		{
		}
	}
}
