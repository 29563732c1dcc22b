///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair.Hair04.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;

/// <summary>
/// Key for the one asset under Hair04, named by an enum member so that a misspelt key fails to
/// compile.
/// </summary>
public enum Hair04
{
	Punk,
}
