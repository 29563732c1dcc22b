///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair02_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair02_;

public enum Icons
{
	Parting,
}
