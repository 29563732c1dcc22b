///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyShorts_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyShorts_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for BoyShorts, with the same names in the same order, so RedShorts is 1 in
	/// both enums.
	/// </summary>
	BrownShorts,
	RedShorts,
	BlueShorts,
}
