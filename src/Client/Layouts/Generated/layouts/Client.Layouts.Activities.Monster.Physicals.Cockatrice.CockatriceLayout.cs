///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.Cockatrice.CockatriceLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.Cockatrice;

/// <summary>
/// Binds the parts of a cockatrice character. Animator, collider and navigation agent come from the
/// root object, while the model's transform, its mesh and a prop joint come from the
/// cockatrice_anim child.
/// </summary>
public class CockatriceLayout
{
	public CockatriceLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		CapsuleCollider = root.Get<global::GameEngine.CapsuleCollider>()!;
		NavMeshAgent = root.Get<global::GameEngine.NavAgent>()!;
		// Transform of the model below the root; the agent and collider sit on the root, so this
		// one can be adjusted separately from them.
		CockatriceAnimTransform = root.Require("cockatrice_anim").Transform;
		CockatriceMeshSkinnedMeshRenderer = root.Require("cockatrice_anim/MESH_GROUP/cockatrice_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// The joint lies under RIG_GROUP, apart from the mesh under MESH_GROUP.
		SkinProp1JntTransform = root.Require("cockatrice_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.CapsuleCollider CapsuleCollider { get; private set; }
	
	public global::GameEngine.NavAgent NavMeshAgent { get; private set; }
	
	public global::GameEngine.Transform CockatriceAnimTransform { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer CockatriceMeshSkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.Transform SkinProp1JntTransform { get; private set; }
}
