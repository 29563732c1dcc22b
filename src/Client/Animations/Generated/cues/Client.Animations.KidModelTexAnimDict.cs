///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.KidModelTexAnimDict.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations;

/// <summary>
/// Describes the kid model's one texture animation, tying a mesh renderer path to a curve asset and
/// a group of mouth materials.
/// </summary>
public sealed class KidModelTexAnimDict : global::Client.Animations.ModelTexAnimDict
{
	/// <summary>
	/// CurveAssetKey takes a key value, but MaterialGroupAssetKey takes a Type through typeof, so
	/// it names the whole MouthShapes group.
	/// </summary>
	public override global::System.Collections.Generic.List<Data> Make() => new()
	{
		new() { Name = "Mouth", SkinnedMeshRendererPath = "kid_anim_default/MESH_GROUP/BODY_PARTS/COMMON/CommonMouthOverlay", CurveAssetKey = global::Client.Assets.World.Physicals.Actors_.Player.MouthCurves, MaterialGroupAssetKey = typeof(global::Client.Assets.World.Physicals.Actors_.Player_.Customization.MouthShapes), MaterialPrefixName = "Mouth" },
	};
}
