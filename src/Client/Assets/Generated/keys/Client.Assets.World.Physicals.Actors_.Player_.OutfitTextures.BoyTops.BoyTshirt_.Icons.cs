///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyTshirt_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyTshirt_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for BoyTshirt with its four names in order, so BoldStripes is 2 whether it
	/// refers to the texture or the icon.
	/// </summary>
	PocketsShirt,
	BlackTShirt,
	BoldStripes,
	AlienShirt,
}
