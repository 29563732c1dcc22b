///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.SquirrelFXEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Attaches the megaphone effect to a prop joint of the squirrel rig for its one listed animation
/// cue.
/// </summary>
public sealed class SquirrelFXEventDict : global::Client.Animations.FXEventDict
{
	/// <summary>
	/// SpawnBone spells out the full path from "squirrel_anim_default" down, so renaming or moving
	/// any joint along it requires updating this string.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Mushroom_Sound_Idle", new()
		{
			{ "Megaphonefx", new() { AssetKey = global::Client.Assets.Activities.MushroomCollector.Particles.MegaphoneEffect, SpawnBone = "squirrel_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_2" } },
		} },
	};
}
