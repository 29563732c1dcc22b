///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.KidFXEventDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Maps a kid animation name, then a cue name inside that animation, to the visual effect to spawn
/// and the bone path it attaches to. Make, the sole member, supplies this table through the
/// FXEventDict override, building fresh dictionaries on each call, so a change made to one result
/// does not reach the next.
/// </summary>
public sealed class KidFXEventDict : global::Client.Animations.FXEventDict
{
	/// <summary>
	/// Both key levels use the default case-sensitive comparison: "Spell" exists under
	/// "Spellfighting_Superwow", while "Spellfighting_Wow" answers only to "spell". A repeated key
	/// at the same level compiles but throws ArgumentException when Make runs, because the
	/// initializer calls Add. OneOff is set only for "Build", "Type" and "Ufo"; the other entries
	/// keep its default. "Type" spawns on skin_joint_group itself, the rest on a prop joint below
	/// it.
	/// </summary>
	public override global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>> Make() => new()
	{
		{ "Artclass_Painting1", new()
		{
			{ "paint", new() { AssetKey = global::Client.Assets.Activities.Drawing.Effects.PaintingEffect, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_2_jnt" } },
		} },
		{ "Artclass_Writing", new()
		{
			{ "Brush", new() { AssetKey = global::Client.Assets.Activities.Drawing.Effects.WritingPaintEffect, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_2_jnt" } },
		} },
		{ "Spellfighting_Superwow", new()
		{
			{ "Spell", new() { AssetKey = global::Client.Assets.Activities.Monster.Physicals_.Effects.MonsterSuperWowMomentEffect, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt" } },
			{ "spell_sfx", new() { AssetKey = global::Client.Assets.Activities.Monster.Physicals_.Effects.MonsterSuperWowMomentEffect, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt" } },
		} },
		{ "Spellfighting_Wow", new()
		{
			{ "spell", new() { AssetKey = global::Client.Assets.Activities.Monster.Physicals_.Effects.MonsterWowMomentEffect, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt" } },
		} },
		{ "Build", new()
		{
			{ "hammer", new() { AssetKey = global::Client.Assets.Common.Effects.HammerEffect, OneOff = true, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt" } },
		} },
		{ "Type", new()
		{
			{ "typing", new() { AssetKey = global::Client.Assets.Common.Effects.TypingEffect, OneOff = true, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group" } },
		} },
		{ "Ufo", new()
		{
			{ "hammer", new() { AssetKey = global::Client.Assets.Common.Effects.HammerEffect, OneOff = true, SpawnBone = "kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt" } },
		} },
	};
}
