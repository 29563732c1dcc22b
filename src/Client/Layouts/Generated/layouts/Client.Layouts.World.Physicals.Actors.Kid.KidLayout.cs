///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Kid.KidLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Kid;

/// <summary>
/// Binds the kid actor to typed properties in three branches under kid_anim_default. The body parts
/// are split into boy, girl and common groups, the outfit into one parent per kind of clothing, and
/// the rig into the joints that callers need. The constructor resolves them all from the actor's
/// root object, and nothing is looked up again afterwards.
/// </summary>
public class KidLayout
{
	/// <summary>
	/// All paths start with kid_anim_default, so the root must be its parent and not that model
	/// node itself.
	/// </summary>
	public KidLayout(global::GameEngine.SceneObject root)
	{
		// Parent of both the body parts and the outfits; the rig is a separate branch beside it.
		MeshGroupParent = root.Require("kid_anim_default/MESH_GROUP");
		// The boy and girl groups mirror each other, with arms, eyebrows and legs in each. A
		// change to one group's bindings usually needs its counterpart in the other.
		BoyBody = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY");
		BoyArms = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY/BoyArms");
		// Arms and legs are exposed as an object and as a renderer from the same path.
		BoyArmsRenderer = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY/BoyArms").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// Eyebrows are bound only as an object, with no renderer property, unlike the arms and
		// legs.
		BoyEyebrows = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY/BoyEyebrows");
		BoyLegs = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY/BoyLegs");
		BoyLegsRenderer = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/BOY/BoyLegs").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// Eyes, hands, head and mouth live in this shared group and so have no boy or girl
		// variant.
		CommonBody = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON");
		Eyes = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonEyes").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		Hands = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonHands").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		Head = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonHead").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// The mouth renderer belongs to the node called CommonMouthOverlay, a mesh separate from
		// the head.
		MouthRenderer = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonMouthOverlay").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		GirlBody = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL");
		GirlArms = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL/GirlArms");
		GirlArmsRenderer = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL/GirlArms").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		GirlEyebrows = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL/GirlEyebrows");
		GirlLegs = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL/GirlLegs");
		GirlLegsRenderer = root.Require("kid_anim_default/MESH_GROUP/BODY_PARTS/GIRL/GirlLegs").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		// Parent of all the clothing groups bound below.
		Outfits = root.Require("kid_anim_default/MESH_GROUP/OUTFIT");
		// The clothing groups are held as transforms of the parent nodes, not of single garments.
		AccessoryItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/ACCESSORIES").Transform;
		// Bottoms, shoes and tops have separate boy and girl parents, while accessories, glasses
		// and hair have one parent each for both.
		BoyBottomItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/BOY_BOTTOMS").Transform;
		BoyShoesItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/BOY_SHOES").Transform;
		BoyTopItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/BOY_TOPS").Transform;
		GirlBottomItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/GIRL_BOTTOMS").Transform;
		GirlShoesItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/GIRL_SHOES").Transform;
		GirlTopItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/GIRL_TOPS").Transform;
		GlassesItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/GLASSES").Transform;
		HairItems = root.Require("kid_anim_default/MESH_GROUP/OUTFIT/HAIR").Transform;
		// Top of the skeleton branch; the joints below are under its skin_joint_group child.
		RigGroupTransform = root.Require("kid_anim_default/RIG_GROUP").Transform;
		// The mouth and prop joints hang directly from skin_joint_group, not from the spine chain.
		MouthJoint = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_mouth_jnt").Transform;
		// Prop joint 1; Prop2Transform is joint 2 of the same pair.
		PropTransform = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
		Prop2Transform = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_prop_2_jnt").Transform;
		// First joint of the spine chain. ProbeAnchor, HeadJoint and the hat joint are all its
		// descendants.
		RootBone = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_spine_drive_jnt_01").Transform;
		// Fifth and last spine joint, four levels below RootBone. The path names each joint on the
		// way, so inserting or renaming one breaks this lookup and those that continue from it.
		ProbeAnchor = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_spine_drive_jnt_01/skin_spine_drive_jnt_02/skin_spine_drive_jnt_03/skin_spine_drive_jnt_04/skin_spine_drive_jnt_05").Transform;
		// The head joint is the child of spine joint 05, the node used as ProbeAnchor.
		HeadJoint = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_spine_drive_jnt_01/skin_spine_drive_jnt_02/skin_spine_drive_jnt_03/skin_spine_drive_jnt_04/skin_spine_drive_jnt_05/skin_head_jnt").Transform;
		// The hat joint is a child of the head joint, so it follows the head's movement. It is
		// bound as an object here and as a transform on the next line.
		SkinHat01JntSceneObject = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_spine_drive_jnt_01/skin_spine_drive_jnt_02/skin_spine_drive_jnt_03/skin_spine_drive_jnt_04/skin_spine_drive_jnt_05/skin_head_jnt/skin_hat_01_jnt");
		SkinHat01JntTransform = root.Require("kid_anim_default/RIG_GROUP/skin_joint_group/skin_spine_drive_jnt_01/skin_spine_drive_jnt_02/skin_spine_drive_jnt_03/skin_spine_drive_jnt_04/skin_spine_drive_jnt_05/skin_head_jnt/skin_hat_01_jnt").Transform;
	}
	
	public global::GameEngine.SceneObject MeshGroupParent { get; private set; }
	
	public global::GameEngine.SceneObject BoyBody { get; private set; }
	
	public global::GameEngine.SceneObject BoyArms { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer BoyArmsRenderer { get; private set; }
	
	public global::GameEngine.SceneObject BoyEyebrows { get; private set; }
	
	public global::GameEngine.SceneObject BoyLegs { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer BoyLegsRenderer { get; private set; }
	
	public global::GameEngine.SceneObject CommonBody { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Eyes { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Hands { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Head { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer MouthRenderer { get; private set; }
	
	public global::GameEngine.SceneObject GirlBody { get; private set; }
	
	public global::GameEngine.SceneObject GirlArms { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer GirlArmsRenderer { get; private set; }
	
	public global::GameEngine.SceneObject GirlEyebrows { get; private set; }
	
	public global::GameEngine.SceneObject GirlLegs { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer GirlLegsRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Outfits { get; private set; }
	
	/// <summary>
	/// Transform of the ACCESSORIES parent, which serves boys and girls alike.
	/// </summary>
	public global::GameEngine.Transform AccessoryItems { get; private set; }
	
	public global::GameEngine.Transform BoyBottomItems { get; private set; }
	
	public global::GameEngine.Transform BoyShoesItems { get; private set; }
	
	public global::GameEngine.Transform BoyTopItems { get; private set; }
	
	public global::GameEngine.Transform GirlBottomItems { get; private set; }
	
	public global::GameEngine.Transform GirlShoesItems { get; private set; }
	
	public global::GameEngine.Transform GirlTopItems { get; private set; }
	
	public global::GameEngine.Transform GlassesItems { get; private set; }
	
	public global::GameEngine.Transform HairItems { get; private set; }
	
	public global::GameEngine.Transform RigGroupTransform { get; private set; }
	
	public global::GameEngine.Transform MouthJoint { get; private set; }
	
	public global::GameEngine.Transform PropTransform { get; private set; }
	
	public global::GameEngine.Transform Prop2Transform { get; private set; }
	
	/// <summary>
	/// Spine joint 01, not the RIG_GROUP node that RigGroupTransform refers to.
	/// </summary>
	public global::GameEngine.Transform RootBone { get; private set; }
	
	public global::GameEngine.Transform ProbeAnchor { get; private set; }
	
	public global::GameEngine.Transform HeadJoint { get; private set; }
	
	/// <summary>
	/// Same node as SkinHat01JntTransform, at the end of the longest path in this class.
	/// </summary>
	public global::GameEngine.SceneObject SkinHat01JntSceneObject { get; private set; }
	
	public global::GameEngine.Transform SkinHat01JntTransform { get; private set; }
}
