///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.NurseryRhyme.UIs.KaraokeSubtitleUI.KaraokeSubtitleUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.NurseryRhyme.UIs.KaraokeSubtitleUI;

/// <summary>
/// Finds the Text child of the karaoke subtitle UI at construction and exposes its UiText, so the
/// subtitle can be updated without a new lookup.
/// </summary>
public class KaraokeSubtitleUILayout
{
	public KaraokeSubtitleUILayout(global::GameEngine.SceneObject root)
	{
		TextGly = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiText TextGly { get; private set; }
}
