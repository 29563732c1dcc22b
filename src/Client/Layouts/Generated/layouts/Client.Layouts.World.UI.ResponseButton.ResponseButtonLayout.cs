///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.UI.ResponseButton.ResponseButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.UI.ResponseButton;

/// <summary>
/// Gives access to one response button's image, button component and label, resolved when the
/// layout is constructed.
/// </summary>
public class ResponseButtonLayout
{
	public ResponseButtonLayout(global::GameEngine.SceneObject root)
	{
		// The image and the button are components of the same root object; only the text is on a
		// child.
		Image = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
		Text = root.Require("Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.UiText Text { get; private set; }
}
