///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesRound_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesRound_;

public enum Icons
{
	/// <summary>
	/// Keys the icons for GlassesRound, matching its names and order, so GoldGlasses is 1 for both
	/// texture and icon.
	/// </summary>
	RedBallGlasses,
	GoldGlasses,
	RoundGlasses,
}
