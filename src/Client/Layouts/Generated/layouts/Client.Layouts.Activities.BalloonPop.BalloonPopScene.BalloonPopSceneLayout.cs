///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.BalloonPop.BalloonPopScene.BalloonPopSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.BalloonPop.BalloonPopScene;

/// <summary>
/// Finds the roots of the balloon scene by name in its constructor and exposes the transforms of
/// the two that mark the minimum and maximum spawn positions.
/// </summary>
public class BalloonPopSceneLayout
{
	public BalloonPopSceneLayout(global::GameEngine.Scene scene)
	{
		// Each First throws InvalidOperationException if its root is missing, so all five names
		// must be present among the scene's roots.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		// The comparison is exact and case-sensitive, so the spelling "Balloop" here and in the
		// next lookup has to match the object names in the scene.
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "MinBalloopSpawnPosition");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "MaxBalloopSpawnPosition");
		MinBalloopSpawnPositionTransform = root3.Transform;
		MaxBalloopSpawnPositionTransform = root4.Transform;
	}
	
	public global::GameEngine.Transform MinBalloopSpawnPositionTransform { get; private set; }
	
	public global::GameEngine.Transform MaxBalloopSpawnPositionTransform { get; private set; }
}
