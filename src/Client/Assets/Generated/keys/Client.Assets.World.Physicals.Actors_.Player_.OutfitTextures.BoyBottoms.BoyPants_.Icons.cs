///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyPants_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyPants_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for BoyPants, repeating its six names in order; a texture added there without
	/// an icon here would have no matching key.
	/// </summary>
	TanJeans,
	RedTrousers,
	BlackPants,
	GreyPants,
	BrownPants,
	BlueJeans,
}
