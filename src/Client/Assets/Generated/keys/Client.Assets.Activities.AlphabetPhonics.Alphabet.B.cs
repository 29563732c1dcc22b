///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.B.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter B pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsButterfly3 has the value 2.
/// </summary>
public enum B
{
	AlphabetPhonicsBall0,
	AlphabetPhonicsBird1,
	AlphabetPhonicsButterfly3,
}
