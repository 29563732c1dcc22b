///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.Z.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter Z pictures as asset keys, numbered by position from 0, so AlphabetPhonicsZoo3
/// has the value 2.
/// </summary>
public enum Z
{
	AlphabetPhonicsZebra0,
	AlphabetPhonicsZip2,
	AlphabetPhonicsZoo3,
}
