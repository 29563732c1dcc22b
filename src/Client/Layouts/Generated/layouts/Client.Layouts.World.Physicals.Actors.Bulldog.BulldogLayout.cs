///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Bulldog.BulldogLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Bulldog;

/// <summary>
/// Binds the bulldog's two prop joints to typed properties, using them as the left and right hand.
/// </summary>
public class BulldogLayout
{
	public BulldogLayout(global::GameEngine.SceneObject root)
	{
		// Left is prop joint 1 and right is prop joint 2. Here the number ends the node name, as
		// in skin_prop_jnt_1.
		LeftHand = root.Require("bulldog_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_1");
		// Transform of the same joint as LeftHand, so both paths must change together.
		SkinPropJnt1Transform = root.Require("bulldog_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_1").Transform;
		RightHand = root.Require("bulldog_anim_default/RIG_GROUP/skin_joint_group/skin_prop_jnt_2");
	}
	
	public global::GameEngine.SceneObject LeftHand { get; private set; }
	
	public global::GameEngine.Transform SkinPropJnt1Transform { get; private set; }
	
	public global::GameEngine.SceneObject RightHand { get; private set; }
}
