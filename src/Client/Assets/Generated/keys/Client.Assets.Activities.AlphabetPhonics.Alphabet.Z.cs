///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.Z.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum Z
{
	AlphabetPhonicsZebra0,
	AlphabetPhonicsZip2,
	AlphabetPhonicsZoo3,
}
