///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.L.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter L pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsLizard2 has the value 1.
/// </summary>
public enum L
{
	AlphabetPhonicsLadybug0,
	AlphabetPhonicsLizard2,
	AlphabetPhonicsLollipop3,
}
