///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.FloorLampFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the floor lamp's on and off animations to sounds. All the cues play one shared FMOD event,
/// Student.SFX, and the fixed KidSFXVariations parameter picks the sound: 8 for the on animations,
/// 9 for the off ones.
/// </summary>
public sealed class FloorLampFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// "Lamp_On" and "Lamp_Off" set OneOff; the "Lamp_TurnOn" and "Lamp_TurnOff" entries leave it
	/// at its default. "Lamp_TurnOff" accepts two cue spellings, both giving variation 9, so either
	/// name finds the same sound.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Lamp_On", new()
		{
			{ "lampon_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 8f }] } },
		} },
		{ "Lamp_Off", new()
		{
			{ "Lampoff", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, OneOff = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 9f }] } },
		} },
		{ "Lamp_TurnOff", new()
		{
			{ "lamptoggleoff", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 9f }] } },
			{ "lamptoggle_off", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 9f }] } },
		} },
		{ "Lamp_TurnOn", new()
		{
			{ "lamptoggleon", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 8f }] } },
		} },
	};
}
