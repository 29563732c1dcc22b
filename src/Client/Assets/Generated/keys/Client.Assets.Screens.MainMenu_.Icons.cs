///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.MainMenu_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.MainMenu_;

/// <summary>
/// Names the music and sound toggle icons; each Down image follows its normal one, so MusicOn is 2
/// and MusicOnDown 3.
/// </summary>
public enum Icons
{
	MusicOff,
	MusicOffDown,
	MusicOn,
	MusicOnDown,
	SoundOff,
	SoundOffDown,
	SoundOn,
	SoundOnDown,
}
