///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.CockatriceFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the cockatrice's animation cues to FMOD events, covering its jumps, runs, block, grab and
/// defeat. Apart from the block, which plays the SpellDud event with no parameters, each sound is
/// sent with MonsterGameVariation fixed at 3.
/// </summary>
public sealed class CockatriceFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Lookup goes by animation, then cue, and case matters: "Jump_In" is the animation and
	/// "jump_in" its cue. "Run" and "Run_Carry" play the same CockatriceRunning event and are the
	/// two entries that set OneOff. A new cue on a cockatrice event needs its own
	/// MonsterGameVariation entry, since the parameter is set per cue and not once for the table.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Jump_In", new()
		{
			{ "jump_in", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceJumpIn, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
		{ "Jump_Out", new()
		{
			{ "jump_out", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceJumpOut, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
		{ "Run_Carry", new()
		{
			{ "run_carry", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceRunning, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
		{ "Run", new()
		{
			{ "run", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceRunning, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
		{ "Block", new()
		{
			{ "block", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.SpellDud } },
		} },
		{ "Grab", new()
		{
			{ "grab", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceGrab, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
		{ "Kill", new()
		{
			{ "kill", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.CockatriceDefeat, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 3f }] } },
		} },
	};
}
