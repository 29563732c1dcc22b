///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.KidSilhouette.KidSilhouetteLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.KidSilhouette;

/// <summary>
/// Finds the parts of a kid silhouette under a given root and keeps them as typed references. The
/// lookups run once, in the constructor, and nothing reassigns the properties afterwards.
/// </summary>
public class KidSilhouetteLayout
{
	public KidSilhouetteLayout(global::GameEngine.SceneObject root)
	{
		// This one comes from the root itself, while both meshes are looked up by path below it.
		Animator = root.Get<global::GameEngine.Animator>()!;
		KidBoySilhouetteMesh = root.Require("kid_silhouette_anim/MESH_GROUP/kid_boy_silhouette_mesh");
		KidGirlSilhouetteMesh = root.Require("kid_silhouette_anim/MESH_GROUP/kid_girl_silhouette_mesh");
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.SceneObject KidBoySilhouetteMesh { get; private set; }
	
	public global::GameEngine.SceneObject KidGirlSilhouetteMesh { get; private set; }
}
