///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.W.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum W
{
	AlphabetPhonicsWatermelon0,
	AlphabetPhonicsWolf2,
	AlphabetPhonicsWorm3,
}
