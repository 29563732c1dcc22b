///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlSweatpants_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlSweatpants_;

public enum Icons
{
	/// <summary>
	/// Holds the single girls' sweatpants icon key; with one member, the default value and
	/// StarSweatpants are the same thing.
	/// </summary>
	StarSweatpants,
}
