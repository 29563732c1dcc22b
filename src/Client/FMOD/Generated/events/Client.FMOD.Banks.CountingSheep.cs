///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.FMOD.Banks.CountingSheep.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.FMOD.Banks.CountingSheep.sfx.Activities
{
	/// <summary>
	/// Members serve as event keys, and FMODEventInstance takes one boxed as an object. Values run
	/// implicitly from GiraffeReaction = 0 to ElephantReaction = 20, so inserting or moving a
	/// member renumbers those after it.
	/// </summary>
	public enum CountingSheep
	{
		GiraffeReaction,
		SelectionSuccess,
		LizardReaction,
		BearReaction,
		SelectionFailure,
		DonkeyReaction,
		TigerReaction,
		DogReaction,
		GoatReaction,
		Win,
		CatReaction,
		PigReaction,
		SheepReaction,
		HippoReaction,
		CrocodileReaction,
		CowReaction,
		DuckReaction,
		MonkeyReaction,
		ZebraReaction,
		HorseReaction,
		ElephantReaction,
	}
}

