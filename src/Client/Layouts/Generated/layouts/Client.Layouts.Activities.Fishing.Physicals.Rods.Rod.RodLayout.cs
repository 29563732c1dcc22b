///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.Rods.Rod.RodLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.Rods.Rod;

/// <summary>
/// Binds a fishing rod's animator and the anchor point for its line.
/// </summary>
public class RodLayout
{
	public RodLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		// The anchor sits at the end of a chain of three rod joints, below skin_rod_jnt_3, so it
		// is attached to the last joint; every level of this path must match.
		LineAnchor = root.Require("rod_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_rod_jnt_1/skin_rod_jnt_2/skin_rod_jnt_3/LineAnchor");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject LineAnchor { get; private set; }
}
