///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair06_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair06_;

/// <summary>
/// Key for the LongSide icon of Hair06_; the namespace, not the enum's name, tells it from the
/// Icons of other hair styles.
/// </summary>
public enum Icons
{
	LongSide,
}
