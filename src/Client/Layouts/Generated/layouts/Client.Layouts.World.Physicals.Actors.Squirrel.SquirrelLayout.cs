///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Squirrel.SquirrelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Squirrel;

/// <summary>
/// Binds the squirrel's animator, its skinned mesh renderer and two prop joint transforms to
/// properties in one pass over the hierarchy at construction. Renaming or moving any of these
/// objects means changing the matching path here.
/// </summary>
public class SquirrelLayout
{
	public SquirrelLayout(global::GameEngine.SceneObject root)
	{
		// Read from the root, not from squirrel_anim_default below it. The ! adds no run-time
		// check, so the property's non-null type rests on the component being there.
		Animator = root.Get<global::GameEngine.Animator>()!;
		SquirrelMeshSkinnedMeshRenderer = root.Require("squirrel_anim_default/MESH_GROUP/squirrel_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		SkinPropJnt1Transform = root.Require("squirrel_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_1").Transform;
		SkinPropJnt2Transform = root.Require("squirrel_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_2").Transform;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer SquirrelMeshSkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.Transform SkinPropJnt1Transform { get; private set; }
	
	public global::GameEngine.Transform SkinPropJnt2Transform { get; private set; }
}
