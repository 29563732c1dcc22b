///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.RobotFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Assigns the robot one FMOD event per listed animation, all from the Robot bank. Make creates the
/// two-level table on each call: the animation name selects an inner dictionary, whose single cue
/// name selects the event. No entry sets parameters, so different sounds are reached through
/// different events, not through variations of a shared one.
/// </summary>
public sealed class RobotFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Each cue name equals the name of the event member it points to, and is normally "Robot_"
	/// plus the animation name: "Wave" holds "Robot_Wave". The exception is "Superwow", whose cue
	/// is "Robot_SuperWow" with a capital W. Because matching is case-sensitive, a cue name built
	/// from the animation name would miss that entry.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Idle_Still", new()
		{
			{ "Robot_Idle_Still", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Idle_Still } },
		} },
		{ "Run", new()
		{
			{ "Robot_Run", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Run } },
		} },
		{ "Idle", new()
		{
			{ "Robot_Idle", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Idle } },
		} },
		{ "Activate", new()
		{
			{ "Robot_Activate", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Activate } },
		} },
		{ "Talk_Neutral1", new()
		{
			{ "Robot_Talk_Neutral1", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Talk_Neutral1 } },
		} },
		{ "Wave", new()
		{
			{ "Robot_Wave", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Wave } },
		} },
		{ "Wow", new()
		{
			{ "Robot_Wow", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Wow } },
		} },
		{ "Attention", new()
		{
			{ "Robot_Attention", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Attention } },
		} },
		{ "Point", new()
		{
			{ "Robot_Point", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Point } },
		} },
		{ "Nay", new()
		{
			{ "Robot_Nay", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Nay } },
		} },
		{ "Superyay", new()
		{
			{ "Robot_Superyay", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Superyay } },
		} },
		{ "Yay", new()
		{
			{ "Robot_Yay", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_Yay } },
		} },
		{ "Superwow", new()
		{
			{ "Robot_SuperWow", new() { FMODEventKey = global::Client.FMOD.Banks.Robot.sfx.Character.Robot.Robot_SuperWow } },
		} },
	};
}
