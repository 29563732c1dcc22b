///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair13_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair13_;

/// <summary>
/// Key for the Curls icon; a dictionary keyed by object would treat it and Hair13.Curls as two
/// entries, because their types differ.
/// </summary>
public enum Icons
{
	Curls,
}
