///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.FoundationPhonics_UK.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.FoundationPhonics_UK.vo.Activities
{
	/// <summary>
	/// Has the same three members and values as the US enum, but switching between them needs an
	/// explicit cast.
	/// </summary>
	public enum FoundationPhonics_UK
	{
		LetterOutro,
		VocabItems,
		LetterIntro,
	}
}

