///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.BlobMouthShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Mouth shape keys for the plain blob, with the default at 0; Mouth004Sad has value 1, not 4,
/// because values follow position.
/// </summary>
public enum BlobMouthShapes
{
	Mouth000Default,
	Mouth004Sad,
}
