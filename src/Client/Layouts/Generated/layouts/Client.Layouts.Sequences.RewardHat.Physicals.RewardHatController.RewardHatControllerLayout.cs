///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.RewardHat.Physicals.RewardHatController.RewardHatControllerLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.RewardHat.Physicals.RewardHatController;

/// <summary>
/// Binds the hat reward sequence to typed properties: its animator, its camera, two hat containers
/// with a hat in each, and a position marker for the monkey. The constructor resolves all of them
/// from one root object.
/// </summary>
public class RewardHatControllerLayout
{
	public RewardHatControllerLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		CameraContainerTransform = root.Require("CameraContainer").Transform;
		// The camera is exposed both as a scene object and as a component; both lookups use the
		// same path and must stay in step.
		CameraSceneObject = root.Require("CameraContainer/Camera");
		CameraCamera = root.Require("CameraContainer/Camera").Get<global::GameEngine.Camera>()!;
		// Each container is held as an object and as a transform, while the hat inside it is held
		// only as an object.
		HatAContainerSceneObject = root.Require("HatAContainer");
		HatAContainerTransform = root.Require("HatAContainer").Transform;
		// The general hat A slot is tied to the specific node Hat_Bat, so swapping the model under
		// another name requires a new path here.
		HatASceneObject = root.Require("HatAContainer/Hat_Bat");
		HatBContainerSceneObject = root.Require("HatBContainer");
		HatBContainerTransform = root.Require("HatBContainer").Transform;
		HatBSceneObject = root.Require("HatBContainer/Hat_Bee");
		MonkeyPosSceneObject = root.Require("MonkeyPos");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.Transform CameraContainerTransform { get; private set; }
	
	public global::GameEngine.SceneObject CameraSceneObject { get; private set; }
	
	public global::GameEngine.Camera CameraCamera { get; private set; }
	
	public global::GameEngine.SceneObject HatAContainerSceneObject { get; private set; }
	
	public global::GameEngine.Transform HatAContainerTransform { get; private set; }
	
	public global::GameEngine.SceneObject HatASceneObject { get; private set; }
	
	public global::GameEngine.SceneObject HatBContainerSceneObject { get; private set; }
	
	public global::GameEngine.Transform HatBContainerTransform { get; private set; }
	
	public global::GameEngine.SceneObject HatBSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject MonkeyPosSceneObject { get; private set; }
}
