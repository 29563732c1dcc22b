///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.GrowthMindset.Physicals.Background.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.GrowthMindset.Physicals;

public enum Background
{
	/// <summary>
	/// Keys the GrowthMindset backgrounds; the 21 variant and its controller are 0 and 1, so plain
	/// GMBackground is 2, not the default.
	/// </summary>
	GMBackground21,
	GMBackground21Controller,
	GMBackground,
}
