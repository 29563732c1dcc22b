///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoySweater_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.BoyTops.BoySweater_;

public enum Icons
{
	/// <summary>
	/// Keys two boys' sweater icons; being in the BoySweater_ namespace separates this Icons enum
	/// from those of the other outfit groups.
	/// </summary>
	BlueSweater,
	SmileySweater,
}
