///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.FishSpecial.GoldFish.GoldFishLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.FishSpecial.GoldFish;

/// <summary>
/// Binds a goldfish's animator and two points of its rig: the body joint and the anchor for a line.
/// </summary>
public class GoldFishLayout
{
	public GoldFishLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		SkinBodyJnt = root.Require("goldfish_anim/RIG_GROUP/skin_joints_group/skin_body_jnt");
		// LineAnchor hangs from the head joint, which is itself under the body joint stored above,
		// so it is a descendant of SkinBodyJnt and shares that part of the path.
		LineAnchor = root.Require("goldfish_anim/RIG_GROUP/skin_joints_group/skin_body_jnt/skin_head_jnt/LineAnchor");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject SkinBodyJnt { get; private set; }
	
	public global::GameEngine.SceneObject LineAnchor { get; private set; }
}
