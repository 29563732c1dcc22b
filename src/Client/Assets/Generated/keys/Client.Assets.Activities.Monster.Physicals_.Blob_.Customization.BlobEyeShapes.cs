///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Monster.Physicals_.Blob_.Customization.BlobEyeShapes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Monster.Physicals_.Blob_.Customization;

/// <summary>
/// Eye shape keys for the plain blob; the number in a name is not its value, since Eye004X is 1.
/// </summary>
public enum BlobEyeShapes
{
	Eye000Default,
	Eye004X,
}
