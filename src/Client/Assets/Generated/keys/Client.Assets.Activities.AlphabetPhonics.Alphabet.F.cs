///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.F.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum F
{
	AlphabetPhonicsFish0,
	AlphabetPhonicsFlower1,
	AlphabetPhonicsFrog3,
}
