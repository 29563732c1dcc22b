///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Otter.OtterLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Otter;

/// <summary>
/// Resolves the otter's head joint and three prop joints once, from the root passed to the
/// constructor. The head is kept as a scene object, while the prop joints are kept as transforms.
/// </summary>
public class OtterLayout
{
	public OtterLayout(global::GameEngine.SceneObject root)
	{
		SkinHeadJntSceneObject = root.Require("otter_anim_default/RIG_GROUP/skin_joint_group/skin_head_jnt");
		// The unnumbered PropBone is joint 1; PropBone2 and PropBone3 match joints 2 and 3, so the
		// numbers in the names and paths agree.
		PropBone = root.Require("otter_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_1").Transform;
		PropBone2 = root.Require("otter_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_2").Transform;
		PropBone3 = root.Require("otter_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_3").Transform;
	}
	
	public global::GameEngine.SceneObject SkinHeadJntSceneObject { get; private set; }
	
	public global::GameEngine.Transform PropBone { get; private set; }
	
	public global::GameEngine.Transform PropBone2 { get; private set; }
	
	public global::GameEngine.Transform PropBone3 { get; private set; }
}
