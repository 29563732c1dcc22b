///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.GrowthMindset.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.GrowthMindset;

public enum Effects
{
	/// <summary>
	/// Keys the effects of the GrowthMindset sequence; members carry no explicit numbers, so
	/// appending at the end leaves existing values unchanged.
	/// </summary>
	GMItemGrabEffect,
	GMPresentConfetti,
	GMPresentIdleEffect,
	GMPresentSpawnEffect,
	StarBurst,
}
