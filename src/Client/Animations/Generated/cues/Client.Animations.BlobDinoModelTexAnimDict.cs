///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BlobDinoModelTexAnimDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Describes the dinosaur blob's animated face textures: two eyes and a mouth, each with its own
/// mesh path and curve asset. The eyes draw on one shared shape group, while the mouth has a
/// separate group and material prefix.
/// </summary>
public sealed class BlobDinoModelTexAnimDict : global::Client.Animations.ModelTexAnimDict
{
	/// <summary>
	/// Builds a new list on each call. Path casing is not uniform: the eye meshes end in "_mesh"
	/// but the mouth ends in "_Mesh", so copy a path exactly when editing it.
	/// </summary>
	public override global::System.Collections.Generic.List<Data> Make() => new()
	{
		new() { Name = "LeftEye", SkinnedMeshRendererPath = "blob_dino_anim/MESH_GROUP/L_Eye_mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.DinoBlobLeftEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.DinoBlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "RightEye", SkinnedMeshRendererPath = "blob_dino_anim/MESH_GROUP/R_Eye_mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.DinoBlobRightEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.DinoBlobEyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "Mouth", SkinnedMeshRendererPath = "blob_dino_anim/MESH_GROUP/Mouth_Mesh", CurveAssetKey = global::Client.Assets.Activities.Monster.Physicals_.Blob.DinoBlobMouthCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.DinoBlobMouthShapes), MaterialPrefixName = "Mouth" },
	};
}
