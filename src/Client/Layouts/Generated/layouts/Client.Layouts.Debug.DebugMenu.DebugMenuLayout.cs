///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Debug.DebugMenu.DebugMenuLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Debug.DebugMenu;

/// <summary>
/// Binds nothing from the root it receives, leaving callers with an instance that has no members to
/// read.
/// </summary>
public class DebugMenuLayout
{
	public DebugMenuLayout(global::GameEngine.SceneObject root)
	{
	}
}
