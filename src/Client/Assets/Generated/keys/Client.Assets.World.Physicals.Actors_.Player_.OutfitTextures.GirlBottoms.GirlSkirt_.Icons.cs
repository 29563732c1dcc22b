///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlSkirt_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlSkirt_;

public enum Icons
{
	/// <summary>
	/// Keys the girls' skirt icons, 0 to 5 by position; the names do not all end in Skirt, so
	/// RedTartan fails a suffix-based search.
	/// </summary>
	FlowersSkirt,
	RedTartan,
	BlackSkirt,
	StripedSkirt,
	DenimSkirt,
	SpottySkirt,
}
