///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.GMPresent.GMPresentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.GMPresent;

/// <summary>
/// Binds a present's animator, which sits on the root, and the transforms of two points on the box,
/// so that other code can use them without knowing the hierarchy.
/// </summary>
public class GMPresentLayout
{
	public GMPresentLayout(global::GameEngine.SceneObject root)
	{
		GMPresentAnimator = root.Get<global::GameEngine.Animator>()!;
		BoxCentreTransform = root.Require("BoxCentre").Transform;
		// This point is a joint inside the rig, so the path depends on the model's joint names and
		// nesting.
		BoxTopTransform = root.Require("gm_present_anim/RIG_GROUP/skin_joint_group/skin_box_top_jnt").Transform;
	}
	
	public global::GameEngine.Animator GMPresentAnimator { get; private set; }
	
	public global::GameEngine.Transform BoxCentreTransform { get; private set; }
	
	public global::GameEngine.Transform BoxTopTransform { get; private set; }
}
