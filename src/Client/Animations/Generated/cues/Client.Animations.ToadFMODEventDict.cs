///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.ToadFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Supplies the toad's table of FMOD events, which Make builds anew on each call as groups of named
/// entries. An entry may carry more than an event key: a list of fixed parameter values and a
/// OneOff flag travel with it in the same Data.
/// </summary>
public sealed class ToadFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Outer and inner keys differ in case, and the default string comparer is case-sensitive:
	/// ["Jump_In"]["jump_in"] finds an entry, ["Jump_In"]["Jump_In"] throws. Run and Run_Carry
	/// share the ToadRunning event and alone set OneOff. Block is the one entry without the
	/// MonsterGameVariation parameter, which the others fix at 2.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Jump_In", new()
		{
			{ "jump_in", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadJumpIn, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
		{ "Jump_Out", new()
		{
			{ "jump_out", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadJumpOut, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
		{ "Run_Carry", new()
		{
			{ "run_carry", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadRunning, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
		{ "Run", new()
		{
			{ "run", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadRunning, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
		{ "Block", new()
		{
			{ "block", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.SpellDud } },
		} },
		{ "Grab", new()
		{
			{ "grab", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadGrab, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
		{ "Kill", new()
		{
			{ "kill", new() { FMODEventKey = global::Client.FMOD.Banks.Monster.sfx.Activities.Monster.ToadDefeat, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "MonsterGameVariation", Value = 2f }] } },
		} },
	};
}
