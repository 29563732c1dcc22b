///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.AlphabetPhonics.AlphabetPhonicsScene.AlphabetPhonicsSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.AlphabetPhonics.AlphabetPhonicsScene;

/// <summary>
/// Looks up root objects of a scene by name in its constructor and keeps the transform of the
/// KidPosition root, so that callers need not know the scene's object names.
/// </summary>
public class AlphabetPhonicsSceneLayout
{
	public AlphabetPhonicsSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the name, so construction
		// succeeds only if all three roots exist. Where several share a name, the earliest in
		// Roots is taken.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "KidPosition");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "BackgroundPlane");
		KidPositionTransform = root1.Transform;
	}
	
	public global::GameEngine.Transform KidPositionTransform { get; private set; }
}
