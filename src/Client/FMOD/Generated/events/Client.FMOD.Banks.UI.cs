///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.UI.bgm
{
	/// <summary>
	/// Crown counts do not follow the values: LevelUp_OneCrown is 6, LevelUp_TwoCrown is 3 and
	/// LevelUp_ThreeCrown is 5.
	/// </summary>
	public enum Overrides
	{
		LevelUp_CrownFill,
		LevelUp_CrownSpin,
		LevelUp_CrownWhoosh,
		LevelUp_TwoCrown,
		LevelUp_LevelUp,
		LevelUp_ThreeCrown,
		LevelUp_OneCrown,
	}
}

namespace Client.FMOD.Banks.UI.sfx
{
	/// <summary>
	/// FastTravelAction takes value 1, which is sfx_ModeSelect in the MemoryChallenge bank's
	/// Utility.
	/// </summary>
	public enum Utility
	{
		sfx_ModeConfirm,
		FastTravelAction,
		sfx_ModeSelect,
	}
}

namespace Client.FMOD.Banks.UI.sfx
{
	public enum World
	{
		Xp,
		DismissButton,
		GenderSelectButton,
		sfx_WorldMapClose,
		sfx_WorldMapOpen,
		ConfirmButton,
		Coins,
		HairColourButton,
		TabButton,
		UnlockItem,
	}
}

