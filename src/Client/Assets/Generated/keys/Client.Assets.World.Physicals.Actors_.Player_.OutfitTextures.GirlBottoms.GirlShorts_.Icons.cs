///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlShorts_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlShorts_;

public enum Icons
{
	/// <summary>
	/// Keys two girls' shorts icons; neither name occurs in BoyShorts, so a lookup by name cannot
	/// cross from one to the other.
	/// </summary>
	GreyShorts,
	BlackShorts,
}
