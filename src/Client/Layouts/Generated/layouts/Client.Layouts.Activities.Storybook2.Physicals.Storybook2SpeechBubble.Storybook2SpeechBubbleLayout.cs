///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook2.Physicals.Storybook2SpeechBubble.Storybook2SpeechBubbleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook2.Physicals.Storybook2SpeechBubble;

/// <summary>
/// Binds a speech bubble by taking the rect and button from the root object and the image, text and
/// text anchor from objects below it.
/// </summary>
public class Storybook2SpeechBubbleLayout
{
	public Storybook2SpeechBubbleLayout(global::GameEngine.SceneObject root)
	{
		SpeechBubbleRectTransform = root.Get<global::GameEngine.UiRect>()!;
		SpeechBubbleButton = root.Get<global::GameEngine.UiButton>()!;
		Image = root.Require("Image").Get<global::GameEngine.UiImage>()!;
		// The anchor is a child of the image while the text is a direct child of root, so the two
		// have different parents and moving the anchor does not by itself move the text.
		TextAnchor = root.Require("Image/TextAnchor").Get<global::GameEngine.UiRect>()!;
		Text = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect SpeechBubbleRectTransform { get; private set; }
	
	public global::GameEngine.UiButton SpeechBubbleButton { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	/// <summary>
	/// Holds only a rect, the anchor's position and size; the text component is in Text.
	/// </summary>
	public global::GameEngine.UiRect TextAnchor { get; private set; }
	
	public global::GameEngine.UiText Text { get; private set; }
}
