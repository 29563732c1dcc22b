///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlTshirt_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlTshirt_;

public enum Icons
{
	/// <summary>
	/// Keys the girls' T-shirt icons; AlienShirt is 3 here and in the boys' set, whereas
	/// BlackTShirt has a different value in each.
	/// </summary>
	BlackTShirt,
	FlowerTShirt,
	DotsTShirt,
	AlienShirt,
}
