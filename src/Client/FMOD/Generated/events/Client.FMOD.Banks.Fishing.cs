///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Fishing.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Fishing.bgm.Activities
{
	/// <summary>
	/// Three enums here are called Fishing; only the bgm, sfx or vo part of the namespace tells
	/// them apart.
	/// </summary>
	public enum Fishing
	{
		fishingMusic,
	}
}

namespace Client.FMOD.Banks.Fishing.sfx.Activities
{
	public enum Fishing
	{
		drop,
		rodthrow,
		moving,
		woosh_for_indicator,
		perfect_zone,
		normal_zone,
		fishfly,
		flyaway,
		fishwow,
		hook,
		success,
		flappingbird,
	}
}

namespace Client.FMOD.Banks.Fishing.sfx.Activities
{
	public enum Painting
	{
		Correct_Answer_Bling_11,
	}
}

namespace Client.FMOD.Banks.Fishing.vo.Activities
{
	/// <summary>
	/// voProgrammerSound and the sfx member drop are both 0, but boxed as keys they are unequal
	/// because their enum types differ.
	/// </summary>
	public enum Fishing
	{
		voProgrammerSound,
	}
}

