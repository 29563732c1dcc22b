///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.A.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum A
{
	AlphabetPhonicsAlligator0,
	AlphabetPhonicsAnt2,
	AlphabetPhonicsApple3,
}
