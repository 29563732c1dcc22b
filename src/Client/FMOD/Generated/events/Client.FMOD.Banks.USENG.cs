///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.USENG.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.USENG.vo.Activities.Localisation
{
	/// <summary>
	/// Six of the seven names in the MindfulBreathing enum, in another order: mindfulBreathing__end
	/// is 3 here and 0 there. A numeric cast between the two would select the wrong sound.
	/// </summary>
	public enum USENG
	{
		mindfulBreathing__breathing,
		mindfulBreathing__start,
		mindfulBreathing_end,
		mindfulBreathing__end,
		mindfulBreathing_instruction,
		mindfulBreathing__in_and_out,
	}
}

