///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.LearningJourneyProgressionDotFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Supplies the sound table for the progression dot, with a single cue that leads to one FMOD
/// event.
/// </summary>
public sealed class LearningJourneyProgressionDotFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Lookup takes two steps: "CompleteFill" gives the inner dictionary, then "TickAppear" gives
	/// the sfx_TickedGoal entry.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "CompleteFill", new()
		{
			{ "TickAppear", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney.sfx_TickedGoal } },
		} },
	};
}
