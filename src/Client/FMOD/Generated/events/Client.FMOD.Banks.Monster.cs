///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Monster.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Monster.bgm.Activities
{
	/// <summary>
	/// Named Spellfighting although it sits in the Monster bank. The Spellfighting bank has a bgm
	/// enum of the same name with other members, so the namespace decides which is meant.
	/// </summary>
	public enum Spellfighting
	{
		bgm_MonstersGame,
	}
}

namespace Client.FMOD.Banks.Monster.sfx.Activities
{
	/// <summary>
	/// Runs from SpellDud = 0 to ToadRunning = 20.
	/// </summary>
	public enum Monster
	{
		SpellDud,
		CockatriceGrab,
		SpellHit,
		BlobJumpIn,
		CockatriceJumpIn,
		ToadDefeat,
		MonsterGrab,
		ToadJumpIn,
		MonsterJumpOut,
		ToadGrab,
		CockatriceJumpOut,
		PlayerThrowSpell,
		BlobMoving,
		MonsterRunningHome,
		MonsterJumpIn,
		CockatriceDefeat,
		MonsterRunning,
		ToadJumpOut,
		MonsterDefeat,
		CockatriceRunning,
		ToadRunning,
	}
}

