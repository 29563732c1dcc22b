///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.GoodbyeSong_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Gives compile-time names to a short and a full goodbye song in one bank; both types are
	/// empty, without parameters or markers.
	/// </summary>
	public static class GoodbyeSong_Bank
	{
		public static class bgm_GoodbyeSongShort
		{
		}
		public static class bgm_GoodbyeSong
		{
		}
	}
}
