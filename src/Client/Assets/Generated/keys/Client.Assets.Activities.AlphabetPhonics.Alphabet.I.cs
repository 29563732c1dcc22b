///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.I.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum I
{
	AlphabetPhonicsIgloo0,
	AlphabetPhonicsInk2,
	AlphabetPhonicsInsect3,
}
