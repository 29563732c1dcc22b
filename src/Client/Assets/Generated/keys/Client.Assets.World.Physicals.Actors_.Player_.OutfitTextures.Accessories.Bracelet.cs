///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Bracelet.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories;

public enum Bracelet
{
	/// <summary>
	/// Keys the bracelet textures; the Icons enum in Bracelet_ repeats these names in the same
	/// order, so keep the two in step.
	/// </summary>
	GoldBracelet,
	JadeBracelet,
	ColourfulBracelet,
}
