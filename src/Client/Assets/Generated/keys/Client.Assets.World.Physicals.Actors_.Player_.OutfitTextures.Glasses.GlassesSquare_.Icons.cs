///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesSquare_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesSquare_;

/// <summary>
/// Keys for the two square-glasses icons, numbered by position, so SquareGlasses is 0 and
/// GreenGlasses is 1; reordering them changes those numbers.
/// </summary>
public enum Icons
{
	SquareGlasses,
	GreenGlasses,
}
