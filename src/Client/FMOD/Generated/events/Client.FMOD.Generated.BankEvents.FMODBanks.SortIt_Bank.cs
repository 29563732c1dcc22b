///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.SortIt_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Names the three sound events of the SortIt bank as empty static classes, which hold no
	/// parameters, state or behaviour and serve purely as identifiers.
	/// </summary>
	public static class SortIt_Bank
	{
		public static class IncorrectAnswer
		{
		}
		public static class EndActivity
		{
		}
		public static class CorrectAnswer
		{
		}
	}
}
