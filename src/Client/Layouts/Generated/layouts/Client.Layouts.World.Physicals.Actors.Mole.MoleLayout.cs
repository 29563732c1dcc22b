///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Mole.MoleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Mole;

/// <summary>
/// Resolves the mole's skin joint group and one prop joint from a root object when constructed,
/// then only hands out the stored references. The path strings must match the names in the mole's
/// hierarchy.
/// </summary>
public class MoleLayout
{
	public MoleLayout(global::GameEngine.SceneObject root)
	{
		SkinJointGroupSceneObject = root.Require("mole_anim/RIG_GROUP/skin_joint_group");
		// Uses the same path as the next line: Prop is the joint's object and
		// SkinProp3JntTransform its transform.
		Prop = root.Require("mole_anim/RIG_GROUP/skin_joint_group/skin_prop_3_jnt");
		SkinProp3JntTransform = root.Require("mole_anim/RIG_GROUP/skin_joint_group/skin_prop_3_jnt").Transform;
	}
	
	public global::GameEngine.SceneObject SkinJointGroupSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Prop { get; private set; }
	
	public global::GameEngine.Transform SkinProp3JntTransform { get; private set; }
}
