///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.BatModelTexAnimDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Describes the bat model's two animated eye textures, one entry per eye, tying a mesh to its own
/// curve asset and to an eye-shape material group that both eyes share.
/// </summary>
public sealed class BatModelTexAnimDict : global::Client.Animations.ModelTexAnimDict
{
	/// <summary>
	/// Each call builds a new list. The mesh paths are plain strings, so the compiler won't notice
	/// if they stop matching the model's hierarchy.
	/// </summary>
	public override global::System.Collections.Generic.List<Data> Make() => new()
	{
		new() { Name = "LeftEye", SkinnedMeshRendererPath = "bat_anim/MESH_GROUP/L_Eye_Mesh", CurveAssetKey = global::Client.Assets.World.Physicals.Actors_.Bat.LeftEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.World.Physicals.Actors_.Bat_.Customization.EyeShapes), MaterialPrefixName = "Eye" },
		new() { Name = "RightEye", SkinnedMeshRendererPath = "bat_anim/MESH_GROUP/R_Eye_Mesh", CurveAssetKey = global::Client.Assets.World.Physicals.Actors_.Bat.RightEyeCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.World.Physicals.Actors_.Bat_.Customization.EyeShapes), MaterialPrefixName = "Eye" },
	};
}
