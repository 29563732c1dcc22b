///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.V.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum V
{
	AlphabetPhonicsVan0,
	AlphabetPhonicsViolin2,
	AlphabetPhonicsVolcano3,
}
