///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.Firework.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.Firework.sfx.Activities
{
	/// <summary>
	/// Shares its simple name with the enum under vo.Activities, so code importing both namespaces
	/// must qualify it or use an alias.
	/// </summary>
	public enum Firework
	{
		fireworktakeoff2,
		fireworktakeoff1,
		BoardRotate,
		TapRocket,
		IgniteRocket,
		fuse_lit,
		DragonFirework,
		SpeakBubble,
		Crowd_sad,
		Crowd_happy,
		failExplosion,
		SuccessExplosion,
		Shake,
	}
}

namespace Client.FMOD.Banks.Firework.sfx.Activities
{
	/// <summary>
	/// A different type from Painting in the Painting bank: Correct_Answer_Bling_11 is 0 here and
	/// 10 there.
	/// </summary>
	public enum Painting
	{
		Correct_Answer_Bling_11,
	}
}

namespace Client.FMOD.Banks.Firework.vo.Activities
{
	public enum Firework
	{
		voProgrammerSound,
	}
}

