///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.Beetle.BeetleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.Beetle;

/// <summary>
/// Exposes the transform of the beetle's prop joint, found deep in its rig, so that other code can
/// use that point without knowing the path through the model.
/// </summary>
public class BeetleLayout
{
	public BeetleLayout(global::GameEngine.SceneObject root)
	{
		PropBone = root.Require("beetle_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
	}
	
	public global::GameEngine.Transform PropBone { get; private set; }
}
