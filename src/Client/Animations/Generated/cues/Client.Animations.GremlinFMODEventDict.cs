///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.GremlinFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the gremlin's animation cues to FMOD events, covering its jumps, runs, block, grab and
/// defeat. Apart from the block, which plays the SpellDud event with no parameters, each sound is
/// sent with MonsterGameVariation fixed at 1.
/// </summary>
public sealed class GremlinFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Lookup goes by animation, then cue, and case matters: "Run" is the animation and "run" its
	/// cue. The plain run plays MonsterRunning and the carrying run plays MonsterRunningHome; these
	/// two are the entries that set OneOff. The variation is set per cue, so a new cue on one of
	/// the Monster events needs its own MonsterGameVariation entry.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Jump_In", new()
		{
			{ "jump_in", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterJumpIn, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
		{ "Jump_Out", new()
		{
			{ "jump_out", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterJumpOut, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
		{ "Run_Carry", new()
		{
			{ "run_carry", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterRunningHome, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
		{ "Run", new()
		{
			{ "run", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterRunning, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
		{ "Block", new()
		{
			{ "block", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.SpellDud } },
		} },
		{ "Grab", new()
		{
			{ "grab", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterGrab, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
		{ "Kill", new()
		{
			{ "kill", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.MonsterDefeat, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 1f }] } },
		} },
	};
}
