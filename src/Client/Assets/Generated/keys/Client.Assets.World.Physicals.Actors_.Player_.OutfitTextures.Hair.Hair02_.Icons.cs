///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair02_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair02_;

/// <summary>
/// Key for the Parting icon, in a namespace ending in an underscore because Hair02 itself already
/// names an enum beside it.
/// </summary>
public enum Icons
{
	Parting,
}
