///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlShoes.GirlShoes_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlShoes.GirlShoes_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for GirlShoes, its six names in the same order; add or move entries in both
	/// enums together to keep values equal.
	/// </summary>
	BowShoes,
	RedShoes,
	GreenSneakers,
	PinkSneakers,
	RedSneakers,
	BeeShoes,
}
