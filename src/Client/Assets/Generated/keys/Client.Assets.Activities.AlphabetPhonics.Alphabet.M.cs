///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.M.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter M pictures as asset keys, whose values 0 to 2 come from position and here equal
/// the suffixes.
/// </summary>
public enum M
{
	AlphabetPhonicsMonkey0,
	AlphabetPhonicsMoon1,
	AlphabetPhonicsMouse2,
}
