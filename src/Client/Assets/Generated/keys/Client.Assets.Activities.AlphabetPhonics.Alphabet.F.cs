///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.F.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter F pictures as asset keys, numbered by position from 0, so AlphabetPhonicsFrog3
/// has the value 2.
/// </summary>
public enum F
{
	AlphabetPhonicsFish0,
	AlphabetPhonicsFlower1,
	AlphabetPhonicsFrog3,
}
