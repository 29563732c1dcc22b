///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.StorkFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Supplies the table that ties the stork's animation names to FMOD event keys. Make overrides the
/// base class's method and returns a two-level dictionary: the outer key picks a group, the inner
/// key picks an entry within it, and the Data found there carries the event key. Most groups hold
/// one entry whose inner key repeats the outer key, so a lookup passes the same string twice; Walk
/// and Run instead hold a left and a right entry. The class keeps no state, so the content of the
/// table depends on this initializer alone.
/// </summary>
public sealed class StorkFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Builds new dictionaries and new Data values on each call, because the body is an expression
	/// and not a stored field; a caller that looks up often should keep the result. Each pair in
	/// braces becomes an Add call, so a repeated key at one level compiles but throws
	/// ArgumentException when Make runs. Keys compare ordinally, case included. For example,
	/// ["Walk"]["Walk_Left"] and ["Walk"]["Walk_Right"] both give the Stork.Walk event key, while
	/// ["Walk"]["Walk"] throws KeyNotFoundException. No entry sets Parameters or OneOff, so both
	/// keep whatever default Data gives them.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Idle", new()
		{
			{ "Idle", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Idle } },
		} },
		{ "Idle_Sitting", new()
		{
			{ "Idle_Sitting", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Idle_Sitting } },
		} },
		{ "Walk", new()
		{
			{ "Walk_Left", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Walk } },
			{ "Walk_Right", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Walk } },
		} },
		{ "Run", new()
		{
			{ "Run_Left", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Run } },
			{ "Run_Right", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Run } },
		} },
		{ "Artclass_LookPainting1", new()
		{
			{ "Artclass_LookPainting1", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_LookPainting1 } },
		} },
		{ "Talk_Sitting", new()
		{
			{ "Talk_Sitting", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Talk_Sitting } },
		} },
		{ "Artclass_JumpOffBox", new()
		{
			{ "Artclass_JumpOffBox", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_JumpOffBox } },
		} },
		{ "Artclass_Wow", new()
		{
			{ "Artclass_Wow", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Wow } },
		} },
		{ "Storybook_PutAway", new()
		{
			{ "Storybook_PutAway", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Storybook_PutAway } },
		} },
		{ "Storybook_TakeOut", new()
		{
			{ "Storybook_TakeOut", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Storybook_TakeOut } },
		} },
		{ "Songs_Flute_Idle", new()
		{
			{ "Songs_Flute_Idle", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Songs_Flute_Idle } },
		} },
		{ "Songs_Flute_End", new()
		{
			{ "Songs_Flute_End", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Songs_Flute_End } },
		} },
		{ "Idle_Sitting_Attention", new()
		{
			{ "Idle_Sitting_Attention", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Idle_Sitting_Attention } },
		} },
		{ "Artclass_Yay", new()
		{
			{ "Artclass_Yay", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Yay } },
		} },
		{ "Artclass_Look_Idle_Painting", new()
		{
			{ "Artclass_Look_Idle_Painting", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Look_Idle_Painting } },
		} },
		{ "Artclass_Look_Idle_Bubble", new()
		{
			{ "Artclass_Look_Idle_Bubble", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Look_Idle_Bubble } },
		} },
		{ "Artclass_Look_Closer", new()
		{
			{ "Artclass_Look_Closer", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Look_Closer } },
		} },
		{ "Artclass_Look_Closer_Idle", new()
		{
			{ "Artclass_Look_Closer_Idle", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Look_Closer_Idle } },
		} },
		{ "Artclass_Talk_Crossout", new()
		{
			{ "Artclass_Talk_Crossout", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Talk_Crossout } },
		} },
		{ "Artclass_Talk_Enter", new()
		{
			{ "Artclass_Talk_Enter", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Talk_Enter } },
		} },
		{ "Artclass_Talk_Loop", new()
		{
			{ "Artclass_Talk_Loop", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Talk_Loop } },
		} },
		{ "Artclass_Nay", new()
		{
			{ "Artclass_Nay", new() { FMODEventKey = global::Client.FMOD.Banks.Stork.sfx.Character.Stork.Artclass_Nay } },
		} },
	};
}
