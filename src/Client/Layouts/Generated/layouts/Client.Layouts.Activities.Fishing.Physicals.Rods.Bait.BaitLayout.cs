///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.Rods.Bait.BaitLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.Rods.Bait;

/// <summary>
/// Binds a fishing bait's trail, read from the root, and its visible mesh, which is a separate
/// child.
/// </summary>
public class BaitLayout
{
	public BaitLayout(global::GameEngine.SceneObject root)
	{
		TrailRenderer = root.Get<global::GameEngine.TrailRenderer>()!;
		// Because the mesh is its own child, it can be hidden without deactivating the root that
		// carries the trail.
		Mesh = root.Require("Mesh");
		MeshRenderer = root.Require("Mesh").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.TrailRenderer TrailRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Mesh { get; private set; }
	
	public global::GameEngine.MeshRenderer MeshRenderer { get; private set; }
}
