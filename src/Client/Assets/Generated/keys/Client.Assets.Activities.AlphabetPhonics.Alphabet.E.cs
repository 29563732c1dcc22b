///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.E.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter E pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsElephant2 has the value 1.
/// </summary>
public enum E
{
	AlphabetPhonicsEgg0,
	AlphabetPhonicsElephant2,
	AlphabetPhonicsElf3,
}
