///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MemoryMatch.UI.RestartButton.RestartButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MemoryMatch.UI.RestartButton;

/// <summary>
/// Exposes the button component on the root object, so that other code can attach its own restart
/// action; nothing is attached or restarted by this class.
/// </summary>
public class RestartButtonLayout
{
	public RestartButtonLayout(global::GameEngine.SceneObject root)
	{
		RestartButton = root.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiButton RestartButton { get; private set; }
}
