///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.Y.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter Y pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsYoghurt2 has the value 1.
/// </summary>
public enum Y
{
	AlphabetPhonicsYellow0,
	AlphabetPhonicsYoghurt2,
	AlphabetPhonicsYoyo3,
}
