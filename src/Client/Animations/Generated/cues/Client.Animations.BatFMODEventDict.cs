///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BatFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Supplies the sounds of one model as fixed data, which Make returns as a table nested by clip
/// name and then by event text. Several events share one sound key and differ only in a fixed float
/// parameter, so the number, not the key, selects the variation. No entry sets OneOff or
/// StopEventAfterAnimation, so both stay false throughout. The class holds no state of its own. The
/// header marks the code as generated, so an edit made here by hand is lost if it is generated
/// again.
/// </summary>
public sealed class BatFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Each call builds new dictionaries and Data objects, so changing one result does not affect
	/// another, and a caller with many lookups should keep the result. Keys are matched exactly,
	/// including case, which is why "flsp" needs its own entry beside "flap" in IdleFlying. The
	/// initialisers call Add, so a repeated clip, or a repeated event within a clip, throws
	/// ArgumentException when Make runs. For example, "Exit" then "softflap" gives the flap key
	/// with BatFlapVariations 0, whereas "Enter" then "flap" gives the same key with 1. Entries
	/// without parameters, such as "swish", leave Parameters null rather than empty.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "IdleFlying", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 0f }] } },
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
			{ "flsp", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
		} },
		{ "Firework_Celebrate1", new()
		{
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 0f }] } },
			{ "celebrate_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatVOVariations", Value = 0f }] } },
		} },
		{ "Firework_Hi5", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.swsih } },
		} },
		{ "Firework_Look", new()
		{
			{ "look_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatVOVariations", Value = 1f }] } },
		} },
		{ "Firework_LookKid", new()
		{
			{ "lookkid_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatVOVariations", Value = 2f }] } },
		} },
		{ "Firework_Spin", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.swsih } },
		} },
		{ "Firework_Wrong1", new()
		{
			{ "wrong_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatVOVariations", Value = 3f }] } },
		} },
		{ "Storybook_PutAway", new()
		{
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.swsih } },
		} },
		{ "Storybook_TakeOut", new()
		{
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
		} },
		{ "Attention", new()
		{
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
		} },
		{ "Enter", new()
		{
			{ "flap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 1f }] } },
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 0f }] } },
			{ "impact_wood", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.Impact } },
		} },
		{ "Exit", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.swsih } },
			{ "softflap", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.flap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "BatFlapVariations", Value = 0f }] } },
			{ "launch", new() { FMODEventKey = global::Client.FMOD.Banks.Bat.sfx.Character.Bat.launch } },
		} },
	};
}
