///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.PipaSkipping.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.PipaSkipping.sfx.Activities.GrowthMindsetActivities
{
	/// <summary>
	/// Sits one namespace level deeper than most activity enums. pipasSkipping_pt2 is 0 and
	/// pipasSkipping_pt1 is 3, so numeric order is not part order.
	/// </summary>
	public enum PipaSkipping
	{
		pipasSkipping_pt2,
		GM_PipaSkipping1_SFX,
		GM_PipaSkipping2_SFX,
		pipasSkipping_pt1,
		bgm_GmActivity1,
	}
}

