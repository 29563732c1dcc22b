///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair07_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair07_;

/// <summary>
/// Key for the ShortSide icon; being the only member it has the value 0, which an unset Icons
/// variable would also hold.
/// </summary>
public enum Icons
{
	ShortSide,
}
