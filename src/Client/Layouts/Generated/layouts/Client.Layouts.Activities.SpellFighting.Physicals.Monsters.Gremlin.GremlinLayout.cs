///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Gremlin.GremlinLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.Physicals.Monsters.Gremlin;

/// <summary>
/// Binds the gremlin model and its interchangeable parts, where bells, ears, shields and weapons
/// each exist as separate mesh objects under one model. The constructor first resolves every part
/// by path, then groups the parts into one list per category, so a caller can handle a category
/// without knowing the individual names. The lists hold the same object references as the single
/// properties, so a change to an object is seen through both.
/// </summary>
public class GremlinLayout
{
	public GremlinLayout(global::GameEngine.SceneObject root)
	{
		// Root is the "gremlin_anim" child rather than the object passed in, and the mesh and
		// joint paths below all begin with that name.
		Root = root.Require("gremlin_anim").Transform;
		Bell1MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_1_mesh");
		Bell2MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_2_mesh");
		Bell3MeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/bell_3_mesh");
		Ears1BlueMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_1_blue_mesh");
		Ears2RedMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_2_red_mesh");
		Ears3GreenMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/ears_3_green_mesh");
		// The common body is the one mesh fetched as a renderer; the optional parts stay scene
		// objects.
		Mesh = root.Require("gremlin_anim/MESH_GROUP/gremlin_body_common_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		ShieldKnightMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/shield_knight_mesh");
		ShieldWoodenMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/shield_wooden_mesh");
		WeaponClubMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/weapon_club_mesh");
		WeaponHammerMeshSceneObject = root.Require("gremlin_anim/MESH_GROUP/weapon_hammer_mesh");
		HeadJoint = root.Require("gremlin_anim/RIG_GROUP/skin_joint_group/skin_head_jnt").Transform;
		// The lists must be built after the properties they read, because they copy the references
		// held at this moment. Assigned earlier, they would contain nulls.
		Weapon = [WeaponClubMeshSceneObject, WeaponHammerMeshSceneObject];
		Shield = [ShieldKnightMeshSceneObject, ShieldWoodenMeshSceneObject];
		// Order follows the numbers in the names, so index 0 is the blue pair, 1 the red and 2 the
		// green. Code that picks by index depends on this order.
		Ears = [Ears1BlueMeshSceneObject, Ears2RedMeshSceneObject, Ears3GreenMeshSceneObject];
		Bell = [Bell1MeshSceneObject, Bell2MeshSceneObject, Bell3MeshSceneObject];
	}
	
	public global::GameEngine.Transform Root { get; private set; }
	
	public global::GameEngine.SceneObject Bell1MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Bell2MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Bell3MeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears1BlueMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears2RedMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject Ears3GreenMeshSceneObject { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer Mesh { get; private set; }
	
	public global::GameEngine.SceneObject ShieldKnightMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ShieldWoodenMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject WeaponClubMeshSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject WeaponHammerMeshSceneObject { get; private set; }
	
	public global::GameEngine.Transform HeadJoint { get; private set; }
	
	/// <summary>
	/// The setter is private, but the list itself is mutable, so a caller that adds or removes
	/// entries changes it for every other user of this layout.
	/// </summary>
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> Weapon { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> Shield { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> Ears { get; private set; }
	
	public global::System.Collections.Generic.List<global::GameEngine.SceneObject> Bell { get; private set; }
}
