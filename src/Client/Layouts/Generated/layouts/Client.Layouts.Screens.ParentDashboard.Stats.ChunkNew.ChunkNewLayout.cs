///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.Stats.ChunkNew.ChunkNewLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.Stats.ChunkNew;

/// <summary>
/// Carries no bindings: the root argument is ignored and the finished object has no state for
/// callers to read.
/// </summary>
public class ChunkNewLayout
{
	public ChunkNewLayout(global::GameEngine.SceneObject root)
	{
	}
}
