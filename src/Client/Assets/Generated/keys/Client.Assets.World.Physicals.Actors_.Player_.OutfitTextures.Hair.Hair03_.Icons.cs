///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair03_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair03_;

/// <summary>
/// Key for the Bangs icon; other hair namespaces also declare an Icons enum, so code using several
/// must qualify the name.
/// </summary>
public enum Icons
{
	Bangs,
}
