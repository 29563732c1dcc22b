///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Toad.ToadLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Toad;

/// <summary>
/// Binds the parts of the toad model by fixed paths: the model's transform, its skinned mesh and
/// one neck joint of the rig. Root is the "toad_anim" child, not the object passed to the
/// constructor.
/// </summary>
public class ToadLayout
{
	public ToadLayout(global::GameEngine.SceneObject root)
	{
		Root = root.Require("toad_anim").Transform;
		Mesh = root.Require("toad_anim/MESH_GROUP/toad_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// The head is represented by skin_spine_4_neck_jnt, so the rig must keep that joint name
		// and path.
		HeadJoint = root.Require("toad_anim/RIG_GROUP/skin_joint_group/skin_spine_4_neck_jnt").Transform;
	}
	
	public global::GameEngine.Transform Root { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Mesh { get; private set; }
	
	public global::GameEngine.Transform HeadJoint { get; private set; }
}
