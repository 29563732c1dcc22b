///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.Monkey.MonkeyLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.Monkey;

/// <summary>
/// Gives typed access to the monkey's boy and girl meshes and to one prop joint, all found by path
/// from the root in the constructor. Each mesh is exposed twice, as a scene object and as its
/// skinned renderer, so a caller can work on either without another lookup.
/// </summary>
public class MonkeyLayout
{
	public MonkeyLayout(global::GameEngine.SceneObject root)
	{
		MonkeyBoyMeshSceneObject = root.Require("monkey_anim/MESH_GROUP/monkey_boy_mesh");
		// Repeats the path of the line above to reach the component. The ! only quiets the
		// compiler's null analysis and checks nothing at run time.
		MonkeyBoySkinnedMeshRenderer = root.Require("monkey_anim/MESH_GROUP/monkey_boy_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		MonkeyGirlMeshSceneObject = root.Require("monkey_anim/MESH_GROUP/monkey_girl_mesh");
		MonkeyGirlSkinnedMeshRenderer = root.Require("monkey_anim/MESH_GROUP/monkey_girl_mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		SkinProp1JntTransform = root.Require("monkey_anim/RIG_GROUP/skin_joint_group/skin_prop_1_jnt").Transform;
	}
	
	public global::GameEngine.SceneObject MonkeyBoyMeshSceneObject { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer MonkeyBoySkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.SceneObject MonkeyGirlMeshSceneObject { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer MonkeyGirlSkinnedMeshRenderer { get; private set; }
	
	public global::GameEngine.Transform SkinProp1JntTransform { get; private set; }
}
