///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlSweater_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlSweater_;

public enum Icons
{
	/// <summary>
	/// Holds the icon key matching GirlSweater.RedSweater; both are 0, but they are different types
	/// and do not compare directly.
	/// </summary>
	RedSweater,
}
