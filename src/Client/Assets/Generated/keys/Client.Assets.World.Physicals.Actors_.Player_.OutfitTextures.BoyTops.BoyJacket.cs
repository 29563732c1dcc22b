///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyJacket.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;

public enum BoyJacket
{
	/// <summary>
	/// Keys the boys' jacket textures; GirlJacket has the same three names but swaps the first two,
	/// so Dunmarrow is 0 only here.
	/// </summary>
	Dunmarrow,
	BlueBlazer,
	BlackJumper,
}
