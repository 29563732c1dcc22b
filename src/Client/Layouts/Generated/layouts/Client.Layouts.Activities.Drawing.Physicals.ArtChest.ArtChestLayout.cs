///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.Physicals.ArtChest.ArtChestLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.Physicals.ArtChest;

/// <summary>
/// Gathers the components and rig joints of an art chest so that other code can use them without
/// searching the hierarchy. Components on the chest's root come from Get directly, while joints and
/// the separate obstacle child are found by path with Require. Everything is read once in the
/// constructor and the setters are private, so the references do not follow later changes to the
/// hierarchy.
/// </summary>
public class ArtChestLayout
{
	public ArtChestLayout(global::GameEngine.SceneObject root)
	{
		BoxColliderSides = root.Get<global::GameEngine.BoxCollider>()!;
		ArtChestAnimator = root.Get<global::GameEngine.Animator>()!;
		// This obstacle sits on the root object and is distinct from NavMeshObstacle below, which
		// comes from a child.
		NavMeshObstacleSiders = root.Get<global::GameEngine.NavObstacle>()!;
		BoxCollider = root.Get<global::GameEngine.BoxCollider>()!;
		AnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
		// The eight joint paths differ only in the final number, and each property carries the
		// same number as its joint, so SkinProp1 maps to skin_prop_1_jnt. Renaming any parent
		// level of the rig means updating all eight strings together.
		SkinProp1JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_1_jnt").Transform;
		SkinProp2JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_2_jnt").Transform;
		SkinProp3JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_3_jnt").Transform;
		SkinProp4JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_4_jnt").Transform;
		SkinProp5JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_5_jnt").Transform;
		SkinProp6JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_6_jnt").Transform;
		SkinProp7JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_7_jnt").Transform;
		SkinProp8JntTransform = root.Require("artbox_anim/RIG_GROUP/skin_joint_group/skin_root_jnt/skin_prop_8_jnt").Transform;
		// Here "NavMeshObstacle" is the name of a child object, and the obstacle component is then
		// read from that child.
		NavMeshObstacle = root.Require("NavMeshObstacle").Get<global::GameEngine.NavObstacle>()!;
	}
	
	public global::GameEngine.BoxCollider BoxColliderSides { get; private set; }
	
	public global::GameEngine.Animator ArtChestAnimator { get; private set; }
	
	public global::GameEngine.NavObstacle NavMeshObstacleSiders { get; private set; }
	
	public global::GameEngine.BoxCollider BoxCollider { get; private set; }
	
	public global::AnimationEventTrigger AnimationEventTrigger { get; private set; }
	
	/// <summary>
	/// The joints are exposed as transforms rather than scene objects, so callers get position and
	/// parenting directly.
	/// </summary>
	public global::GameEngine.Transform SkinProp1JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp2JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp3JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp4JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp5JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp6JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp7JntTransform { get; private set; }
	
	public global::GameEngine.Transform SkinProp8JntTransform { get; private set; }
	
	public global::GameEngine.NavObstacle NavMeshObstacle { get; private set; }
}
