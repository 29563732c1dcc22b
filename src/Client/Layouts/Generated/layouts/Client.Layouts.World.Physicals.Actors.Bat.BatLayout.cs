///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Bat.BatLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Bat;

/// <summary>
/// Binds the bat actor to typed properties: the animator, collider and navigation agent on its
/// root, the two eye renderers, and the two prop joints of its skeleton.
/// </summary>
public class BatLayout
{
	public BatLayout(global::GameEngine.SceneObject root)
	{
		// These three components must all be on the object passed in; the rest is found under
		// bat_anim.
		Animator = root.Get<global::GameEngine.Animator>()!;
		CapsuleCollider = root.Get<global::GameEngine.CapsuleCollider>()!;
		NavMeshAgent = root.Get<global::GameEngine.NavAgent>()!;
		// Each eye is a separate skinned mesh, so a change meant for both has to be applied to
		// both renderers.
		LeftEyeRenderer = root.Require("bat_anim/MESH_GROUP/L_Eye_Mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		RightEyeRenderer = root.Require("bat_anim/MESH_GROUP/R_Eye_Mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// The unnumbered property is prop joint 1, and PropBone2 is prop joint 2.
		PropBone = root.Require("bat_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
		PropBone2 = root.Require("bat_anim/RIG_GROUP/skin_joint_group/skin_prop_2_jnt").Transform;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.CapsuleCollider CapsuleCollider { get; private set; }
	
	public global::GameEngine.NavAgent NavMeshAgent { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer LeftEyeRenderer { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer RightEyeRenderer { get; private set; }
	
	public global::GameEngine.Transform PropBone { get; private set; }
	
	public global::GameEngine.Transform PropBone2 { get; private set; }
}
