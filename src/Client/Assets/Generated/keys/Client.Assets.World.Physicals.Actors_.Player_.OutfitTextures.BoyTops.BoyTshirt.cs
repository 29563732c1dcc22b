///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyTshirt.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;

public enum BoyTshirt
{
	/// <summary>
	/// Keys the boys' T-shirt textures; BlackTShirt is 1 here, while the girls' T-shirt icons place
	/// that name at 0.
	/// </summary>
	PocketsShirt,
	BlackTShirt,
	BoldStripes,
	AlienShirt,
}
