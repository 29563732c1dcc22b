///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair08_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair08_;

/// <summary>
/// Key for the Bowl icon; the enum only names the asset and holds no picture, so the sprite must be
/// loaded separately.
/// </summary>
public enum Icons
{
	Bowl,
}
