///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.N.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter N pictures as asset keys, numbered by position from 0, so AlphabetPhonicsNut3
/// has the value 2.
/// </summary>
public enum N
{
	AlphabetPhonicsNet0,
	AlphabetPhonicsNoodles1,
	AlphabetPhonicsNut3,
}
