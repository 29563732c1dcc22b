///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MemoryMatch.UI.PreviewButton.PreviewButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MemoryMatch.UI.PreviewButton;

/// <summary>
/// Exposes the image and the button of a preview button; both are components of the root object, so
/// a change to the image affects the very object that is clicked.
/// </summary>
public class PreviewButtonLayout
{
	public PreviewButtonLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Get<global::GameEngine.UiImage>()!;
		Button = root.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
}
