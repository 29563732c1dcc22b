///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BlobModelTexAnimDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Describes the standard blob's animated face textures: two eyes and a mouth, each with its own
/// mesh path and curve asset. The eyes share one shape group, and the mouth uses another with the
/// "Mouth" prefix.
/// </summary>
public sealed class BlobModelTexAnimDict : global::Client.Animations.ModelTexAnimDict
{
	/// <summary>
	/// Builds a new list on each call. The paths start at "blob_anim" and end in "_Mesh" with a
	/// capital M in all three entries, so they can't be swapped with another blob model's paths.
	/// </summary>
	public override global::System.Collections.Generic.List<Data> Make() => new()
	{
		new() { Name = "LeftEye", SkinnedMeshRendererPath = "blob_anim/MESH_GROUP/L_Eye_Mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.BlobLeftEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.BlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "RightEye", SkinnedMeshRendererPath = "blob_anim/MESH_GROUP/R_Eye_Mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.BlobRightEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.BlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "Mouth", SkinnedMeshRendererPath = "blob_anim/MESH_GROUP/Mouth_Mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.BlobMouthCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.BlobMouthShapes), MaterialPrefixName = "Mouth" },
	};
}
