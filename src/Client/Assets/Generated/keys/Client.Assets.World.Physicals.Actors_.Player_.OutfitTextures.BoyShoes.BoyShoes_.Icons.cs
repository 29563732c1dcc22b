///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes.BoyShoes_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes.BoyShoes_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for BoyShoes in matching order, from PinkSneakers at 0 to BeeShoes at 5;
	/// reordering only one enum breaks that match.
	/// </summary>
	PinkSneakers,
	BeltedShoes,
	CatShoes,
	BrownShoes,
	BlueSneakers,
	BeeShoes,
}
