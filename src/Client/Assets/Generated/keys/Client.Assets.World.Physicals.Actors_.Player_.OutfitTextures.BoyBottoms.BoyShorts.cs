///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyShorts.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;

public enum BoyShorts
{
	BrownShorts,
	RedShorts,
	BlueShorts,
}
