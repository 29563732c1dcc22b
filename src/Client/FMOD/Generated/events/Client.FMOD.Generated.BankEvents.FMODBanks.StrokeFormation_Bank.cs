///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Generated.BankEvents.FMODBanks.StrokeFormation_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Generated.BankEvents;

public static partial class FMODBanks
{
	/// <summary>
	/// Declares the StrokeFormation bank with no events, so the bank name resolves in code but
	/// offers nothing to select beneath it.
	/// </summary>
	public static class StrokeFormation_Bank
	{
	}
}
