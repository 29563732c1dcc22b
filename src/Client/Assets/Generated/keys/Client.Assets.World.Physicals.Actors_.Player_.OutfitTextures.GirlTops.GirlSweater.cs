///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops.GirlSweater.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlTops;

public enum GirlSweater
{
	/// <summary>
	/// Holds the single girls' sweater texture key, RedSweater, which the Icons enum in
	/// GirlSweater_ repeats under the same value.
	/// </summary>
	RedSweater,
}
