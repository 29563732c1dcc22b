///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes.BoyShoes_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyShoes.BoyShoes_;

public enum Icons
{
	PinkSneakers,
	BeltedShoes,
	CatShoes,
	BrownShoes,
	BlueSneakers,
	BeeShoes,
}
