///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyTshirt.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;

public enum BoyTshirt
{
	PocketsShirt,
	BlackTShirt,
	BoldStripes,
	AlienShirt,
}
