///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.D.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter D pictures as asset keys, numbered by position from 0, so AlphabetPhonicsDog1
/// has the value 0.
/// </summary>
public enum D
{
	AlphabetPhonicsDog1,
	AlphabetPhonicsDrum2,
	AlphabetPhonicsDuck3,
}
