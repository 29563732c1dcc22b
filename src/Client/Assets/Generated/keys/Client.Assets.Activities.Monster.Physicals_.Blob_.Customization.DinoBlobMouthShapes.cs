///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.DinoBlobMouthShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Mouth shape keys for the dino blob; value and name number agree, so Mouth001Line is 1, and an
/// unset value means Mouth000Default.
/// </summary>
public enum DinoBlobMouthShapes
{
	Mouth000Default,
	Mouth001Line,
}
