///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.Toad.ToadLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.Toad;

/// <summary>
/// Collects the components and bones of a toad model that other code needs to drive it. The
/// animator, collider and navigation agent come from the root, while the mesh and bone transforms
/// come from paths below toad_anim.
/// </summary>
public class ToadLayout
{
	public ToadLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		CapsuleCollider = root.Get<global::GameEngine.CapsuleCollider>()!;
		NavMeshAgent = root.Get<global::GameEngine.NavAgent>()!;
		ToadAnimTransform = root.Require("toad_anim").Transform;
		// The renderer sits in the mesh branch, apart from the joints under RIG_GROUP, so
		// regrouping the model breaks these paths even if the object names stay the same.
		ToadMeshSkinnedMeshRenderer = root.Require("toad_anim/MESH_GROUP/toad_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// Bones are kept as transforms, which follow the animated joint when read later.
		PropBone = root.Require("toad_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
		SkinSpine4NeckJntTransform = root.Require("toad_anim/RIG_GROUP/skin_joint_group/skin_spine_4_neck_jnt").Transform;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.CapsuleCollider CapsuleCollider { get; private set; }
	
	public global::GameEngine.NavAgent NavMeshAgent { get; private set; }
	
	public global::GameEngine.Transform ToadAnimTransform { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer ToadMeshSkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.Transform PropBone { get; private set; }
	
	public global::GameEngine.Transform SkinSpine4NeckJntTransform { get; private set; }
}
