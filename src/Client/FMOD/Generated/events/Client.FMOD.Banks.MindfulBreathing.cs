///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.MindfulBreathing.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.MindfulBreathing.sfx.Activities
{
	/// <summary>
	/// Underscores matter: mindfulBreathing__end is 0 and mindfulBreathing_end is 5. Six of these
	/// names recur in USENG with a different order, so map between the two by name.
	/// </summary>
	public enum MindfulBreathing
	{
		mindfulBreathing__end,
		mindfulBreathing__start,
		mindfulBreathing__in_and_out,
		mindfulBreathing_instruction,
		mindfulBreathing__breathing,
		mindfulBreathing_end,
		mindfulBreathing,
	}
}

