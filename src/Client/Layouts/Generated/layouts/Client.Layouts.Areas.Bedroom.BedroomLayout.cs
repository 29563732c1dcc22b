///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Areas.Bedroom.BedroomLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Areas.Bedroom;

/// <summary>
/// Binds the bedroom scene's customisable surfaces and its wardrobe animator. Unlike a layout built
/// from a single object, it starts from a Scene, first finding top-level objects by name and then
/// resolving children beneath them. Floor, blankets, walls and ceiling come from "Customisable",
/// while the wardrobe comes from "Bedroom". The constructor does all of this once, so the scene's
/// roots must already be loaded when it runs.
/// </summary>
public class BedroomLayout
{
	public BedroomLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the name, so all five named
		// roots must be present for construction to succeed. If two share a name, the earlier one
		// in scene.Roots is taken.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ParticleEffects");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "LIGHTS FOR BAKING");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Camera");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Customisable");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Bedroom");
		// Each surface yields a renderer and a collider from the same object, so a caller can
		// change its look and its collision shape together.
		BedroomFloorMeshRenderer = root3.Require("Bedroom_Floor").Get<global::GameEngine.MeshRenderer>()!;
		BedroomFloorMeshCollider = root3.Require("Bedroom_Floor").Get<global::GameEngine.MeshCollider>()!;
		BedBlanketsMeshRenderer = root3.Require("Bed_Blankets").Get<global::GameEngine.MeshRenderer>()!;
		BedBlanketsMeshCollider = root3.Require("Bed_Blankets").Get<global::GameEngine.MeshCollider>()!;
		// The walls are also kept as a scene object, which the other surfaces are not.
		WallsSceneObject = root3.Require("Walls");
		WallsMeshRenderer = root3.Require("Walls").Get<global::GameEngine.MeshRenderer>()!;
		WallsMeshCollider = root3.Require("Walls").Get<global::GameEngine.MeshCollider>()!;
		CeilingMeshRenderer = root3.Require("Ceiling").Get<global::GameEngine.MeshRenderer>()!;
		CeilingMeshCollider = root3.Require("Ceiling").Get<global::GameEngine.MeshCollider>()!;
		// The only lookup through root4, the "Bedroom" root, so the wardrobe must stay there and
		// not under "Customisable".
		WardrobeAnimator = root4.Require("Wardrobe").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.MeshRenderer BedroomFloorMeshRenderer { get; private set; }
	
	public global::GameEngine.MeshCollider BedroomFloorMeshCollider { get; private set; }
	
	public global::GameEngine.MeshRenderer BedBlanketsMeshRenderer { get; private set; }
	
	public global::GameEngine.MeshCollider BedBlanketsMeshCollider { get; private set; }
	
	public global::GameEngine.SceneObject WallsSceneObject { get; private set; }
	
	public global::GameEngine.MeshRenderer WallsMeshRenderer { get; private set; }
	
	public global::GameEngine.MeshCollider WallsMeshCollider { get; private set; }
	
	public global::GameEngine.MeshRenderer CeilingMeshRenderer { get; private set; }
	
	public global::GameEngine.MeshCollider CeilingMeshCollider { get; private set; }
	
	public global::GameEngine.Animator WardrobeAnimator { get; private set; }
}
