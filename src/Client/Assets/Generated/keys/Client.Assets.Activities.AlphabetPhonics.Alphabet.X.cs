///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.X.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter X pictures as asset keys, for words that end in the letter instead of starting
/// with it.
/// </summary>
public enum X
{
	AlphabetPhonicsBox0,
	AlphabetPhonicsFox1,
	AlphabetPhonicsOx2,
}
