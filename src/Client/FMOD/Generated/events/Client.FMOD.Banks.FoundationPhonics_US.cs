///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.FoundationPhonics_US.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.FoundationPhonics_US.vo.Activities
{
	/// <summary>
	/// VocabItems is 1 here and in the UK enum, yet the two box to unequal keys because the type
	/// differs.
	/// </summary>
	public enum FoundationPhonics_US
	{
		LetterOutro,
		VocabItems,
		LetterIntro,
	}
}

