///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms.GirlPants.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.GirlBottoms;

public enum GirlPants
{
	/// <summary>
	/// Keys the girls' trouser textures; BlueJeans also appears in BoyPants, but as a separate key
	/// with another value.
	/// </summary>
	PinkJeans,
	BlueJeans,
}
