///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.X.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum X
{
	AlphabetPhonicsBox0,
	AlphabetPhonicsFox1,
	AlphabetPhonicsOx2,
}
