///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlTshirt_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlTshirt_;

public enum Icons
{
	BlackTShirt,
	FlowerTShirt,
	DotsTShirt,
	AlienShirt,
}
