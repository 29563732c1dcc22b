///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Robot.RobotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Robot;

/// <summary>
/// Exposes the robot's navigation agent and three of its joints, resolved in the constructor and
/// not reassigned later.
/// </summary>
public class RobotLayout
{
	public RobotLayout(global::GameEngine.SceneObject root)
	{
		// The agent is a component of the root, whereas the joints lie deep inside robot_anim.
		RobotNavMeshAgent = root.Get<global::GameEngine.NavAgent>()!;
		SkinProp1JntTransform = root.Require("robot_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
		SkinProp2JntTransform = root.Require("robot_anim/RIG_GROUP/skin_joint_group/skin_prop_2_jnt").Transform;
		// The head joint hangs under skin_root_jnt, unlike the two prop joints, which are direct
		// children of skin_joint_group.
		HeadBoneTransform = root.Require("robot_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_spine_5_head_jnt").Transform;
	}
	
	public global::GameEngine.NavAgent RobotNavMeshAgent { get; private set; }
	
	public global::GameEngine.Transform SkinProp1JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp2JntTransform { get; private set; }
	
	public global::GameEngine.Transform HeadBoneTransform { get; private set; }
}
