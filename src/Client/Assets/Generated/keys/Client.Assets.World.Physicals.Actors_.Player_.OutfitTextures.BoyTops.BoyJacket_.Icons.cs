///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyJacket_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoyJacket_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for BoyJacket in the same order; the girls' jacket icons start with
	/// BlueBlazer, so their numbers differ.
	/// </summary>
	Dunmarrow,
	BlueBlazer,
	BlackJumper,
}
