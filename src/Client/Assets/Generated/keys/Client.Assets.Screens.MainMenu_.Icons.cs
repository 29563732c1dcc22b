///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.MainMenu_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.MainMenu_;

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
