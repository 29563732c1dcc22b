///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Fishing.Physicals.FishRandom.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Fishing.Physicals;

/// <summary>
/// Nine fish keys, CarpFish = 0 to TroutFish = 8, forming a contiguous range; the eel and goldfish
/// are keyed apart in FishSpecial.
/// </summary>
public enum FishRandom
{
	CarpFish,
	CatFish,
	ClownFish,
	ParrotFish,
	PerchFish,
	PikeFish,
	SticklebackFish,
	TenchFish,
	TroutFish,
}
