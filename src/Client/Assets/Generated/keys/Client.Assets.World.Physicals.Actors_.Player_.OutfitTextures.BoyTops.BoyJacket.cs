///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyJacket.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops;

public enum BoyJacket
{
	Dunmarrow,
	BlueBlazer,
	BlackJumper,
}
