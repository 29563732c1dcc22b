///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.A.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter A pictures as asset keys, numbered by position from 0, so AlphabetPhonicsAnt2
/// has the value 1.
/// </summary>
public enum A
{
	AlphabetPhonicsAlligator0,
	AlphabetPhonicsAnt2,
	AlphabetPhonicsApple3,
}
