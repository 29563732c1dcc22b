///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.L.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum L
{
	AlphabetPhonicsLadybug0,
	AlphabetPhonicsLizard2,
	AlphabetPhonicsLollipop3,
}
