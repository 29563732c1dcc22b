///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Master_Bank.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Master_Bank.bgm
{
	/// <summary>
	/// A separate type from Overrides in the UI bank, which shares no member with it.
	/// </summary>
	public enum Overrides
	{
		bgm_LearningJourney,
	}
}

namespace Client.FMOD.Banks.Master_Bank.sfx
{
	public enum _Misc_
	{
		sfxProgrammerSound,
	}
}

namespace Client.FMOD.Banks.Master_Bank.sfx.Activities
{
	/// <summary>
	/// Values follow the listed order, from sfxProgressBubble = 0 to sfx_UnlockWorld = 5.
	/// </summary>
	public enum LearningJourney
	{
		sfxProgressBubble,
		sfx_TickedGoal,
		sfx_NewGoal,
		sfx_ProgressBar,
		sfx_UrineFillingUp,
		sfx_UnlockWorld,
	}
}

namespace Client.FMOD.Banks.Master_Bank.sfx.Ambience
{
	public enum NurseryRhymeAmbience
	{
		NurseryRhymeGeneralAmbience,
		NurseryRhymeBeachAmbience,
	}
}

namespace Client.FMOD.Banks.Master_Bank.sfx
{
	/// <summary>
	/// The MemoryChallenge and UI banks also have a Utility enum under sfx, with other members.
	/// </summary>
	public enum Utility
	{
		sfxCullWorld,
		sfxMute,
		bgmMute,
		MuteAll,
		bgm_Ducking,
	}
}

namespace Client.FMOD.Banks.Master_Bank.sfx
{
	/// <summary>
	/// The eleven sfx_Map_ names recur in _Misc_ of the World bank with other numbers:
	/// sfx_Map_Fireworks is 11 here and 61 there. Convert by name, not by cast.
	/// </summary>
	public enum World
	{
		sfx_Map_Orchid,
		Footsteps,
		sfx_Map_MushroomField,
		sfx_Map_FormalGarden,
		sfx_Map_MusicHall,
		sfx_Map_Fishing,
		sfx_Map_RobotArea,
		sfx_Map_FarmArea,
		sfx_Map_Bedroom,
		sfx_Map_Kitchen,
		sfx_Map_MainQuad,
		sfx_Map_Fireworks,
	}
}

namespace Client.FMOD.Banks.Master_Bank
{
	/// <summary>
	/// Here vo is the enum itself, whereas other banks use vo as a namespace level.
	/// </summary>
	public enum vo
	{
		voProgrammerSound,
	}
}

