///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.P.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter P pictures as asset keys, numbered by position from 0, so AlphabetPhonicsPiano1
/// has the value 0.
/// </summary>
public enum P
{
	AlphabetPhonicsPiano1,
	AlphabetPhonicsPig2,
	AlphabetPhonicsPineapple3,
}
