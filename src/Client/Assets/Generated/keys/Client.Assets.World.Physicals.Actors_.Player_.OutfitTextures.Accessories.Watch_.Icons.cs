///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Watch_.Icons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Accessories.Watch_;

public enum Icons
{
	/// <summary>
	/// Keys the watch icons with the same four names and values as Watch; converting between them
	/// needs an explicit cast or name lookup.
	/// </summary>
	BlueWatch,
	OrangeWatch,
	GoldWatch,
	BlackWatch,
}
