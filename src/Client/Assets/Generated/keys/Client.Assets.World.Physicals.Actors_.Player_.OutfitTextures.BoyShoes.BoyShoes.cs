///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes.BoyShoes.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes;

public enum BoyShoes
{
	/// <summary>
	/// Keys the boys' shoe textures; PinkSneakers is 0 here and 3 in GirlShoes, so the two enums
	/// are not interchangeable by number.
	/// </summary>
	PinkSneakers,
	BeltedShoes,
	CatShoes,
	BrownShoes,
	BlueSneakers,
	BeeShoes,
}
