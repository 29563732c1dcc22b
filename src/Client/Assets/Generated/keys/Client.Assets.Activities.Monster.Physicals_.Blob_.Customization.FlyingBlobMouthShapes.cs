///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.FlyingBlobMouthShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Mouth shape keys for the flying blob; the members match those of DinoBlobMouthShapes, but the
/// types differ and do not convert implicitly.
/// </summary>
public enum FlyingBlobMouthShapes
{
	Mouth000Default,
	Mouth001Line,
}
