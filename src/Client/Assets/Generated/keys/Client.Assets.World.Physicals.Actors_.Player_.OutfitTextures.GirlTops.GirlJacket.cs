///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlJacket.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops;

public enum GirlJacket
{
	/// <summary>
	/// Keys the girls' jacket textures; BlueBlazer is 0 and Dunmarrow 1, the reverse of BoyJacket,
	/// so casting between them swaps garments.
	/// </summary>
	BlueBlazer,
	Dunmarrow,
	BlackJumper,
}
