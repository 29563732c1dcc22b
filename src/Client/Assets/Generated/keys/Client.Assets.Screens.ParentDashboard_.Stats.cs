///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.ParentDashboard_.Stats.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.ParentDashboard_;

/// <summary>
/// Names the three chunk states in alphabetical order, current 0, finished 1 and new 2, not in
/// order of progress.
/// </summary>
public enum Stats
{
	ChunkCurrent,
	ChunkFinished,
	ChunkNew,
}
