///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.H.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter H pictures as asset keys, numbered by position from 0, so AlphabetPhonicsHat1
/// has the value 0.
/// </summary>
public enum H
{
	AlphabetPhonicsHat1,
	AlphabetPhonicsHippo2,
	AlphabetPhonicsHouse3,
}
