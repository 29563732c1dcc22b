///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlShoes.GirlShoes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlShoes;

public enum GirlShoes
{
	/// <summary>
	/// Keys the girls' shoe textures; RedShoes at 1 and RedSneakers at 4 are separate entries, and
	/// BeeShoes is 5 as in BoyShoes.
	/// </summary>
	BowShoes,
	RedShoes,
	GreenSneakers,
	PinkSneakers,
	RedSneakers,
	BeeShoes,
}
