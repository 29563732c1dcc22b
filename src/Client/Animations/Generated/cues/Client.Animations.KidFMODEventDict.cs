///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.KidFMODEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps the kid character's animation cues to FMOD events, from walking and emotes to props,
/// fireworks and hats. Many sounds share a few general events such as Foley, SFX, VO, Impact and
/// Mumble, where a fixed number picks the variation. Footstep cues instead name runtime sources, so
/// the surface and the animator's walk speed are not written into the table. Lookup goes by
/// animation, then cue, and the result carries the event key with its parameters and playback
/// flags.
/// </summary>
public sealed class KidFMODEventDict : global::Client.Animations.FMODEventDict
{
	/// <summary>
	/// Cue names are scoped to their animation: "slide" under "Baseball" is a footstep event, but
	/// under "Slide" it is SFX with variation 15. A repeated name within one animation, or a
	/// repeated animation, makes the initializer throw ArgumentException. Variation numbers belong
	/// to their event, so 9 means different things to Foley and VO. "Racecar" and "Type" set
	/// StopEventAfterAnimation, which their enter and exit animations leave at its default. The
	/// "Dance3" footstep passes no parameters, unlike the other footstep cues. Each call rebuilds
	/// the whole table.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Walk", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Walk_HoldingProp", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Run", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Sprint", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Dance1", new()
		{
			{ "mumble2", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble } },
		} },
		{ "Turn_Spot", new()
		{
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Tree_Interact1", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "grunt", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "pickingfruit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 9f }] } },
			{ "foot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "JumpForward", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Dance2", new()
		{
			{ "mumble1", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble } },
		} },
		{ "Dance3", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps } },
			{ "cheer", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble } },
		} },
		{ "Speech_Neutral1", new()
		{
			{ "speak", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_Talking } },
		} },
		{ "Speech_Neutral2", new()
		{
			{ "speak", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_Talking } },
		} },
		{ "Speech_Excited1", new()
		{
			{ "speak", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_Talking } },
		} },
		{ "Sitting_Bench_Enter", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "impact_sit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 1f }] } },
			{ "imtired_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 10f }] } },
		} },
		{ "Sitting_Bench_Exit", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Listening_Sounds", new()
		{
			{ "Cello_music", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 10f }] } },
		} },
		{ "Listening_Sounds_Enter", new()
		{
			{ "listen_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 4f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "footstep_hard", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "GenderJump", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Door_Locked", new()
		{
			{ "door_squeak", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 0f }] } },
		} },
		{ "Intro_Turn", new()
		{
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Enter_Area", new()
		{
			{ "Enter_Area", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Enter_Area } },
		} },
		{ "Yoyo_Trick", new()
		{
			{ "Yoyo_Trick", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_Yoyo1 } },
		} },
		{ "Yoyo_Loop", new()
		{
			{ "Yoyo_Loop", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_Yoyo2 } },
		} },
		{ "LookAt", new()
		{
			{ "lookatthat_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 0f }] } },
		} },
		{ "Hackysack", new()
		{
			{ "Hackysack", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_HackySack } },
		} },
		{ "Hackysack_Enter", new()
		{
			{ "Hackysack_Enter", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_HackySack } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
		} },
		{ "Wave_1", new()
		{
			{ "greeting_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 12f }] } },
		} },
		{ "Hackysack_Exit", new()
		{
			{ "Hackysack_Exit", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World.NPC.sfx_NPC_HackySack_Exit } },
		} },
		{ "Pattycake", new()
		{
			{ "clap", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Clap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidClapVariation", Value = 1f }] } },
			{ "clap_double", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Clap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidClapVariation", Value = 2f }] } },
		} },
		{ "Cointoss_Fountain", new()
		{
			{ "Action_Coinflip", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Action_Coinflip } },
		} },
		{ "Picking_Fruit", new()
		{
			{ "grasspicking", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 9f }] } },
			{ "fruitreaction", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 0f }] } },
			{ "eating_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 1f }] } },
			{ "yum_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 9f }] } },
		} },
		{ "Feeding_Birds", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "dust", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 11f }] } },
		} },
		{ "Watering", new()
		{
			{ "watering", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 3f }] } },
			{ "singing_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 3f }] } },
		} },
		{ "Tree_Interact2", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "impact_tree", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 3f }] } },
			{ "fruitreaction", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 0f }] } },
			{ "hurt_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 2f }] } },
			{ "impact_apple", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 4f }] } },
		} },
		{ "Baseball", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "baseballhit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 10f }] } },
		} },
		{ "Basketball_Dunk", new()
		{
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "basketballdunk_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 5f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "impact_dunk", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 9f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Basketball_Swish", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "impact_ball", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 2f }] } },
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "grunt", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "basketballin", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 8f }] } },
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "celebrate_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 11f }] } },
		} },
		{ "Bed_Enter", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "swsih", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "impact_bed", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 6f }] } },
			{ "impact_soft", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 7f }] } },
		} },
		{ "Bed_Exit", new()
		{
			{ "clothong", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "grunt", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "getup_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 1f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Guitar_Enter", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Guitar_Exit", new()
		{
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Guitar_Idle", new()
		{
			{ "guitarsweep", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 7f }] } },
		} },
		{ "Horse_Dismount", new()
		{
			{ "clothing_horsedismount", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "ClothingVariation", Value = 3f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Horse_Mount", new()
		{
			{ "impact_grab", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 5f }] } },
			{ "grunt", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "clothing_horsemount", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "ClothingVariation", Value = 2f }] } },
			{ "horse_reaction", new() { FMODEventKey = global::Client.FMOD.Banks.World.sfx.World._Misc_.sfx_IW_horse_reaction } },
			{ "yeehaw_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 13f }] } },
		} },
		{ "Kite_Enter", new()
		{
			{ "pickup", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 9f }] } },
			{ "grunt_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "wheel", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 12f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Kite_Exit", new()
		{
			{ "collectstring", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 13f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "kiteland", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 9f }] } },
		} },
		{ "Kite_Loop", new()
		{
			{ "wheel", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 12f }] } },
			{ "singing_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 0f }] } },
		} },
		{ "Lamp_Toggle", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "clap", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Clap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidClapVariation", Value = 1f }] } },
		} },
		{ "Marshmallow_Enter", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
		} },
		{ "Marshmallow_Exit", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "eating_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 1f }] } },
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "yummy_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 9f }] } },
		} },
		{ "Marshmallow_Idle", new()
		{
			{ "burning", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 6f }] } },
		} },
		{ "Rocking_Horse_Enter", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "impact_metalhit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 8f }] } },
			{ "iron_squeak", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 1f }] } },
		} },
		{ "Rocking_Horse_Exit", new()
		{
			{ "iron_squeak", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 1f }] } },
			{ "bounce_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 4f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "leftfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Rocking_Horse_Loop", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "grunt_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "iron_squeak", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 1f }] } },
			{ "yeehaw_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 13f }] } },
		} },
		{ "Tent_Enter", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "hurry_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 3f }] } },
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
		} },
		{ "Tent_Exit", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
		} },
		{ "Sandcastle_Build", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "grunt", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "sandcastle_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 2f }] } },
			{ "tada_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 5f }] } },
			{ "poof_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 10f }] } },
		} },
		{ "Sandcastle_Build2", new()
		{
			{ "swish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "fastswish_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 5f }] } },
			{ "brass_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 11f }] } },
			{ "tada_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VO, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidVOVariations", Value = 5f }] } },
		} },
		{ "Build", new()
		{
			{ "build", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 19f }] } },
		} },
		{ "Build_Enter", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Build_Exit", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Racecar", new()
		{
			{ "carengine", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, StopEventAfterAnimation = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 17f }] } },
		} },
		{ "Racecar_Enter", new()
		{
			{ "bounce_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 4f }] } },
			{ "vroom", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 16f }] } },
		} },
		{ "Racecar_Exit", new()
		{
			{ "getup_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 1f }] } },
		} },
		{ "Photoshoot", new()
		{
			{ "photoshoot", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 18f }] } },
		} },
		{ "Slide", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 15f }] } },
		} },
		{ "Type", new()
		{
			{ "type", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, StopEventAfterAnimation = true, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 15f }] } },
		} },
		{ "Type_Exit", new()
		{
			{ "dataentry_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 13f }] } },
		} },
		{ "Type_Enter", new()
		{
			{ "dataentry_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 13f }] } },
		} },
		{ "Ufo", new()
		{
			{ "ufo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 18f }] } },
		} },
		{ "Ufo_Enter", new()
		{
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "scifi", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 12f }] } },
		} },
		{ "Ufo_Exit", new()
		{
			{ "whoosh", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Swish } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "nailhit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Impact, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidImpactVariations", Value = 11f }] } },
			{ "clank", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Foley, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidFoleyVariations", Value = 13f }] } },
		} },
		{ "Kennel", new()
		{
			{ "kennel", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 14f }] } },
		} },
		{ "Holotable", new()
		{
			{ "holotable", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 16f }] } },
		} },
		{ "Clawmachine", new()
		{
			{ "clawmachine", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 17f }] } },
		} },
		{ "Vomit", new()
		{
			{ "vomit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.VOmit } },
		} },
		{ "Cheer8", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Inspect_Buy", new()
		{
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Costume", new()
		{
			{ "CostumeCelebrate", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.CostumeCelebrate } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Firework_Backtrack", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Firework_Celebrate2", new()
		{
			{ "yay_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 1f }] } },
			{ "mumble_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 0f }] } },
			{ "softclap", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Clap, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidClapVariation", Value = 2f }] } },
		} },
		{ "Firework_Launch", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Firework_TryAgain1", new()
		{
			{ "hmm_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 3f }] } },
		} },
		{ "Firework_TryAgain2", new()
		{
			{ "hmm_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 3f }] } },
		} },
		{ "Firework_Ignite", new()
		{
			{ "slide", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "bounce_sfx", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.SFX, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidSFXVariations", Value = 4f }] } },
		} },
		{ "Firework_Celebrate1", new()
		{
			{ "yay_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 1f }] } },
		} },
		{ "Artclass_Yay", new()
		{
			{ "clothing", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement } },
			{ "mumble", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 1f }] } },
		} },
		{ "Artclass_Nay", new()
		{
			{ "kicking_rock", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.ClothingMovement, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "ClothingVariation", Value = 1f }] } },
			{ "rightfoot", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "angrymumble", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble, Parameters = [new() { Type = ParameterType.FloatFixedValue, Name = "KidMumbleVariations", Value = 2f }] } },
		} },
		{ "Mushroom_Wow", new()
		{
			{ "mumble_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble } },
		} },
		{ "Mushroom_Wow2", new()
		{
			{ "mumble_vo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Mumble } },
		} },
		{ "Fishing_SitAndCast", new()
		{
			{ "cast", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Activities.Fishing.rodthrow } },
		} },
		{ "Hats_Bat", new()
		{
			{ "Hats_Bat", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Bat } },
		} },
		{ "Hats_Bee", new()
		{
			{ "Hats_Bee", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Bee } },
		} },
		{ "Hats_Cat", new()
		{
			{ "Hats_Cat", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Cat } },
		} },
		{ "Hats_Chicken", new()
		{
			{ "Hats_Chicken", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Chicken } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Cow", new()
		{
			{ "Hats_Cow", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Cow } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Crocodile", new()
		{
			{ "Hats_Crocodile", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Crocodile } },
		} },
		{ "Hats_Dog", new()
		{
			{ "Hats_Dog", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Dog } },
		} },
		{ "Hats_Elephant", new()
		{
			{ "Hats_Elephant", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Elephant } },
		} },
		{ "Hats_Hippo", new()
		{
			{ "Hats_Hippo", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Bat } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Horse", new()
		{
			{ "Hats_Horse", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Horse } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Monkey", new()
		{
			{ "Hats_Monkey", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Monkey } },
		} },
		{ "Hats_Pig", new()
		{
			{ "Hats_Pig", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Pig } },
		} },
		{ "Hats_Rabbit", new()
		{
			{ "Hats_Rabbit", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Rabbit } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Rat", new()
		{
			{ "Hats_Rat", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Rat } },
		} },
		{ "Hats_Sheep", new()
		{
			{ "Hats_Sheep", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Sheep } },
		} },
		{ "Hats_Snake", new()
		{
			{ "Hats_Snake", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Snake } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Tiger", new()
		{
			{ "Hats_Tiger", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Tiger } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Bear", new()
		{
			{ "Hats_Bear", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Bear } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Bird", new()
		{
			{ "Hats_Bird", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Bird } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Chef", new()
		{
			{ "Hats_Chef", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Chef } },
		} },
		{ "Hats_Cowboy", new()
		{
			{ "Hats_Cowboy", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Cowboy } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Frog", new()
		{
			{ "Hats_Frog", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Frog } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Giraffe", new()
		{
			{ "Hats_Giraffe", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Giraffe } },
		} },
		{ "Hats_Helicopter", new()
		{
			{ "Hats_Helicopter", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Helicopter } },
		} },
		{ "Hats_Helmet", new()
		{
			{ "Hats_Helmet", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Helmet } },
		} },
		{ "Hats_Pirate", new()
		{
			{ "Hats_Pirate", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Pirate } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Robot", new()
		{
			{ "Hats_Robot", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Robot } },
		} },
		{ "Hats_Spider", new()
		{
			{ "Hats_Spider", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Spider } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Alien", new()
		{
			{ "Hats_Alien", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Alien } },
		} },
		{ "Hats_Baby", new()
		{
			{ "Hats_Baby", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Baby } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Doctor", new()
		{
			{ "Hats_Doctor", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Doctor } },
			{ "left_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Fish", new()
		{
			{ "Hats_Fish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Fish } },
		} },
		{ "Hats_Gremlin", new()
		{
			{ "Hats_Gremlin", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Gremlin } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Monster", new()
		{
			{ "Hats_Monster", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Monster } },
		} },
		{ "Hats_Straw", new()
		{
			{ "Hats_Straw", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Straw } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Teddy", new()
		{
			{ "Hats_Teddy", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Teddy } },
			{ "right_footstep", new() { FMODEventKey = global::Client.FMOD.Banks.Master_Bank.sfx.World.Footsteps, Parameters = [new() { Type = ParameterType.FloatRuntimeValue, Name = "Footsteps", Value = RuntimeValue.FootstepsByAreaSurface }, new() { Type = ParameterType.FloatRuntimeValue, Name = "Speed", Value = RuntimeValue.AnimatorWalkSpeed }] } },
		} },
		{ "Hats_Toad", new()
		{
			{ "Hats_Toad", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Toad } },
		} },
		{ "Hats_Top", new()
		{
			{ "Hats_Top", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Top } },
		} },
		{ "Hats_Woman", new()
		{
			{ "Hats_Woman", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Woman } },
		} },
		{ "Hats_Blob", new()
		{
			{ "Hats_Blob", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Blob } },
		} },
		{ "Hats_Cockatrice", new()
		{
			{ "Hats_Cockatrice", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Cockatrice } },
		} },
		{ "Hats_Jellyfish", new()
		{
			{ "Hats_Jellyfish", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Jellyfish } },
		} },
		{ "Hats_Duck", new()
		{
			{ "Hats_Duck", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Duck } },
		} },
		{ "Hats_Panda", new()
		{
			{ "Hats_Panda", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Panda } },
		} },
		{ "Hats_Misc1", new()
		{
			{ "hats_misc1", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc2", new()
		{
			{ "hats_misc2", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc3", new()
		{
			{ "hats_misc3", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc4", new()
		{
			{ "hats_misc4", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc5", new()
		{
			{ "hats_misc5", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc6", new()
		{
			{ "hat_misc6", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
		{ "Hats_Misc7", new()
		{
			{ "hat_misc7", new() { FMODEventKey = global::Client.FMOD.Banks.Student.sfx.Character.Student.Hats_Misc } },
		} },
	};
}
