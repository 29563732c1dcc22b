///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.CountingSheepScene.CountingSheepSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.CountingSheepScene;

/// <summary>
/// Binds the main camera, event dispatcher and canvas of a loaded scene to typed properties. Unlike
/// a layout built from one object, it starts from a Scene, so it first finds the root objects by
/// name and then reads components from them.
/// </summary>
public class CountingSheepSceneLayout
{
	public CountingSheepSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the given name, so all five
		// named roots must be present before the layout is built; if two share a name, the earlier
		// one in scene.Roots is taken.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ImageRevealingEffects");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "New Sprite");
		SceneCamera = root0.Get<global::GameEngine.Camera>()!;
		RigVirtualCameraPipeline = root0.Require("rig").Get<global::GameEngine.VirtualCameraPipeline>()!;
		EventSystem = root1.Get<global::GameEngine.UiDispatcher>()!;
		// This asks the same root for the same component type as the EventSystem line, so the two
		// properties differ in name but not in type.
		StandaloneInputModule = root1.Get<global::GameEngine.UiDispatcher>()!;
		Canvas = root2.Get<global::GameEngine.UiCanvas>()!;
		CanvasScaler = root2.Get<global::GameEngine.UiScaler>()!;
	}
	
	public global::GameEngine.Camera SceneCamera { get; private set; }
	
	public global::GameEngine.VirtualCameraPipeline RigVirtualCameraPipeline { get; private set; }
	
	public global::GameEngine.UiDispatcher EventSystem { get; private set; }
	
	public global::GameEngine.UiDispatcher StandaloneInputModule { get; private set; }
	
	public global::GameEngine.UiCanvas Canvas { get; private set; }
	
	public global::GameEngine.UiScaler CanvasScaler { get; private set; }
}
