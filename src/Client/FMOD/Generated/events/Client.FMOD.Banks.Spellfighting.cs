///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Spellfighting.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Spellfighting.bgm.Activities
{
	/// <summary>
	/// GameWin is 0, so an unset variable of this type reads as a win.
	/// </summary>
	public enum Spellfighting
	{
		GameWin,
		GameStart,
		GameLose,
	}
}

namespace Client.FMOD.Banks.Spellfighting.sfx.Activities
{
	/// <summary>
	/// Distinct from Painting in the Painting bank, where the same member is 10 instead of 0.
	/// </summary>
	public enum Painting
	{
		Correct_Answer_Bling_11,
	}
}

namespace Client.FMOD.Banks.Spellfighting.sfx.Activities
{
	/// <summary>
	/// The numbered defeat sounds are not consecutive: Monster_defeat_1 to Monster_defeat_4 have
	/// the values 25, 14, 19 and 23. A random pick among them needs a list of members, not a
	/// numeric range.
	/// </summary>
	public enum Spellfighting
	{
		LetterFill,
		Toad_Hit_Deflect,
		Shield_Hit_Deflect,
		WrongLetterJumpBack,
		EnemyEscapeWoosh,
		PlayerGetHit,
		EnemyGetHit,
		Gremlin_come,
		ToadGetHit,
		Gremlin_Hit_Deflect,
		Spelling_PreparingWord_Loop,
		Spelling_Ball_Throwing,
		BonusAttack,
		Cockatrice_Hit_Deflect,
		Monster_defeat_2,
		Enemy_Hit_Deflect,
		CockatriceGetHit,
		ShieldGetHit,
		Cockatric_come,
		Monster_defeat_3,
		TouchLetter_Normal,
		Toad_come,
		TouchLetter_SweetZone,
		Monster_defeat_4,
		GremlinGetHit,
		Monster_defeat_1,
		Matching_Ball_Throwing,
	}
}

namespace Client.FMOD.Banks.Spellfighting.vo.Activities
{
	public enum Spellfighting
	{
		voProgrammerSound,
	}
}

