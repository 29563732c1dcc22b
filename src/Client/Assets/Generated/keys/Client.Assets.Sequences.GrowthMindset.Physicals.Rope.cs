///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Sequences.GrowthMindset.Physicals.Rope.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Sequences.GrowthMindset.Physicals;

public enum Rope
{
	/// <summary>
	/// Keys the rope and its controller for the GrowthMindset sequence as two separate entries, 0
	/// and 1.
	/// </summary>
	Rope,
	RopeController,
}
