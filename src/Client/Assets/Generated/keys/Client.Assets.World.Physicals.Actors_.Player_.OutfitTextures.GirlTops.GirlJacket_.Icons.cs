///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlJacket_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlJacket_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for GirlJacket and follows its order, not that of the boys' jacket icons,
	/// where Dunmarrow comes first.
	/// </summary>
	BlueBlazer,
	Dunmarrow,
	BlackJumper,
}
