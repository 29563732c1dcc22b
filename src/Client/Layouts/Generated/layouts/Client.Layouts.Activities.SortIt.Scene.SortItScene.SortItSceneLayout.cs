///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SortIt.Scene.SortItScene.SortItSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SortIt.Scene.SortItScene;

/// <summary>
/// Binds the objects of the sorting scene that other code works with: the canvas and replay button,
/// four corner transforms, and five kids with a head point and a bucket each. It starts from a
/// whole scene rather than a single object, so the constructor first finds the root objects by name
/// and then resolves children and components from them. The five kid blocks repeat one pattern, and
/// a kid added to the scene needs its own root lookup, assignments and properties.
/// </summary>
public class SortItSceneLayout
{
	public SortItSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the requested name, so
		// construction fails unless all thirteen names are present among the scene roots. The
		// comparison is ordinal and case-sensitive, and if two roots share a name the earlier one
		// in scene.Roots is taken.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "BG");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "TopLeft");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "TopRight");
		var root6 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "BottomRight");
		var root7 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "BottomLeft");
		// Kid numbers and local numbers are offset by seven: Kid1 is root8 and Kid5 is root12.
		// Keep this in mind when matching the assignments below.
		var root8 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Kid1");
		var root9 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Kid2");
		var root10 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Kid3");
		var root11 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Kid4");
		var root12 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Kid5");
		Canvas = root1.Get<global::GameEngine.UiCanvas>()!;
		// The button is searched for from the canvas root, not from the scene, so it has to stay
		// under "Canvas".
		ReplayButton = root1.Require("ReplayButton").Get<global::GameEngine.UiButton>()!;
		// Only the transforms of the corner objects are kept, which is enough to read their
		// positions in the scene.
		TopLeftTransform = root4.Transform;
		TopRightTransform = root5.Transform;
		BottomRightTransform = root6.Transform;
		BottomLeftTransform = root7.Transform;
		// For each kid, the root object is stored whole, and "TopOfHead" and "Bucket" are resolved
		// from that same root. The child names can therefore repeat across kids without being
		// mixed up.
		Kid1SceneObject = root8;
		Kid1TopOfHead = root8.Require("TopOfHead").Transform;
		Bucket1SpriteRenderer = root8.Require("Bucket").Get<global::GameEngine.SpriteRenderer>()!;
		Kid2SceneObject = root9;
		Kid2TopOfHead = root9.Require("TopOfHead").Transform;
		Bucket2SpriteRenderer = root9.Require("Bucket").Get<global::GameEngine.SpriteRenderer>()!;
		Kid3SceneObject = root10;
		Kid3TopOfHead = root10.Require("TopOfHead").Transform;
		Bucket3SpriteRenderer = root10.Require("Bucket").Get<global::GameEngine.SpriteRenderer>()!;
		Kid4SceneObject = root11;
		Kid4TopOfHead = root11.Require("TopOfHead").Transform;
		Bucket4SpriteRenderer = root11.Require("Bucket").Get<global::GameEngine.SpriteRenderer>()!;
		Kid5SceneObject = root12;
		Kid5TopOfHead = root12.Require("TopOfHead").Transform;
		Bucket5SpriteRenderer = root12.Require("Bucket").Get<global::GameEngine.SpriteRenderer>()!;
	}
	
	public global::GameEngine.UiCanvas Canvas { get; private set; }
	
	public global::GameEngine.UiButton ReplayButton { get; private set; }
	
	public global::GameEngine.Transform TopLeftTransform { get; private set; }
	
	public global::GameEngine.Transform TopRightTransform { get; private set; }
	
	public global::GameEngine.Transform BottomRightTransform { get; private set; }
	
	public global::GameEngine.Transform BottomLeftTransform { get; private set; }
	
	public global::GameEngine.SceneObject Kid1SceneObject { get; private set; }
	
	public global::GameEngine.Transform Kid1TopOfHead { get; private set; }
	
	public global::GameEngine.SpriteRenderer Bucket1SpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Kid2SceneObject { get; private set; }
	
	public global::GameEngine.Transform Kid2TopOfHead { get; private set; }
	
	public global::GameEngine.SpriteRenderer Bucket2SpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Kid3SceneObject { get; private set; }
	
	public global::GameEngine.Transform Kid3TopOfHead { get; private set; }
	
	public global::GameEngine.SpriteRenderer Bucket3SpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Kid4SceneObject { get; private set; }
	
	public global::GameEngine.Transform Kid4TopOfHead { get; private set; }
	
	public global::GameEngine.SpriteRenderer Bucket4SpriteRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Kid5SceneObject { get; private set; }
	
	public global::GameEngine.Transform Kid5TopOfHead { get; private set; }
	
	public global::GameEngine.SpriteRenderer Bucket5SpriteRenderer { get; private set; }
}
