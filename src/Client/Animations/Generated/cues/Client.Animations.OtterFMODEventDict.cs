///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.OtterFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the otter's animation names and their cues to FMOD events, covering voice, foley, splashes,
/// swishes and footsteps. Several cues share one event and differ only by a fixed float parameter
/// that selects the variation, so the parameter name and value matter as much as the event key.
/// Make builds the whole table, including the parameter collections, anew on each call and keeps no
/// state. Events come from the Otter bank and, for footsteps, from Master_Bank, so both banks have
/// to be loaded for the full set to sound.
/// </summary>
public sealed class OtterFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Each variation parameter belongs to its own event: OtterVOVariations goes with VO,
	/// OtterFoleyVariations with Foley and OtterSFXVariations with SFX. VO uses 0 for cheering, 1
	/// for "keepgoing_vo", 2 for eating, 3 for greeting, 4 for alert, 5 for sniff and 6 for grunt.
	/// Foley uses 0 for both water cues, 1 for clothing and 2 for the clap. For example,
	/// "Talk_Clap" then "clap" yields Foley with value 2. Swish and Footsteps entries set no
	/// parameters. Reordering variations in the FMOD project would make these numbers select
	/// different sounds without any compile error.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Fishing_DiveOut", new()
		{
			{ "watersplah", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterFoleyVariations", Value = 0f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Swish } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "Walk", new()
		{
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "Talk_Cheer", new()
		{
			{ "yay_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 0f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "Talk_Clap", new()
		{
			{ "keepgoing_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 1f }] } },
			{ "clap", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterFoleyVariations", Value = 2f }] } },
		} },
		{ "Fishing_SpecialFish_Eat", new()
		{
			{ "eat_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 2f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "Fishing_SpecialFish_Pointing", new()
		{
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "Fishing_SpecialFish_Spawn", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterFoleyVariations", Value = 1f }] } },
		} },
		{ "Wave", new()
		{
			{ "greet", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 3f }] } },
		} },
		{ "Idle_Break1", new()
		{
			{ "alert_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 4f }] } },
		} },
		{ "Idle_Break2", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterFoleyVariations", Value = 1f }] } },
		} },
		{ "Idle_Break3", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
			{ "sniff_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 5f }] } },
			{ "grunt_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterVOVariations", Value = 6f }] } },
		} },
		{ "Attention", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
		} },
		{ "DiveIn", new()
		{
			{ "jump_Sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterSFXVariations", Value = 0f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Swish } },
			{ "watersplash", new() { FMODEventKey = global::Client.FMOD.Banks.Otter.sfx.Character.Otter.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "OtterFoleyVariations", Value = 0f }] } },
		} },
	};
}
