///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair10.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;

/// <summary>
/// Key for the one asset under Hair10; Short is a plain member name here and has no link to the
/// numeric type.
/// </summary>
public enum Hair10
{
	Short,
}
