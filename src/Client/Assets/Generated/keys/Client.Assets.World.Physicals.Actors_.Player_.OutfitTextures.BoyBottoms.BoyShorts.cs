///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms.BoyShorts.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyBottoms;

public enum BoyShorts
{
	/// <summary>
	/// Keys the boys' shorts textures; BrownShorts is 0, so an uninitialized value looks like a
	/// real choice rather than none.
	/// </summary>
	BrownShorts,
	RedShorts,
	BlueShorts,
}
