///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Common.Misc.SpeechBubble.SpeechBubbleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Common.Misc.SpeechBubble;

/// <summary>
/// Exposes the bubble's text, a WorldText component rather than a UiText, found on the child named
/// "Text" when the layout is constructed.
/// </summary>
public class SpeechBubbleLayout
{
	public SpeechBubbleLayout(global::GameEngine.SceneObject root)
	{
		Text = root.Require("Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText Text { get; private set; }
}
