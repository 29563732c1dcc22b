///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.T.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter T pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsTurtle3 has the value 2.
/// </summary>
public enum T
{
	AlphabetPhonicsTeddy0,
	AlphabetPhonicsTrain2,
	AlphabetPhonicsTurtle3,
}
