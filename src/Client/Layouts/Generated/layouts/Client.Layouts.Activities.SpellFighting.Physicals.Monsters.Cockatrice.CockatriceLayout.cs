///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Cockatrice.CockatriceLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Cockatrice;

/// <summary>
/// Binds the parts of the cockatrice model by fixed paths: the model's transform, its skinned mesh
/// and one neck joint of the rig. Root is the "cockatrice_anim" child, not the object passed to the
/// constructor.
/// </summary>
public class CockatriceLayout
{
	public CockatriceLayout(global::GameEngine.SceneObject root)
	{
		Root = root.Require("cockatrice_anim").Transform;
		Mesh = root.Require("cockatrice_anim/MESH_GROUP/cockatrice_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// HeadJoint resolves to the joint named skin_spine_4_neck_jnt, so a re-exported rig must
		// keep that name and its place in the hierarchy.
		HeadJoint = root.Require("cockatrice_anim/RIG_GROUP/skin_joint_group/skin_spine_4_neck_jnt").Transform;
	}
	
	public global::GameEngine.Transform Root { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Mesh { get; private set; }
	
	public global::GameEngine.Transform HeadJoint { get; private set; }
}
