///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyPants.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;

public enum BoyPants
{
	/// <summary>
	/// Keys the boys' trouser textures; BlueJeans is 5 here but 1 in GirlPants, so a number means
	/// nothing without its enum type.
	/// </summary>
	TanJeans,
	RedTrousers,
	BlackPants,
	GreyPants,
	BrownPants,
	BlueJeans,
}
