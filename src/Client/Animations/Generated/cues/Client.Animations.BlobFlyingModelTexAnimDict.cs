///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BlobFlyingModelTexAnimDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Describes the flying blob's animated face textures: two eyes and a mouth, each with its own mesh
/// path and curve asset. The eyes share one shape group, and the mouth uses another with the
/// "Mouth" prefix.
/// </summary>
public sealed class BlobFlyingModelTexAnimDict : global::Client.Animations.ModelTexAnimDict
{
	/// <summary>
	/// Builds a new list on each call. The paths start at "blob_flying_anim" and end in lower-case
	/// "_mesh" in all three entries; they are unchecked strings, so a renamed model node must be
	/// changed here too.
	/// </summary>
	public override global::System.Collections.Generic.List<Data> Make() => new()
	{
		new() { Name = "LeftEye", SkinnedMeshRendererPath = "blob_flying_anim/MESH_GROUP/L_Eye_mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.FlyingBlobLeftEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.FlyingBlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "RightEye", SkinnedMeshRendererPath = "blob_flying_anim/MESH_GROUP/R_Eye_mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.FlyingBlobRightEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.FlyingBlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "Mouth", SkinnedMeshRendererPath = "blob_flying_anim/MESH_GROUP/Mouth_mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.FlyingBlobMouthCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.FlyingBlobMouthShapes), MaterialPrefixName = "Mouth" },
	};
}
