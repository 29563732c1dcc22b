///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.T.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum T
{
	AlphabetPhonicsTeddy0,
	AlphabetPhonicsTrain2,
	AlphabetPhonicsTurtle3,
}
