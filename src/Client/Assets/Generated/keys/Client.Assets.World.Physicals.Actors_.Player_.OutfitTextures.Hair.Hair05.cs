///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair05.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;

/// <summary>
/// Key for the one asset directly under Hair05; as an object it never equals
/// Hair05_.Icons.PonyTails, since the enum types differ.
/// </summary>
public enum Hair05
{
	PonyTails,
}
