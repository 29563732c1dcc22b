///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.O.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

public enum O
{
	AlphabetPhonicsOctopus0,
	AlphabetPhonicsOrange2,
	AlphabetPhonicsOtter3,
}
