///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UITutorial.MonkeyTutorial.MonkeyTutorialLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UITutorial.MonkeyTutorial;

/// <summary>
/// Maps two parallel copies of a monkey hierarchy, one under Left and one under Bottom, to typed
/// properties at construction. Each side offers its container, the Monkey object, that object's
/// animator, and separate boy and girl mesh objects. Choosing a side or a mesh is left to the
/// caller, since nothing is shown or hidden here.
/// </summary>
public class MonkeyTutorialLayout
{
	public MonkeyTutorialLayout(global::GameEngine.SceneObject root)
	{
		Left = root.Require("Left");
		LeftMonkey = root.Require("Left/Monkey");
		LeftMonkeyAnimator = root.Require("Left/Monkey").Get<global::GameEngine.Animator>()!;
		// Both meshes hang below monkey_anim/MESH_GROUP, so a change to the rig's node names
		// breaks these paths on both sides at once.
		LeftMonkeyBoyMesh = root.Require("Left/Monkey/monkey_anim/MESH_GROUP/monkey_boy_mesh");
		LeftMonkeyGirlMesh = root.Require("Left/Monkey/monkey_anim/MESH_GROUP/monkey_girl_mesh");
		// The Bottom paths repeat the Left ones with only the first segment changed; keep the two
		// groups in step when the monkey's structure changes.
		Bottom = root.Require("Bottom");
		BottomMonkey = root.Require("Bottom/Monkey");
		BottomMonkeyAnimator = root.Require("Bottom/Monkey").Get<global::GameEngine.Animator>()!;
		BottomMonkeyBoyMesh = root.Require("Bottom/Monkey/monkey_anim/MESH_GROUP/monkey_boy_mesh");
		BottomMonkeyGirlMesh = root.Require("Bottom/Monkey/monkey_anim/MESH_GROUP/monkey_girl_mesh");
	}
	
	public global::GameEngine.SceneObject Left { get; private set; }
	
	public global::GameEngine.SceneObject LeftMonkey { get; private set; }
	
	public global::GameEngine.Animator LeftMonkeyAnimator { get; private set; }
	
	public global::GameEngine.SceneObject LeftMonkeyBoyMesh { get; private set; }
	
	public global::GameEngine.SceneObject LeftMonkeyGirlMesh { get; private set; }
	
	public global::GameEngine.SceneObject Bottom { get; private set; }
	
	public global::GameEngine.SceneObject BottomMonkey { get; private set; }
	
	public global::GameEngine.Animator BottomMonkeyAnimator { get; private set; }
	
	public global::GameEngine.SceneObject BottomMonkeyBoyMesh { get; private set; }
	
	public global::GameEngine.SceneObject BottomMonkeyGirlMesh { get; private set; }
}
