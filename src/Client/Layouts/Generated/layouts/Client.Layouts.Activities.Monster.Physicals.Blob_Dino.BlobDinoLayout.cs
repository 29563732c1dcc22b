///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Monster.Physicals.Blob_Dino.BlobDinoLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Monster.Physicals.Blob_Dino;

/// <summary>
/// Binds the skinned mesh renderers of the blob dino's two eyes and mouth, so that the parts of its
/// face can be changed one at a time.
/// </summary>
public class BlobDinoLayout
{
	public BlobDinoLayout(global::GameEngine.SceneObject root)
	{
		// Left and right follow the L_ and R_ prefixes of the mesh names; the three meshes are
		// siblings under MESH_GROUP, separate from one another.
		LeftEyeRenderer = root.Require("blob_dino_anim/MESH_GROUP/L_Eye_Mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		MouthRenderer = root.Require("blob_dino_anim/MESH_GROUP/Mouth_Mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
		RightEyeRenderer = root.Require("blob_dino_anim/MESH_GROUP/R_Eye_Mesh").Get<global::GameEngine.SkinnedMeshRenderer>()!;
	}
	
	public global::GameEngine.SkinnedMeshRenderer LeftEyeRenderer { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer MouthRenderer { get; private set; }
	
	public global::GameEngine.SkinnedMeshRenderer RightEyeRenderer { get; private set; }
}
