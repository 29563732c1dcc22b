///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Bracelet_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Bracelet_;

public enum Icons
{
	/// <summary>
	/// Keys the bracelet icons; names and values match the Bracelet enum, for example JadeBracelet
	/// is 1 in both, yet the types stay distinct.
	/// </summary>
	GoldBracelet,
	JadeBracelet,
	ColourfulBracelet,
}
