///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Areas.Formal_Garden.FormalGardenLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Areas.Formal_Garden;

/// <summary>
/// Finds the formal garden scene's top-level objects by name and exposes one of their children, the
/// dragon hedge. The constructor takes a loaded Scene, runs one search of its roots for each
/// expected name, then resolves "Dragon_hedge" inside "Hedges". Since a failed search throws,
/// constructing the layout also requires the scene to contain the full set of named roots.
/// </summary>
public class FormalGardenLayout
{
	public FormalGardenLayout(global::GameEngine.Scene scene)
	{
		// First scans from the start of scene.Roots and throws InvalidOperationException if
		// nothing matches, so renaming or removing any root listed here stops construction before
		// the hedge is reached.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Flower_arch");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Trimmed_small_tree");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Stone_bench");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "hayfever");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Skybox");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Terrain");
		var root6 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Hedges");
		var root7 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Trees");
		var root8 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Directional Light");
		var root9 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Flowers");
		var root10 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Bushes");
		var root11 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Hedge_fence");
		var root12 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Mini_hedges");
		var root13 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Art_props");
		var root14 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Butterflies");
		// Names are compared whole, so "Stone_bench (1)" is not matched by the earlier search for
		// "Stone_bench", and the numbered copies of the tree are likewise told apart.
		var root15 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Stone_bench (1)");
		var root16 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Trimmed_small_tree (1)");
		var root17 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Trimmed_small_tree (2)");
		var root18 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Trimmed_small_tree (3)");
		var root19 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Grasses");
		var root20 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "NAVIGATION BAKING ONLY TURN OFF ALL OTHER TIMES OR ELSE");
		// root6 is the "Hedges" object; the index follows the order of the searches above, so
		// inserting or reordering them means rechecking this number.
		DragonHedgeSceneObject = root6.Require("Dragon_hedge");
	}
	
	/// <summary>
	/// Stays a reference to the live scene object, so it is only useful while that scene remains
	/// loaded.
	/// </summary>
	public global::GameEngine.SceneObject DragonHedgeSceneObject { get; private set; }
}
