///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.O.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter O pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsOrange2 has the value 1.
/// </summary>
public enum O
{
	AlphabetPhonicsOctopus0,
	AlphabetPhonicsOrange2,
	AlphabetPhonicsOtter3,
}
