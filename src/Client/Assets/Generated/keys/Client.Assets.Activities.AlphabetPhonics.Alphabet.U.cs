///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.U.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter U pictures as asset keys, whose values 0 to 2 come from position and here equal
/// the suffixes.
/// </summary>
public enum U
{
	AlphabetPhonicsUmbrella0,
	AlphabetPhonicsUnder1,
	AlphabetPhonicsUnhappy2,
}
