///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.Q.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter Q pictures as asset keys, numbered by position from 0, so AlphabetPhonicsQuilt3
/// has the value 2.
/// </summary>
public enum Q
{
	AlphabetPhonicsQueen0,
	AlphabetPhonicsQuestion1,
	AlphabetPhonicsQuilt3,
}
