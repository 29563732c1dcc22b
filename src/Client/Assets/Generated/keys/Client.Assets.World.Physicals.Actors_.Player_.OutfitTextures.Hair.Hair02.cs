///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair02.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;

/// <summary>
/// Key for the one asset listed directly under Hair02; its type differs from Hair02_.Icons, which
/// also has a Parting.
/// </summary>
public enum Hair02
{
	Parting,
}
