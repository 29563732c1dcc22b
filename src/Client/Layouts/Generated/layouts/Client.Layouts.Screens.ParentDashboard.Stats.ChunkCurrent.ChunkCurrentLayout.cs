///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.Stats.ChunkCurrent.ChunkCurrentLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.Stats.ChunkCurrent;

/// <summary>
/// Takes a root scene object but reads nothing from it and exposes no widgets, so constructing one
/// leaves the scene untouched.
/// </summary>
public class ChunkCurrentLayout
{
	public ChunkCurrentLayout(global::GameEngine.SceneObject root)
	{
	}
}
