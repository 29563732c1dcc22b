///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesSquare.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses;

public enum GlassesSquare
{
	/// <summary>
	/// Keys the square glasses textures; values restart at 0, so SquareGlasses shares its number
	/// with GlassesRound.RedBallGlasses.
	/// </summary>
	SquareGlasses,
	GreenGlasses,
}
