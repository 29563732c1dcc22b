///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair05_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair05_;

/// <summary>
/// Key for the PonyTails icon; it has the same name and number, 0, as Hair05.PonyTails, but needs a
/// cast to convert.
/// </summary>
public enum Icons
{
	PonyTails,
}
