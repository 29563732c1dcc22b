///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.K.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter K pictures as asset keys, numbered by position from 0, so AlphabetPhonicsKite3
/// has the value 2.
/// </summary>
public enum K
{
	AlphabetPhonicsKey1,
	AlphabetPhonicsKing2,
	AlphabetPhonicsKite3,
}
