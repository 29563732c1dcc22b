///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.DinoBlobEyeShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Eye shape keys for the dino blob; here the numbers in the names run without gaps and equal the
/// values, so Eye002Line is 2.
/// </summary>
public enum DinoBlobEyeShapes
{
	Eye000Default,
	Eye001Dot,
	Eye002Line,
}
