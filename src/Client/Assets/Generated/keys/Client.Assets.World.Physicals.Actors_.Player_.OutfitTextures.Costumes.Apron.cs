///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Costumes.Apron.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Costumes;

public enum Apron
{
	/// <summary>
	/// Holds the one apron texture key in the Costumes group; a second apron added after it would
	/// take value 1.
	/// </summary>
	PaintersApron,
}
