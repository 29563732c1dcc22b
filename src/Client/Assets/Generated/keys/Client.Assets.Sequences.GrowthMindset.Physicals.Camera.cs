///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.GrowthMindset.Physicals.Camera.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.GrowthMindset.Physicals;

public enum Camera
{
	/// <summary>
	/// Keys the GrowthMindset camera assets; where another Camera type is also imported, this enum
	/// needs its namespace or an alias.
	/// </summary>
	GMCameraController,
	GMCameraOffset,
}
