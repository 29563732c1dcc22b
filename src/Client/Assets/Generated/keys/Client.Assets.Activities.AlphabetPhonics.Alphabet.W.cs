///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.W.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter W pictures as asset keys, numbered by position from 0, so AlphabetPhonicsWorm3
/// has the value 2.
/// </summary>
public enum W
{
	AlphabetPhonicsWatermelon0,
	AlphabetPhonicsWolf2,
	AlphabetPhonicsWorm3,
}
