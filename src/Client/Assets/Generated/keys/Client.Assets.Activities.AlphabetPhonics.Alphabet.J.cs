///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.J.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter J pictures as asset keys, whose values 0 to 2 come from position and here equal
/// the suffixes.
/// </summary>
public enum J
{
	AlphabetPhonicsJam0,
	AlphabetPhonicsJellyfish1,
	AlphabetPhonicsJuice2,
}
