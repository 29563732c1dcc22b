///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair06.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;

/// <summary>
/// Key for the one asset directly under Hair06; LongSide is 0, so it is also the enum's default
/// value.
/// </summary>
public enum Hair06
{
	LongSide,
}
