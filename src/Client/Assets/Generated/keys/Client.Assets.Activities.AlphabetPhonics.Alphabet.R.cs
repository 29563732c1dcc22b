///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.AlphabetPhonics.Alphabet.R.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.AlphabetPhonics.Alphabet;

/// <summary>
/// Names the letter R pictures as asset keys, numbered by position from 0, so
/// AlphabetPhonicsRainbow2 has the value 1.
/// </summary>
public enum R
{
	AlphabetPhonicsRabbit0,
	AlphabetPhonicsRainbow2,
	AlphabetPhonicsRobot3,
}
