///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.GMSequence_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Lists the sound events of one bank's hat, box and coin sequence as empty static classes, so
	/// calling code can refer to an event by a compiler-checked name.
	/// </summary>
	public static class GMSequence_Bank
	{
		public static class boxwaitingBGM
		{
		}
		public static class ChooseHatsAppear
		{
		}
		public static class boxopen
		{
		}
		public static class SelectHat
		{
		}
		public static class boxDissapear
		{
		}
		public static class CoinCollect
		{
		}
		public static class CoinsExplode
		{
		}
		public static class Coinsparkle
		{
		}
		public static class boxbounce
		{
		}
		public static class Coinsburst
		{
		}
		public static class monkeyslidein
		{
		}
		public static class bgshowup
		{
		}
	}
}
