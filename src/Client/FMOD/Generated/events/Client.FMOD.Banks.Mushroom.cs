///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Mushroom.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Mushroom.bgm.Activities
{
	public enum Mushroom
	{
		bgm_MushroomActivity,
	}
}

namespace Client.FMOD.Banks.Mushroom.sfx.Activities
{
	/// <summary>
	/// The digits in the Mushroom_Feedback names are not their values: Mushroom_Feedback2 is 1,
	/// Mushroom_Feedback1 is 2 and Mushroom_Feedback100 is 22. Choose a level by name, not by
	/// arithmetic on a member.
	/// </summary>
	public enum Mushroom
	{
		BombMushroom_Explode,
		Mushroom_Feedback2,
		Mushroom_Feedback1,
		MagnetMushroom_Collect,
		CollectMushroomPlayer,
		Mushroomdrop,
		BombMushroom_Tick2,
		Mushroom_shockwave,
		IceMushroom_Collect,
		MagnetMushroom_MushroomFlytoPlayer,
		YouGotItRight,
		Mushroom_Feedback3,
		CollectMushroomGolden,
		Mushroom_Feedback50,
		BombMushroom_Tick1,
		YouGotItWrong,
		MushroomAppear,
		IceMushroom_Freeze_Player,
		Vomit,
		IceMushroom_BreakbyTouch,
		CollectMushroomNPC,
		Mushroom_Feedback4,
		Mushroom_Feedback100,
	}
}

namespace Client.FMOD.Banks.Mushroom.sfx.Activities
{
	/// <summary>
	/// Holds one of the names found in the Painting bank's own enum, as a type of its own with
	/// value 0.
	/// </summary>
	public enum Painting
	{
		Correct_Answer_Bling_11,
	}
}

namespace Client.FMOD.Banks.Mushroom.vo.Activities
{
	/// <summary>
	/// Third enum called Mushroom, beside those under bgm and sfx.
	/// </summary>
	public enum Mushroom
	{
		voProgrammerSound,
	}
}

