///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Watch.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories;

public enum Watch
{
	/// <summary>
	/// Keys the watch textures; each name recurs in the Icons enum of Watch_, which makes a texture
	/// and its icon matchable by name.
	/// </summary>
	BlueWatch,
	OrangeWatch,
	GoldWatch,
	BlackWatch,
}
