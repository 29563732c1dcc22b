///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.S.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter S pictures as asset keys, numbered by position from 0, so AlphabetPhonicsSnake1
/// has the value 0.
/// </summary>
public enum S
{
	AlphabetPhonicsSnake1,
	AlphabetPhonicsStar2,
	AlphabetPhonicsSun3,
}
