///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses.GlassesRound.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Glasses;

public enum GlassesRound
{
	/// <summary>
	/// Keys the round glasses textures; RoundGlasses is the last entry, at 2, so the default value
	/// is RedBallGlasses instead.
	/// </summary>
	RedBallGlasses,
	GoldGlasses,
	RoundGlasses,
}
