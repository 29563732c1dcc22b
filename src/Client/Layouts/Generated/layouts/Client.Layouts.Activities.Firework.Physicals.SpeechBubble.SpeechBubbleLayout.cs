///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.Physicals.SpeechBubble.SpeechBubbleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.Physicals.SpeechBubble;

/// <summary>
/// Binds a speech bubble's text, the rectangle that sizes it, and the "Bub" object nested beneath
/// the text.
/// </summary>
public class SpeechBubbleLayout
{
	public SpeechBubbleLayout(global::GameEngine.SceneObject root)
	{
		// The rectangle and the text are components of one "Typeset" child, so resizing
		// RectTransform changes the area of that text, not of the root.
		RectTransform = root.Require("Typeset").Get<global::GameEngine.UiRect>()!;
		Typeset = root.Require("Typeset").Get<global::GameEngine.WorldText>()!;
		BubSceneObject = root.Require("Typeset/Bub");
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
	
	public global::GameEngine.SceneObject BubSceneObject { get; private set; }
}
