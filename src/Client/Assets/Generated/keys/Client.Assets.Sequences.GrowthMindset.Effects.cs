///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.GrowthMindset.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Sequences.GrowthMindset;

public enum Effects
{
	GMItemGrabEffect,
	GMPresentConfetti,
	GMPresentIdleEffect,
	GMPresentSpawnEffect,
	StarBurst,
}
