///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.OldMacdonald.Camera.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.OldMacdonald;

/// <summary>
/// Holds one key for the song's camera controller, which is also the enum's default value, 0.
/// </summary>
public enum Camera
{
	OldMacCameraController,
}
