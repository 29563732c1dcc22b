///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.G.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum G
{
	AlphabetPhonicsGoat0,
	AlphabetPhonicsGorilla1,
	AlphabetPhonicsGuitar3,
}
