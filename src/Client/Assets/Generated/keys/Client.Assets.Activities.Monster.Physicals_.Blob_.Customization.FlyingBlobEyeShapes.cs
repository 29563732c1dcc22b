///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.FlyingBlobEyeShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Eye shape keys for the flying blob, where the three-digit number equals the value: Eye003V1 is
/// 3, its trailing 1 playing no part.
/// </summary>
public enum FlyingBlobEyeShapes
{
	Eye000Default,
	Eye001Dot,
	Eye002V,
	Eye003V1,
	Eye004V2,
}
