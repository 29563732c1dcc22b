///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.MemoryChallenge.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.MemoryChallenge.sfx.Activities
{
	public enum MemoryChallenge
	{
		sfx_FinalReveal,
		sfx_CardExplode,
		sfx_CardIncorrect,
		sfx_CardCorrect,
		sfx_CardFlip,
		sfx_CardPeekClose,
		sfx_CardDeal,
		sfx_CardShrink,
		sfx_CardPeekOpen,
	}
}

namespace Client.FMOD.Banks.MemoryChallenge.sfx
{
	/// <summary>
	/// Not interchangeable by number with Utility in the UI bank: sfx_ModeSelect is 1 here and 2
	/// there, so casting this 1 to the UI type would give FastTravelAction.
	/// </summary>
	public enum Utility
	{
		sfx_ModeConfirm,
		sfx_ModeSelect,
	}
}

