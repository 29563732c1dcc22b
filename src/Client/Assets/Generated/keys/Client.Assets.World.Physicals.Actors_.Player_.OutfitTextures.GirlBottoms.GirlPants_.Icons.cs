///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlPants_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlPants_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for GirlPants, keeping its order: PinkJeans is 0 and BlueJeans is 1 in both
	/// enums.
	/// </summary>
	PinkJeans,
	BlueJeans,
}
