///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.ByeByeSong.Physicals.ByeByeSongUI.ByeByeSongUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.ByeByeSong.Physicals.ByeByeSongUI;

/// <summary>
/// Binds the play and pause buttons of the song's interface when constructed, so that callers can
/// use them without knowing the object paths.
/// </summary>
public class ByeByeSongUILayout
{
	public ByeByeSongUILayout(global::GameEngine.SceneObject root)
	{
		// Both buttons are direct children of root, and each must carry a UiButton component.
		PlayButton = root.Require("PlayButton").Get<global::GameEngine.UiButton>()!;
		PauseButton = root.Require("PauseButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiButton PlayButton { get; private set; }
	
	public global::GameEngine.UiButton PauseButton { get; private set; }
}
