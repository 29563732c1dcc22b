///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.V.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter V pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsViolin2 has the value 1.
/// </summary>
public enum V
{
	AlphabetPhonicsVan0,
	AlphabetPhonicsViolin2,
	AlphabetPhonicsVolcano3,
}
