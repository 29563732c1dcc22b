///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.Stats.ChunkFinished.ChunkFinishedLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.Stats.ChunkFinished;

/// <summary>
/// Has a constructor with the usual root parameter and an empty body, so the instance holds no
/// reference to the scene.
/// </summary>
public class ChunkFinishedLayout
{
	public ChunkFinishedLayout(global::GameEngine.SceneObject root)
	{
	}
}
