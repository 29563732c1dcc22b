///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Fishing.Physicals.FishSpecial.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Fishing.Physicals;

/// <summary>
/// Two special fish keys; numbering restarts at 0, so EelFish equals FishRandom's CarpFish as a
/// bare number.
/// </summary>
public enum FishSpecial
{
	EelFish,
	GoldFish,
}
