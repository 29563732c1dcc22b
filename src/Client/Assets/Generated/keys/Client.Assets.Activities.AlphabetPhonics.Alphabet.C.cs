///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.C.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter C pictures as asset keys, whose values 0 to 2 come from position and here equal
/// the suffixes.
/// </summary>
public enum C
{
	AlphabetPhonicsCake0,
	AlphabetPhonicsCar1,
	AlphabetPhonicsCat2,
}
