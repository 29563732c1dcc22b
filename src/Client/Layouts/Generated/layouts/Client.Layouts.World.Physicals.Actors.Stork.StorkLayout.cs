///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Stork.StorkLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Stork;

/// <summary>
/// Looks up two of the stork's prop joints when constructed and keeps their transforms.
/// </summary>
public class StorkLayout
{
	public StorkLayout(global::GameEngine.SceneObject root)
	{
		// The numbers are offset by one: PropBone is joint 2 and PropBone2 is joint 3, so don't
		// derive a path from the property name.
		PropBone = root.Require("stork_anim/RIG_GROUP/skin_joint_group/skin_prop_2_jnt").Transform;
		PropBone2 = root.Require("stork_anim/RIG_GROUP/skin_joint_group/skin_prop_3_jnt").Transform;
	}
	
	public global::GameEngine.Transform PropBone { get; private set; }
	
	public global::GameEngine.Transform PropBone2 { get; private set; }
}
