///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.Gremlin.GremlinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.Gremlin;

/// <summary>
/// Binds the parts of a gremlin character. Animator, collider and navigation agent come from the
/// root object; the model's meshes and joints come from below gremlin_anim. Bells and ears are kept
/// as separate scene objects, so that calling code can handle each variant on its own, while the
/// common body is kept as a renderer. No variant is chosen here.
/// </summary>
public class GremlinLayout
{
	public GremlinLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		CapsuleCollider = root.Get<global::GameEngine.CapsuleCollider>()!;
		NavMeshAgent = root.Get<global::GameEngine.NavAgent>()!;
		// Root is the transform of the gremlin_anim child, not of the object passed to the
		// constructor; use the agent's or collider's object to reach that one.
		Root = root.Require("gremlin_anim").Transform;
		Bell1MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_1_mesh");
		Bell2MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_2_mesh");
		Bell3MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_3_mesh");
		// The ears carry both a number and a colour in their names, 1 blue, 2 red and 3 green, and
		// the paths must match both.
		Ears1BlueMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_1_blue_mesh");
		Ears2RedMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_2_red_mesh");
		Ears3GreenMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_3_green_mesh");
		Mesh = root.Require("gremlin_anim/MESH_GROUP/gremlin_body_common_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// Joints are kept as transforms, taken from the rig and not from the meshes.
		HeadJoint = root.Require("gremlin_anim/RIG_GROUP/skin_joint_group/skin_head_jnt").Transform;
		PropBone = root.Require("gremlin_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.CapsuleCollider CapsuleCollider { get; private set; }
	
	public global::GameEngine.NavAgent NavMeshAgent { get; private set; }
	
	public global::GameEngine.Transform Root { get; private set; }
	
	public global::GameEngine.SceneObject Bell1MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Bell2MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Bell3MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears1BlueMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears2RedMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears3GreenMeshSceneObject { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Mesh { get; private set; }
	
	public global::GameEngine.Transform HeadJoint { get; private set; }
	
	public global::GameEngine.Transform PropBone { get; private set; }
}
