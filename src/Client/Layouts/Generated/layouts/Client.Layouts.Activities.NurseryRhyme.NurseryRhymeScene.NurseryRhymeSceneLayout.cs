///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.NurseryRhyme.NurseryRhymeScene.NurseryRhymeSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.NurseryRhyme.NurseryRhymeScene;

/// <summary>
/// Takes a loaded scene, not a single object, and exposes its main camera transform after finding
/// three root objects by name.
/// </summary>
public class NurseryRhymeSceneLayout
{
	public NurseryRhymeSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the name, so construction fails
		// there; with duplicate names the earliest in Roots wins.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Directional Light");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "README");
		MainCameraTransform = root0.Transform;
	}
	
	public global::GameEngine.Transform MainCameraTransform { get; private set; }
}
